import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import type {PeriodInterval} from '../../utils/PeriodInterval';
import {TouchableArea} from '../buttons/TouchableArea';
import {useDateTimePicker} from './useDateTimePicker';
import {useDayFormatters} from './useDayFormatters';
import {useStartEndMinMaxDates} from './useStartEndMinMaxDates';

interface DateTimeFieldProps {
  labelIntlId: string;
  moment: number;
  errorIntlId?: string;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

function DateTimeField({labelIntlId, moment, errorIntlId, disabled, onPress, testID}: DateTimeFieldProps) {
  const {formatDateTimeWithDay} = useDayFormatters();
  return (
    <>
      <TouchableArea isEnabled={!disabled} onPress={onPress} style={styles.field}>
        <Text type="BodySRegular" color={Colors.content.secondary} intlId={labelIntlId} />
        <Text type="BodyMRegular" testID={testID}>
          {formatDateTimeWithDay(moment)}
        </Text>
      </TouchableArea>
      {errorIntlId && <Text type="BodySRegular" color={Colors.content.dangerPrimary} intlId={errorIntlId} />}
    </>
  );
}

interface PeriodChooserProps {
  interval: PeriodInterval;
  onChangeInterval: (interval: PeriodInterval) => void;
  /** Hides the field for the end. */
  isEndless?: boolean;
  /** Defaults to now. Set it to 0 for no maximum. */
  maxDate?: number | null;
  minDate?: number | null;
  startIntervalErrorIntl?: string;
  endIntervalErrorIntl?: string;
  disabled?: boolean;
}

/** Lets the worker choose a start and an end. The parent component has to check that they form a valid period. */
export function PeriodChooser({
  interval,
  onChangeInterval,
  isEndless = false,
  maxDate = Date.now(),
  minDate,
  startIntervalErrorIntl,
  endIntervalErrorIntl,
  disabled = false,
}: PeriodChooserProps) {
  const [start, end] = interval;
  const bounds = useStartEndMinMaxDates(minDate, maxDate);
  const startPicker = useDateTimePicker({
    value: start,
    bounds: bounds.start,
    onConfirm: moment => onChangeInterval([moment, end]),
  });
  const endPicker = useDateTimePicker({
    value: end,
    bounds: bounds.end,
    onConfirm: moment => onChangeInterval([start, moment]),
  });
  const ids = $tid.components.StatisticsDatePicker;
  return (
    <View style={styles.chooser}>
      <DateTimeField
        labelIntlId={$tk.views.StatisticsScreen.startDate}
        moment={start}
        errorIntlId={startIntervalErrorIntl}
        disabled={disabled}
        onPress={startPicker.open}
        testID={ids.start}
      />
      {startPicker.picker}
      {!isEndless && (
        <>
          <DateTimeField
            labelIntlId={$tk.views.StatisticsScreen.endDate}
            moment={end}
            errorIntlId={endIntervalErrorIntl}
            disabled={disabled}
            onPress={endPicker.open}
            testID={ids.end}
          />
          {endPicker.picker}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: {gap: 8},
  field: {padding: 12, gap: 4, borderRadius: 8, backgroundColor: Colors.bg.neutralSecondary},
});
