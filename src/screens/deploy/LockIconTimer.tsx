import {Colors, Icon} from '../../uikit';
import {useUnlockedVehicleCount} from './useUnlockedVehicleCount';

/** Shows an open lock until the given time, then a closed one. */
export function LockIconTimer({unlockedUntil}: {unlockedUntil: number}) {
  const isUnlocked = useUnlockedVehicleCount([unlockedUntil]) > 0;
  return <Icon name={isUnlocked ? 'unlock' : 'lock'} size={20} color={Colors.content.primary} />;
}
