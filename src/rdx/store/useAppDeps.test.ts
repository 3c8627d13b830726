import {renderHook} from '@testing-library/react-native';

import {serverApi} from '../api/serverApi';
import {useAppDeps} from './useAppDeps';

it('returns the same store when the root component is mounted again', () => {
  const first = renderHook(() => useAppDeps({apiClient: serverApi}));
  first.unmount();
  const second = renderHook(() => useAppDeps({apiClient: serverApi}));
  expect(second.result.current.store).toBeDefined();
  expect(second.result.current.store).toBe(first.result.current.store);
});
