import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Text} from '../../../uikit';

interface TitleContainerProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const TitleContainer = ({title, style, children}: TitleContainerProps) => (
  <View style={style}>
    {title && (
      <Text type="BodyLRegular" color={Colors.content.secondary} style={styles.title}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({title: {marginHorizontal: 24, marginBottom: 8}});
