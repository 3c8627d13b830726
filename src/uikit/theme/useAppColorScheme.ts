import {useUIKitContext} from './useUIKitContext';

export function useAppColorScheme() {
  return useUIKitContext().colorScheme;
}
