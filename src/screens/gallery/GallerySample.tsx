import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';

interface GallerySampleProps {
  title: string;
  children: ReactNode;
}

/** Shows a component with a title in a gallery section. Use the prefix `gallery.` for the component's test ID. */
export function GallerySample({title, children}: GallerySampleProps) {
  return (
    <View style={styles.sample}>
      <Text type="BodyXSRegular" color={Colors.content.secondary}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({sample: {gap: 8}});
