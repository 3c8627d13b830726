import {useContext} from 'react';

import {SnackBarContext, type SnackBarControls} from './SnackBarContext';

export function useSnackBarContext(): SnackBarControls {
  const controls = useContext(SnackBarContext);
  if (!controls) throw new Error('useSnackBarContext must be used within a SnackBarProvider');
  return controls;
}
