import {createNavigatorFactory, NavigationContainer, StackRouter, useNavigationBuilder} from '@react-navigation/native';
import {act, render, renderHook} from '@testing-library/react-native';
import type {ReactElement, ReactNode} from 'react';
import {IntlProvider} from 'react-intl';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {applyMiddleware, legacy_createStore as createStore, type Middleware, type UnknownAction} from 'redux';
import {withExtraArgument} from 'redux-thunk';
import {Subject, takeUntil} from 'rxjs';

import {navigationRef} from '../app/navigation/navigationRef';
import {DialogProvider} from '../components/dialogs/DialogProvider';
import {PortalProvider} from '../components/dialogs/PortalProvider';
import {SnackBarProvider} from '../components/notices/SnackBarProvider';
import {flattenMessages} from '../i18n/flattenMessages';
import {translationsEnUS} from '../i18n/translations/enUS/translationsEnUS';
import type {RentalChargerApiClient} from '../rdx/api/RentalChargerApiClient';
import type {EpicDependencies} from '../rdx/epicDependencies';
import {rootEpic} from '../rdx/rootEpic';
import {rootReducer} from '../rdx/rootReducer';
import type {RootState} from '../rdx/rootState';
import {createEpicMiddleware} from '../rdx/store/createEpicMiddleware';
import {crashReporter} from '../utils/crashReporter';

interface RenderInAppOptions {
  /** Actions that set up the initial state. They're dispatched before the epics start. */
  actions?: UnknownAction[];
  /** Mocked server operations. Epics run only if this is set. */
  serverApi?: {[Service in keyof RentalChargerApiClient]?: Partial<RentalChargerApiClient[Service]>};
  /** Parameters of the route that the element is rendered in. */
  params?: object;
}

const messages = flattenMessages(translationsEnUS);
const safeAreaMetrics = {frame: {x: 0, y: 0, width: 412, height: 892}, insets: {top: 0, left: 0, right: 0, bottom: 0}};

/**
 * Stops the epics at the end of each test. Otherwise, their retries and polls would continue, and Jest wouldn't exit.
 */
const testEnd$ = new Subject<void>();
afterEach(() => testEnd$.next());

/** A stack navigator without animations, so that tests don't have to wait for them. */
function InstantStackNavigator(props: {children: ReactNode}) {
  const {state, descriptors, NavigationContent} = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
}
const Stack = createNavigatorFactory(InstantStackNavigator)();

function createTestApp({actions = [], serverApi, params}: RenderInAppOptions) {
  const dispatched: UnknownAction[] = [];
  const recordActions: Middleware = () => next => action => {
    dispatched.push(action as UnknownAction);
    return next(action);
  };
  const epics = createEpicMiddleware<RootState, EpicDependencies>({
    dependencies: {serverApi, crashReporter} as EpicDependencies,
  });
  const store = createStore(
    rootReducer,
    applyMiddleware(withExtraArgument(serverApi) as Middleware, recordActions, epics as Middleware),
  );
  actions.forEach(store.dispatch);
  dispatched.length = 0;
  if (serverApi) epics.run((...args) => rootEpic(...args).pipe(takeUntil(testEnd$)));

  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider store={store}>
      {/* Ignore missing translations: as in the app, text that isn't a message ID is shown unchanged. */}
      <IntlProvider locale="en-US" messages={messages} onError={() => {}}>
        <SafeAreaProvider initialMetrics={safeAreaMetrics}>
          <NavigationContainer ref={navigationRef} navigationInChildEnabled>
            <PortalProvider>
              <DialogProvider>
                <Stack.Navigator>
                  <Stack.Screen name="TestScreen" initialParams={params}>
                    {() => children}
                  </Stack.Screen>
                </Stack.Navigator>
              </DialogProvider>
            </PortalProvider>
          </NavigationContainer>
        </SafeAreaProvider>
      </IntlProvider>
    </Provider>
  );
  return {
    wrapper,
    app: {
      store,
      /** All actions dispatched after the initial state was set up, including those from epics. */
      dispatched,
      dispatch: (action: UnknownAction) => act(() => void store.dispatch(action)),
    },
  };
}

/** Renders a screen or component with everything that the app provides: store, translations, navigation and dialogs. */
export function renderInApp(element: ReactElement, options: RenderInAppOptions = {}) {
  const {wrapper, app} = createTestApp(options);
  return {...render(element, {wrapper}), ...app};
}

/** Like `renderInApp`, but for hooks. Also provides snack bars, which are normally part of a screen. */
export function renderHookInApp<Result>(hook: () => Result, options: RenderInAppOptions = {}) {
  const {wrapper: App, app} = createTestApp(options);
  const wrapper = ({children}: {children: ReactNode}) => (
    <App>
      <SnackBarProvider>{children}</SnackBarProvider>
    </App>
  );
  return {...renderHook(hook, {wrapper}), ...app};
}
