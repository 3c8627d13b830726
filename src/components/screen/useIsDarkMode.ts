import {useAppColorScheme} from '../../uikit';

export const useIsDarkMode = (): boolean => useAppColorScheme() === 'dark';
