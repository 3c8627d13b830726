import {useEffect, useState} from 'react';

import {Colors} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';

const CHECK_MARK_DURATION_MS = 1500;

interface ButtonIconBatterySwapProps {
  onPress: () => void;
  disabled?: boolean;
}

/** Button that opens the battery compartment. Shows a check mark for a moment after each press. */
export function ButtonIconBatterySwap({onPress, disabled}: ButtonIconBatterySwapProps) {
  const [isPressed, setIsPressed] = useState(false);
  useEffect(() => {
    if (!isPressed) return undefined;
    const timer = setTimeout(() => setIsPressed(false), CHECK_MARK_DURATION_MS);
    return () => clearTimeout(timer);
  }, [isPressed]);
  return (
    <ButtonRoundIconCompact
      iconName={isPressed ? 'check' : 'battery-replaceable'}
      iconTint={isPressed ? Colors.content.positiveSecondary : Colors.content.primary}
      textIntlId={$tk.views.SwappableBattery.unlockBattery}
      disabled={disabled}
      onPress={() => {
        setIsPressed(true);
        onPress();
      }}
    />
  );
}
