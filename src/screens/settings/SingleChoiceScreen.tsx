import {useNavigation} from '@react-navigation/native';
import {ScrollView, StyleSheet} from 'react-native';

import {RadioGroup, type RadioGroupOption} from '../../components/rows/RadioGroup';
import {AppScreen} from '../../components/screen/AppScreen';
import {Section} from '../../components/screen/Section';

interface SingleChoiceScreenProps<Value> {
  headingIntlId: string;
  items: ReadonlyArray<RadioGroupOption<Value>>;
  selected: Value;
  onSelect: (value: Value) => void;
  testID: string;
}

/**
 * Lets the worker choose one of several options. Stays open after a choice, so that the worker can see the new
 * selection.
 */
export function SingleChoiceScreen<Value>({headingIntlId, testID, ...group}: SingleChoiceScreenProps<Value>) {
  const {goBack} = useNavigation();
  return (
    <AppScreen actionButtonIcon="arrow-left" onActionButtonPress={goBack} headingIntlId={headingIntlId}>
      <ScrollView testID={testID} contentContainerStyle={styles.content}>
        <Section isFirst isLast>
          <RadioGroup {...group} />
        </Section>
      </ScrollView>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flexGrow: 1}});
