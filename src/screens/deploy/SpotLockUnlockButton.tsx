import type {StyleProp, ViewStyle} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {useCountdownTimer} from '../../components/notices/useCountdownTimer';
import {
  getDeploymentSpotsAsyncAction,
  lockSpotAsyncAction,
  unlockSpotAsyncAction,
} from '../../rdx/deploy/spots/actions';
import {
  selectIsSpotLockInProgress,
  selectIsSpotUnlockInProgress,
  selectSelectedSpot,
} from '../../rdx/deploy/spots/selectors';
import type {RootState} from '../../rdx/rootState';
import {Colors} from '../../uikit';

const texts = $tk.views.DeploySessionMapScreen;

const selectIsBusy = (state: RootState) => selectIsSpotLockInProgress(state) || selectIsSpotUnlockInProgress(state);

/** Keeps the selected spot for this worker, or frees it. */
export function SpotLockUnlockButton({style}: {style?: StyleProp<ViewStyle>}) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const spot = useSelector(selectSelectedSpot);
  const isBusy = useSelector(selectIsBusy);
  const block = spot?.spot_block;
  const endTime = block?.active_until || null;
  const {formattedTime, hasExpired} = useCountdownTimer({
    endTime,
    onTimerExpired: () => dispatch(getDeploymentSpotsAsyncAction.request()),
  });

  if (!spot) return null;
  const title = !block
    ? {intlId: texts.lockSpot}
    : endTime && !hasExpired
      ? {intlId: texts.unlockSpotWithTimer, intlValues: {timer: formattedTime}}
      : {intlId: texts.unlockSpot};
  const toggle = () => {
    // A second press would have the backend refuse what it has just granted.
    if (selectIsBusy(store.getState())) return;
    dispatch((block ? unlockSpotAsyncAction : lockSpotAsyncAction).request({spot_id: spot.id}));
  };
  return (
    <ButtonLarge
      {...title}
      subtitleIntlId={hasExpired ? texts.spotAboutToExpire : undefined}
      iconName={block ? 'unlock' : 'lock'}
      color={Colors.bg.actionPrimary}
      enabled={!isBusy}
      onPress={toggle}
      style={style}
    />
  );
}
