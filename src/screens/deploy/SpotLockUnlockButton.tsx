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

const intlIds = $tk.views.DeploySessionMapScreen;

const selectIsSpotLockChanging = (state: RootState) =>
  selectIsSpotLockInProgress(state) || selectIsSpotUnlockInProgress(state);

/** Lets the worker lock the selected spot for themselves, and unlock it again. */
export function SpotLockUnlockButton({style}: {style?: StyleProp<ViewStyle>}) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const spot = useSelector(selectSelectedSpot);
  const isBusy = useSelector(selectIsSpotLockChanging);
  const block = spot?.spot_block;
  const endTime = block?.active_until || null;
  const {formattedTime, hasExpired} = useCountdownTimer({
    endTime,
    onTimerExpired: () => dispatch(getDeploymentSpotsAsyncAction.request()),
  });

  if (!spot) return null;
  const title = !block
    ? {intlId: intlIds.lockSpot}
    : endTime && !hasExpired
      ? {intlId: intlIds.unlockSpotWithTimer, intlValues: {timer: formattedTime}}
      : {intlId: intlIds.unlockSpot};
  const toggle = () => {
    // Ignore repeated presses. The server would reject the second request, and the worker would see an error although
    // the first one succeeded.
    if (selectIsSpotLockChanging(store.getState())) return;
    dispatch((block ? unlockSpotAsyncAction : lockSpotAsyncAction).request({spot_id: spot.id}));
  };
  return (
    <ButtonLarge
      {...title}
      subtitleIntlId={hasExpired ? intlIds.spotAboutToExpire : undefined}
      iconName={block ? 'unlock' : 'lock'}
      color={Colors.bg.actionPrimary}
      enabled={!isBusy}
      onPress={toggle}
      style={style}
    />
  );
}
