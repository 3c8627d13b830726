import {type ReactNode, useContext, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Colors} from '../../uikit';
import {AppScreenContext} from './AppScreenContext';

interface FooterProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** For a footer that comes up under the button which opens its screen: a double tap must not press both. */
  waitsForDoubleTap?: boolean;
}

const DOUBLE_TAP_MS = 350;

export function Footer({children, style, wrapperStyle, waitsForDoubleTap = false}: FooterProps) {
  const isInAppScreen = useContext(AppScreenContext);
  const [isWaiting, setIsWaiting] = useState(waitsForDoubleTap);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsWaiting(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  const content = <View style={[styles.content, style, isWaiting && styles.waiting]}>{children}</View>;
  return isInAppScreen ? (
    <View style={[styles.wrapper, wrapperStyle]}>{content}</View>
  ) : (
    <SafeAreaView edges={['bottom']} style={[styles.wrapper, wrapperStyle]}>
      {content}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  wrapper: {backgroundColor: Colors.layer.floor1, borderTopWidth: 1, borderTopColor: Colors.border.separator},
  content: {paddingTop: 12, paddingBottom: 4, paddingHorizontal: 24},
  waiting: {pointerEvents: 'none'},
});
