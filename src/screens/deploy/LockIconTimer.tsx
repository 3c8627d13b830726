import {Colors, Icon} from '../../uikit';
import {useUnlockedVehicleCount} from './useUnlockedVehicleCount';

/** Shows whether a vehicle is still unlocked. */
export function LockIconTimer({unlockedUntil}: {unlockedUntil: number}) {
  const isUnlocked = useUnlockedVehicleCount([unlockedUntil]) > 0;
  return <Icon name={isUnlocked ? 'unlock' : 'lock'} size={20} color={Colors.content.primary} />;
}
