import {useEffect, useState} from 'react';

import type {DeploySessionPrepareResponse} from '../../rdx/deploy/deploySession/actions';
import {Button} from '../../uikit';
import {useUnmount} from '../../utils/hooks/useUnmount';

/** What the last preparation of each vehicle has opened, with the timer that ends it. */
type Windows = Map<number, {preparation: object; timer: ReturnType<typeof setTimeout>}>;

interface LockAllButtonProps {
  /** By vehicle id; each preparation is an object of its own. */
  scannedVehicles: Record<string, DeploySessionPrepareResponse>;
  isLocking: boolean;
  onPress: () => void;
  testID?: string;
}

/** Counts the vehicles that should still be unlocked. A press takes them all for locked until it fails. */
export function LockAllButton({scannedVehicles, isLocking, onPress, testID}: LockAllButtonProps) {
  const [windows] = useState<Windows>(() => new Map());
  const [unlockedIds, setUnlockedIds] = useState<readonly number[]>([]);

  useEffect(() => {
    const close = (id: number) => setUnlockedIds(ids => ids.filter(other => other !== id));
    for (const [id, {timer}] of windows) {
      if (scannedVehicles[id]) continue;
      clearTimeout(timer);
      windows.delete(id);
      close(id);
    }
    for (const preparation of Object.values(scannedVehicles)) {
      const {vehicle_id: id, unlocked_for_sec: seconds} = preparation;
      const known = windows.get(id);
      if (known?.preparation === preparation) continue;
      clearTimeout(known?.timer);
      windows.set(id, {preparation, timer: setTimeout(close, seconds * 1000, id)});
      setUnlockedIds(ids => [...ids.filter(other => other !== id), ...(seconds > 0 ? [id] : [])]);
    }
  }, [scannedVehicles, windows]);
  useUnmount(() => windows.forEach(({timer}) => clearTimeout(timer)));

  const toLock = isLocking ? 0 : unlockedIds.length;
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
