import {type ReactNode, useContext} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Colors} from '../../uikit';
import {AppScreenContext} from './AppScreenContext';

interface FooterProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

export function Footer({children, style, wrapperStyle}: FooterProps) {
  const isInAppScreen = useContext(AppScreenContext);
  const content = <View style={[styles.content, style]}>{children}</View>;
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
});
