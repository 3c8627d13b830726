import type {ComponentProps, ReactNode} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors} from '../../uikit';
import {Pressable} from '../../uikit/press/touchables';

interface BugReporterPageLayoutProps {
  /** Overrides the device's safe area insets. */
  safeAreaInsets?: EdgeInsets;
  children: ReactNode;
  footer: ReactNode;
  footerStyle?: ComponentProps<typeof Animated.View>['style'];
}

/** Page with a button at the bottom. Tapping the background hides the keyboard. */
export function BugReporterPageLayout({safeAreaInsets, children, footer, footerStyle}: BugReporterPageLayoutProps) {
  const deviceInsets = useSafeAreaInsets();
  const insets = safeAreaInsets ?? deviceInsets;
  return (
    <Pressable
      accessible={false}
      focusable={false}
      tabIndex={-1}
      onPress={Keyboard.dismiss}
      style={[styles.page, {paddingTop: insets.top, paddingBottom: insets.bottom + 16}]}
    >
      {/* Only the content scrolls, so the button stays visible when the keyboard is open on a small screen. */}
      <ScrollView
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        alwaysBounceVertical={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <Animated.View style={[styles.footer, footerStyle]}>{footer}</Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'space-between', backgroundColor: Colors.layer.floor1},
  scroll: {flexGrow: 0, flexShrink: 1},
  content: {paddingHorizontal: 24},
  footer: {paddingHorizontal: 24, paddingTop: 8},
});
