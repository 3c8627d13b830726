import {memo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Text} from '../../uikit';

interface HelpSection {
  /** Must be unique, because it's used as a key. The same applies to the items within a section. */
  sectionTitle: string;
  sectionItems: string[];
}

export const BugReporterHelpView = memo(function BugReporterHelpView({sections}: {sections: HelpSection[]}) {
  return (
    <ScrollView tabIndex={0} contentInsetAdjustmentBehavior="automatic" contentContainerStyle={styles.page}>
      {sections.map(({sectionTitle, sectionItems}) => (
        <View key={sectionTitle} style={styles.section}>
          <Text type="BodyLAccent" style={styles.title}>
            {sectionTitle}
          </Text>
          {sectionItems.map(item => (
            <View key={item} style={styles.item}>
              <Text type="BodyLRegular" style={styles.bullet}>
                •
              </Text>
              <Text type="BodyLRegular" style={styles.text}>
                {item}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: {paddingTop: 24, paddingHorizontal: 24},
  section: {marginBottom: 20},
  title: {marginBottom: 4},
  item: {flexDirection: 'row', marginVertical: 2, paddingRight: 24},
  bullet: {marginHorizontal: 8},
  text: {flexShrink: 1},
});
