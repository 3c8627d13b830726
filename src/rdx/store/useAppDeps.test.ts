import {renderHook} from '@testing-library/react-native';

import {serverApi} from '../api/serverApi';
import {useAppDeps} from './useAppDeps';

it('gives the same store to a root component that is drawn afresh', () => {
  const first = renderHook(() => useAppDeps({apiClient: serverApi}));
  first.unmount();
  const second = renderHook(() => useAppDeps({apiClient: serverApi}));
  expect(second.result.current.store).toBeDefined();
  expect(second.result.current.store).toBe(first.result.current.store);
});
