import {useIsFocused} from '@react-navigation/native';
import {StatusBar as SystemStatusBar} from 'expo-status-bar';

import {useIsDarkMode} from './useIsDarkMode';

interface StatusBarProps {
  themeBehaviour: 'default' | 'always-light' | 'always-dark';
}

/** Sets the colour of the system bar's content while its screen is the focused one. */
export function StatusBar({themeBehaviour}: StatusBarProps) {
  const isDarkMode = useIsDarkMode();
  const isFocused = useIsFocused();
  const isLight = themeBehaviour === 'default' ? isDarkMode : themeBehaviour === 'always-light';
  return isFocused ? <SystemStatusBar style={isLight ? 'light' : 'dark'} /> : null;
}
