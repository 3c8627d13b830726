import {useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {ButtonRoundIconCompact} from '../../components/buttons/ButtonRoundIconCompact';
import {PeriodChooser} from '../../components/period/PeriodChooser';
import {Tag} from '../../components/rows/Tag';
import {Text} from '../../uikit';
import {formatDuration} from '../../utils/formatDuration';
import type {PeriodInterval} from '../../utils/PeriodInterval';

interface PeriodSectionProps {
  startTime: number;
  endTime: number;
  onRefreshPress: () => void;
  onChangeInterval: (interval: PeriodInterval) => void;
}

export function PeriodSection({startTime, endTime, onRefreshPress, onChangeInterval}: PeriodSectionProps) {
  const intl = useIntl();
  const ids = $tid.components.StatisticsDatePicker;
  // Set while the selected period ends before it starts. Such a period isn't passed on, but kept here until the worker
  // corrects it.
  const [reversed, setReversed] = useState<PeriodInterval>();
  const interval = reversed ?? [startTime, endTime];
  const change = (next: PeriodInterval) => {
    const isReversed = next[1] <= next[0];
    setReversed(isReversed ? next : undefined);
    // Don't report an unchanged period. By default, the period is the current day and moves on at midnight. Setting it
    // explicitly would stop that.
    const isChanged = next[0] !== startTime || next[1] !== endTime;
    if (!isReversed && isChanged) onChangeInterval(next);
  };
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text type="HeadingXS" intlId={$tk.views.StatisticsScreen.periodTitle} testID={ids.title} />
        <View style={styles.length} testID={ids.interval}>
          {!reversed && <Tag label={formatDuration((endTime - startTime) / 1000, intl)} />}
        </View>
        <ButtonRoundIconCompact
          size={42}
          iconName="refresh"
          accessibilityLabel={intl.formatMessage({id: $tk.actions.refresh})}
          onPress={reversed ? () => change([reversed[0], Date.now()]) : onRefreshPress}
        />
      </View>
      <PeriodChooser
        interval={interval}
        onChangeInterval={change}
        endIntervalErrorIntl={
          reversed && $tk.views.ResponsibilityAreaScheduleCreateScreen.scheduleForm.endDateBeforeStartDateError
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: 12},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  length: {flex: 1},
});
