import {DefaultTheme, type InitialState, NavigationContainer, type NavigationState} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {useSelector} from 'react-redux';

import {DialogProvider} from '../../components/dialogs/DialogProvider';
import {LateFailureDialog} from '../../components/dialogs/LateFailureDialog';
import {PendingWritesDialog} from '../../components/dialogs/PendingWritesDialog';
import {PortalProvider} from '../../components/dialogs/PortalProvider';
import {isRTL} from '../../platform/isRTL';
import {selectIsAppDisabled} from '../../rdx/appState/selectors';
import {getUserProfile} from '../../rdx/profile/selectors';
import type {RootState} from '../../rdx/rootState';
import {AuthNavigator} from '../../screens/auth/AuthNavigator';
import {SessionSelectors} from '../../session/SessionSelectors';
import {Colors} from '../../uikit';
import {BugButtonOverlay} from '../bugButton/BugButtonOverlay';
import {BugButtonViewShot} from '../bugButton/BugButtonViewShot';
import {AppStackNavigator} from './AppStackNavigator';
import {linkingOptions} from './linking';
import {navigationRef} from './navigationRef';
import {navigationService} from './navigationService';

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: Colors.layer.floor1}};

type RootRouteName = 'DisabledScreen' | 'LoginScreen' | 'MainStack';

function selectRootRouteName(state: RootState): RootRouteName {
  if (selectIsAppDisabled(state)) return 'DisabledScreen';
  return SessionSelectors.selectIsUserLoggedIn(state) && getUserProfile(state) ? 'MainStack' : 'LoginScreen';
}

/**
 * Resets the navigation state when the app switches between the login stack and the main stack. Otherwise, open screens
 * that exist in both stacks would stay open. This has to be an effect, because the container doesn't know
 * "DisabledScreen" until the login stack has mounted.
 */
function useResetNavigationOnRootRouteChange(rootRoute: RootRouteName, isReady: boolean) {
  const previousRootRoute = useRef<RootRouteName>(undefined);
  useEffect(() => {
    if (!isReady) return;
    const hasChanged = previousRootRoute.current !== undefined && previousRootRoute.current !== rootRoute;
    previousRootRoute.current = rootRoute;
    if (!hasChanged && rootRoute !== 'DisabledScreen') return;
    const routes = navigationRef.getRootState()?.routes ?? [];
    if (routes.length === 1 && routes[0]?.name === rootRoute) return;
    navigationRef.reset({index: 0, routes: [{name: rootRoute}]});
  }, [rootRoute, isReady]);
}

interface AppNavigationComponentProps {
  onStateChange: (state: NavigationState | undefined) => void;
  initialState?: InitialState;
}

/** Root of the navigation. Renders the main stack for logged-in workers and the login stack for everybody else. */
export function AppNavigationComponent({onStateChange, initialState}: AppNavigationComponentProps) {
  const rootRoute = useSelector(selectRootRouteName);
  const [isReady, setIsReady] = useState(false);
  const isLoggedIn = useSelector(SessionSelectors.selectIsUserLoggedIn);
  useResetNavigationOnRootRouteChange(rootRoute, isReady);
  // This cleanup runs after each login and logout, but not at startup.
  useEffect(() => () => navigationService.cancelPendingNavigations(), [isLoggedIn]);
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linkingOptions}
      theme={theme}
      direction={isRTL() ? 'rtl' : 'ltr'}
      initialState={initialState}
      // Lets features open each other's screens by name, without listing the navigators in between.
      navigationInChildEnabled
      documentTitle={{enabled: false}}
      onStateChange={onStateChange}
      onReady={() => {
        setIsReady(true);
        onStateChange(navigationRef.getRootState());
      }}
    >
      <BugButtonViewShot>
        <PortalProvider>
          <DialogProvider>
            {rootRoute === 'MainStack' ? (
              <>
                <AppStackNavigator />
                <LateFailureDialog />
                <PendingWritesDialog />
              </>
            ) : (
              <AuthNavigator initialRouteName={rootRoute} />
            )}
          </DialogProvider>
        </PortalProvider>
      </BugButtonViewShot>
      {/* Must be last, because its error dialog opens in front of all other dialogs. */}
      <BugButtonOverlay />
    </NavigationContainer>
  );
}
