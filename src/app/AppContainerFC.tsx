import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {PersistGate} from 'redux-persist/integration/react';

import {DoubleTapGuard} from '../components/layers/DoubleTapGuard';
import {ToastHost} from '../components/notices/ToastHost';
import {IntlProvider} from '../i18n/IntlProvider';
import {serverApi} from '../rdx/api/serverApi';
import {FlagsProvider, flagsService} from '../rdx/flags/flagsService';
import {useAppDeps} from '../rdx/store/useAppDeps';
import {AgreementAcknowledgment} from '../screens/agreement/AgreementAcknowledgment';
import {AppBackgroundActivity} from './AppBackgroundActivity';
import {AppearanceProvider} from './AppearanceProvider';
import {AppPermissionRequests} from './AppPermissionRequests';
import {appConfig} from './config/appConfig';
import {FontLoader} from './FontLoader';
import {KitGalleryOrApp} from './KitGalleryOrApp';
import {AppNavigationComponent} from './navigation/AppNavigationComponent';
import {useTrackNavigationState} from './navigation/useTrackNavigationState';

export function AppContainerFC() {
  const {store, persistor} = useAppDeps({apiClient: serverApi});
  const {onStateChange, initialState, isReady} = useTrackNavigationState({persist: false});
  if (!store || !persistor || !isReady) return null;
  const onBeforeLift = () => {
    serverApi.init({store, config: appConfig});
    flagsService.initFlagsService(store, serverApi);
  };
  return (
    <Provider store={store}>
      <PersistGate persistor={persistor} loading={null} onBeforeLift={onBeforeLift}>
        <FlagsProvider shouldFetchOnMount={false}>
          <IntlProvider>
            <SafeAreaProvider initialMetrics={initialWindowMetrics}>
              <GestureHandlerRootView style={styles.root}>
                <DoubleTapGuard>
                  <FontLoader>
                    <AppearanceProvider>
                      <KitGalleryOrApp>
                        <AppNavigationComponent onStateChange={onStateChange} initialState={initialState} />
                      </KitGalleryOrApp>
                    </AppearanceProvider>
                  </FontLoader>
                  <AppPermissionRequests />
                  <AppBackgroundActivity />
                  <AgreementAcknowledgment />
                  <ToastHost />
                </DoubleTapGuard>
              </GestureHandlerRootView>
            </SafeAreaProvider>
          </IntlProvider>
        </FlagsProvider>
      </PersistGate>
    </Provider>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
