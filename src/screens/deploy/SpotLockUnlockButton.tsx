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
import {Colors} from '../../uikit';

const intlIds = $tk.views.DeploySessionMapScreen;

/** Lets the worker lock the selected spot for themselves, and unlock it again. */
export function SpotLockUnlockButton({style}: {style?: StyleProp<ViewStyle>}) {
  const dispatch = useDispatch();
  const spot = useSelector(selectSelectedSpot);
  const isLocking = useSelector(selectIsSpotLockInProgress);
  const isUnlocking = useSelector(selectIsSpotUnlockInProgress);
  const block = spot?.spot_block;
  const endTime = block?.active_until || null;
  const {formattedTime, hasExpired} = useCountdownTimer({
    endTime,
    onTimerExpired: () => dispatch(getDeploymentSpotsAsyncAction.request()),
  });

  if (!spot) return null;
  const unlockTitle =
    endTime && !hasExpired
      ? {intlId: intlIds.unlockSpotWithTimer, intlValues: {timer: formattedTime}}
      : {intlId: intlIds.unlockSpot};
  return (
    <ButtonLarge
      {...(block ? unlockTitle : {intlId: intlIds.lockSpot})}
      subtitleIntlId={hasExpired ? intlIds.spotAboutToExpire : undefined}
      iconName={block ? 'unlock' : 'lock'}
      color={Colors.bg.actionPrimary}
      enabled={!isLocking && !isUnlocking}
      onPress={() => dispatch((block ? unlockSpotAsyncAction : lockSpotAsyncAction).request({spot_id: spot.id}))}
      style={style}
    />
  );
}
