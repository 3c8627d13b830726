import NetInfo, {type NetInfoState} from '@react-native-community/netinfo';
import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

import {netInfoStateChangedAction} from './actions';

// Disable the reachability test, because it sends requests to a third-party server.
NetInfo.configure({reachabilityShouldRun: () => false});

/** Copies the platform's network state to the store. */
export function useNetInfo(): void {
  const dispatch = useDispatch();
  useEffect(() => {
    const report = ({type, isConnected, isInternetReachable}: NetInfoState) => {
      dispatch(netInfoStateChangedAction({type, isConnected, isInternetReachable}));
    };
    // The listener is called immediately with the current state, so no separate request for it is needed.
    return NetInfo.addEventListener(report);
  }, [dispatch]);
}
