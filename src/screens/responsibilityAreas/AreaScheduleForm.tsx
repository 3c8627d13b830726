import {addYears} from 'date-fns/addYears';
import {useEffect, useState} from 'react';
import {useIntl} from 'react-intl';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';

import {PeriodChooser} from '../../components/period/PeriodChooser';
import {Tag} from '../../components/rows/Tag';
import {Footer} from '../../components/screen/Footer';
import {Button, CheckBox, Colors, Text, useIntlMessage} from '../../uikit';
import {formatDuration} from '../../utils/formatDuration';
import {useValidation} from '../../utils/hooks/useValidation';
import {type ScheduleFormValues, validateFormData} from './validateFormData';

const intlIds = $tk.views.ResponsibilityAreaScheduleCreateScreen.scheduleForm;

function getSelectableDateRange(initialStart: number) {
  const now = Date.now();
  return {minDate: initialStart ? Math.min(now, initialStart) : now, maxDate: addYears(now, 1).getTime()};
}

function PeriodHeader({start, end}: {start: number; end?: number}) {
  const intl = useIntl();
  const durationMs = start && end ? end - start : 0;
  return (
    <View style={styles.header}>
      <Text type="HeadingXS" intlId={intlIds.header} />
      {durationMs > 0 && <Tag label={formatDuration(durationMs / 1000, intl)} />}
    </View>
  );
}

interface AreaScheduleFormProps {
  /** Only used on the first render. */
  initialValues: ScheduleFormValues;
  /** True while the request to save the schedule is in flight. */
  isSubmitted: boolean;
  /** Only called with valid values. */
  onSubmit: (values: ScheduleFormValues) => void;
}

/** Form for the period in which a driver is responsible for an area. */
export function AreaScheduleForm({initialValues, isSubmitted, onSubmit}: AreaScheduleFormProps) {
  const [values, setValues] = useState(initialValues);
  const [isEndless, setIsEndless] = useState(!initialValues.end_timestamp);
  const [dateLimits] = useState(() => getSelectableDateRange(initialValues.start_timestamp));
  const {errors, validate} = useValidation(validateFormData);
  const assignPermanentlyLabel = useIntlMessage(intlIds.assignPermanently);
  useEffect(() => {
    if (errors) validate(values, isEndless);
  }, [errors, validate, values, isEndless]);

  const {start_timestamp: start, end_timestamp: end} = values;
  const submit = () => {
    Keyboard.dismiss();
    if (validate(values, isEndless)) onSubmit({start_timestamp: start, ...(!isEndless && {end_timestamp: end})});
  };
  return (
    <>
      <PeriodHeader start={start} end={isEndless ? undefined : end} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.endless}>
          <CheckBox
            value={isEndless}
            disabled={isSubmitted}
            onValueChange={setIsEndless}
            accessibilityLabel={assignPermanentlyLabel}
          />
          <View style={styles.texts}>
            <Text type="BodyMAccent" intlId={intlIds.assignPermanently} />
            <Text type="BodySRegular" color={Colors.content.secondary} intlId={intlIds.assignPermanentlyHint} />
          </View>
        </View>
        <PeriodChooser
          {...dateLimits}
          interval={[start, end ?? start]}
          onChangeInterval={([start_timestamp, end_timestamp]) => setValues({start_timestamp, end_timestamp})}
          isEndless={isEndless}
          startIntervalErrorIntl={errors?.start_timestamp}
          endIntervalErrorIntl={errors?.end_timestamp}
          disabled={isSubmitted}
        />
      </ScrollView>
      <Footer>
        <Button intlId={$tk.actions.submit} pending={isSubmitted} onPress={submit} />
      </Footer>
    </>
  );
}

const styles = StyleSheet.create({
  header: {minHeight: 32, marginTop: 16, paddingHorizontal: 24, flexDirection: 'row', alignItems: 'center', gap: 8},
  scroll: {flex: 1},
  content: {gap: 20, paddingVertical: 16, paddingHorizontal: 24},
  endless: {flexDirection: 'row', gap: 12},
  texts: {flex: 1, gap: 4},
});
