import {memo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {Button, Text} from '../../uikit';
import {BugReporterHomeHeader} from '../form/BugReporterHomeHeader';
import {BugReporterPageLayout} from '../form/BugReporterPageLayout';
import type {IssueType} from '../form/issueTypes';
import {IssueCategory} from './IssueCategory';

const selectableIssueTypes: IssueType[] = [
  'technicalUI',
  'uiTranslationTypo',
  'menuTranslationTypo',
  'productFeedback',
  'forCustomerSupport',
  'logsForEngineers',
];

interface BugReporterLandingViewProps {
  /** Overrides the device's safe area insets. */
  safeAreaInsets?: EdgeInsets;
  onPressClose: () => void;
  onPressHelp?: () => void;
  onContinue: (type: IssueType) => void;
}

/** Asks the worker for the type of issue to report. */
export const BugReporterLandingView = memo(function BugReporterLandingView({
  safeAreaInsets,
  onPressClose,
  onPressHelp,
  onContinue,
}: BugReporterLandingViewProps) {
  const [selected, setSelected] = useState<IssueType>('technicalUI');
  return (
    <BugReporterPageLayout
      safeAreaInsets={safeAreaInsets}
      footer={<Button onPress={() => onContinue(selected)}>Continue</Button>}
    >
      <BugReporterHomeHeader onPressClose={onPressClose} onPressHelp={onPressHelp} />
      <Text type="HeadingM" style={styles.heading}>
        Report an issue
      </Text>
      <View accessibilityRole="radiogroup" accessibilityLabel="Report an issue">
        {selectableIssueTypes.map(type => (
          <IssueCategory
            key={type}
            type={type}
            selectedCategory={selected}
            setSelectedCategory={setSelected}
            hideDivider={type === selectableIssueTypes.at(-1)}
          />
        ))}
      </View>
    </BugReporterPageLayout>
  );
});

const styles = StyleSheet.create({heading: {marginBottom: 12}});
