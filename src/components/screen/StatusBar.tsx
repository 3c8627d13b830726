import {useIsFocused} from '@react-navigation/native';
import {StatusBar as SystemStatusBar} from 'expo-status-bar';

import {useIsDarkMode} from './useIsDarkMode';

interface StatusBarProps {
  themeBehaviour: 'default' | 'always-light' | 'always-dark';
}

/** Sets the color of the status bar's text and icons while the screen is focused. */
export function StatusBar({themeBehaviour}: StatusBarProps) {
  const isDarkMode = useIsDarkMode();
  const isFocused = useIsFocused();
  const isLight = themeBehaviour === 'default' ? isDarkMode : themeBehaviour === 'always-light';
  return isFocused ? <SystemStatusBar style={isLight ? 'light' : 'dark'} /> : null;
}
