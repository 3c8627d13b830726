import NetInfo, {type NetInfoState} from '@react-native-community/netinfo';
import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

import {netInfoStateChangedAction} from './actions';

// The library would test the connection by fetching an address of a foreign host.
NetInfo.configure({reachabilityShouldRun: () => false});

/** Mirrors the platform's network state into the store. */
export function useNetInfo(): void {
  const dispatch = useDispatch();
  useEffect(() => {
    const report = ({type, isConnected, isInternetReachable}: NetInfoState) => {
      dispatch(netInfoStateChangedAction({type, isConnected, isInternetReachable}));
    };
    // The listener is called with the current state first.
    return NetInfo.addEventListener(report);
  }, [dispatch]);
}
