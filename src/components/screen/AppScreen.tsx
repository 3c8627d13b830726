import {DrawerActions, NavigationRouteContext, type NavigationState} from '@react-navigation/native';
import {type ReactNode, useContext} from 'react';
import {KeyboardAvoidingView, StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Colors} from '../../uikit';
import {BannersAboveAppBar} from '../notices/BannersAboveAppBar';
import {Accent, DARK_SCREEN_BACKGROUND_COLOR} from './Accent';
import {AppBarWithActionButton, type AppBarWithActionButtonProps} from './AppBarWithActionButton';
import {AppScreenContext} from './AppScreenContext';
import {StatusBar} from './StatusBar';

interface ScreenNavigation {
  getState(): Pick<NavigationState, 'index' | 'routes'> | undefined;
  goBack(): void;
  dispatch(action: ReturnType<typeof DrawerActions.openDrawer>): void;
}

interface AppScreenProps extends Pick<
  AppBarWithActionButtonProps,
  'heading' | 'headingIntlId' | 'headingIntlValues' | 'actionButtonIcon' | 'onActionButtonPress'
> {
  /** If set, the left button opens the drawer on the first screen of a stack, and goes back on all others. */
  navigation?: ScreenNavigation;
  /** Replaces the default app bar, for example while the worker searches a list. */
  appBar?: ReactNode;
  dark?: boolean;
  /** Rendered above the app bar. Use this for banners. */
  overlay?: ReactNode;
  children?: ReactNode;
}

function useIsFirstInStack(navigation: ScreenNavigation | undefined): boolean {
  const route = useContext(NavigationRouteContext);
  const state = navigation?.getState();
  if (!state) return false;
  // Look up the index of this screen, because `state.index` belongs to the top screen, which may cover this one.
  const ownIndex = state.routes?.findIndex(({key}) => key === route?.key) ?? -1;
  return (ownIndex < 0 ? state.index : ownIndex) === 0;
}

/** Layout for list and form screens. Shows an app bar, and shrinks the content while the keyboard is open. */
export function AppScreen({
  navigation,
  actionButtonIcon,
  onActionButtonPress,
  appBar,
  dark = false,
  overlay,
  children,
  ...heading
}: AppScreenProps) {
  const isFirst = useIsFirstInStack(navigation);
  const openDrawer = () => navigation?.dispatch(DrawerActions.openDrawer());
  const goBack = () => navigation?.goBack();
  const navigationButton = isFirst
    ? ({actionButtonIcon: 'burger', onActionButtonPress: openDrawer} as const)
    : ({actionButtonIcon: 'arrow-left', onActionButtonPress: goBack} as const);
  const button = navigation ? navigationButton : {actionButtonIcon, onActionButtonPress};
  return (
    <AppScreenContext.Provider value>
      <SafeAreaView
        edges={['top', 'bottom']}
        style={[styles.root, dark && styles.dark]}
        testID={$tid.components.AppScreen.view}
      >
        <StatusBar themeBehaviour={dark ? 'always-light' : 'default'} />
        <BannersAboveAppBar>{overlay}</BannersAboveAppBar>
        {/* Android no longer resizes the window when the keyboard opens, so this view shrinks the content instead. */}
        <KeyboardAvoidingView
          behavior="padding"
          // Prevent view flattening. With flattening, opening a dialog or a scanner would detach the lists and text
          // fields behind it from the window and attach them again.
          collapsable={false}
          collapsableChildren={false}
          style={styles.content}
        >
          {appBar ?? <AppBarWithActionButton accent={dark ? Accent.DARK : Accent.LIGHT} {...heading} {...button} />}
          {children}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </AppScreenContext.Provider>
  );
}

const styles = StyleSheet.create({
  root: {flex: 1, backgroundColor: Colors.layer.floor1},
  content: {flex: 1},
  dark: {backgroundColor: DARK_SCREEN_BACKGROUND_COLOR},
});
