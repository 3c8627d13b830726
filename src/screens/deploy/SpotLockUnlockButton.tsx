import type {StyleProp, ViewStyle} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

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
import {useOneRequestAtATime} from '../../utils/hooks/useOneRequestAtATime';

const intlIds = $tk.views.DeploySessionMapScreen;

const selectIsSpotLockChanging = (state: RootState) =>
  selectIsSpotLockInProgress(state) || selectIsSpotUnlockInProgress(state);

/** Lets the worker lock the selected spot for themselves, and unlock it again. */
export function SpotLockUnlockButton({style}: {style?: StyleProp<ViewStyle>}) {
  const dispatch = useDispatch();
  const spot = useSelector(selectSelectedSpot);
  const isBusy = useSelector(selectIsSpotLockChanging);
  const block = spot?.spot_block;
  const endTime = block?.active_until || null;
  const {formattedTime, hasExpired} = useCountdownTimer({
    endTime,
    onTimerExpired: () => dispatch(getDeploymentSpotsAsyncAction.request()),
  });
  const toggle = useOneRequestAtATime(selectIsSpotLockChanging, () => {
    if (spot) dispatch((block ? unlockSpotAsyncAction : lockSpotAsyncAction).request({spot_id: spot.id}));
  });

  if (!spot) return null;
  const title = !block
    ? {intlId: intlIds.lockSpot}
    : endTime && !hasExpired
      ? {intlId: intlIds.unlockSpotWithTimer, intlValues: {timer: formattedTime}}
      : {intlId: intlIds.unlockSpot};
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
