import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';

interface SampleProps {
  title: string;
  children: ReactNode;
}

/** One thing of a gallery section, under a line that says what it is. Give the thing itself a test id "gallery.…". */
export function Sample({title, children}: SampleProps) {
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
