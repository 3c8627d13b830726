import {type ReactNode, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {Reducer} from 'redux';

import {type ActionCreator, createAction} from '../helpers/actions';
import {createReducer, on} from '../helpers/reducers';
import type {Service} from './FeatureFlags';

interface FlagsProviderProps {
  shouldFetchOnMount: boolean;
  children: ReactNode;
}

export interface FlagsStoreBindings<Flags> {
  FlagsProvider(props: FlagsProviderProps): ReactNode;
  selectFeatureFlags(state: {flags: Flags}): Flags;
  flagsReducer: Reducer<Flags>;
  useFeatureFlags(): Flags;
  setFlagsAction: ActionCreator<Flags>;
}

/**
 * Connects a flags service to the store. `FlagsProvider` copies the flags to the store after each sync, so that
 * features can read them there.
 */
export function createFlagsStoreBindings<Flags extends object>(service: Service<Flags>): FlagsStoreBindings<Flags> {
  const setFlagsAction = createAction<Flags>('@flags/SET_FLAGS');
  const selectFeatureFlags = (state: {flags: Flags}) => state.flags;
  return {
    setFlagsAction,
    selectFeatureFlags,
    useFeatureFlags: () => useSelector(selectFeatureFlags),
    flagsReducer: createReducer<Flags>(service.getFlags(), [on(setFlagsAction, (_state, flags) => flags)]),
    FlagsProvider: function FlagsProvider({shouldFetchOnMount, children}) {
      const dispatch = useDispatch();
      useEffect(() => {
        const unsubscribe = service.onSync(flags => dispatch(setFlagsAction(flags)));
        if (shouldFetchOnMount) {
          service.syncFlags().catch(() => {
            // Ignore the error, and keep the current flags until the next sync.
          });
        }
        return unsubscribe;
      }, [dispatch, shouldFetchOnMount]);
      return children;
    },
  };
}
