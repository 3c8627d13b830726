import {type ComponentType} from 'react';

import {SnackBarProvider, type SnackBarProviderProps} from './SnackBarProvider';

export const withSnackBarProvider =
  <Props extends object>(Content: ComponentType<Props>, providerProps?: Omit<SnackBarProviderProps, 'children'>) =>
  (props: Props) => (
    <SnackBarProvider {...providerProps}>
      <Content {...props} />
    </SnackBarProvider>
  );
