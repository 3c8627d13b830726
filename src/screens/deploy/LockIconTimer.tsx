import {useEffect, useState} from 'react';

import {Colors, Icon} from '../../uikit';

interface LockIconTimerProps {
  unlockedForSec: number;
  /** Another one opens the lock anew, though it may stay open for as long as the last time. */
  preparation: object;
}

/** Shows whether a vehicle is still unlocked. */
export function LockIconTimer({unlockedForSec, preparation}: LockIconTimerProps) {
  const [lockedAfter, setLockedAfter] = useState<object>();
  useEffect(() => {
    const timer = setTimeout(() => setLockedAfter(preparation), unlockedForSec * 1000);
    return () => clearTimeout(timer);
  }, [unlockedForSec, preparation]);
  const isLocked = !unlockedForSec || lockedAfter === preparation;
  return <Icon name={isLocked ? 'lock' : 'unlock'} size={20} color={Colors.content.primary} />;
}
