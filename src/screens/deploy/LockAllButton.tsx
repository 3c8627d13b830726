import type {DeploySessionPrepareResponse} from '../../rdx/deploy/deploySession/actions';
import {Button} from '../../uikit';
import {useUnlockedVehicleCount} from './useUnlockedVehicleCount';

interface LockAllButtonProps {
  /** Keyed by vehicle ID. */
  scannedVehicles: Record<string, DeploySessionPrepareResponse>;
  isLocking: boolean;
  onPress: () => void;
  testID?: string;
}

/** A button that locks all vehicles. Its label shows how many are still unlocked. */
export function LockAllButton({scannedVehicles, isLocking, onPress, testID}: LockAllButtonProps) {
  const unlocked = useUnlockedVehicleCount(Object.values(scannedVehicles).map(({unlocked_until}) => unlocked_until));
  const toLock = isLocking ? 0 : unlocked;
  return (
    <Button
      type="Secondary"
      disabled={toLock === 0}
      intlId={$tk.views.DeploySessionScannerScreen.lockAllVehiclesLabelWithCounter}
      intlValues={{toLock}}
      onPress={onPress}
      testID={testID}
    />
  );
}
