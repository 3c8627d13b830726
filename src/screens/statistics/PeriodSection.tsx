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
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text type="HeadingXS" intlId={$tk.views.StatisticsScreen.periodTitle} testID={ids.title} />
        <View style={styles.length} testID={ids.interval}>
          <Tag label={formatDuration((endTime - startTime) / 1000, intl)} />
        </View>
        <ButtonRoundIconCompact
          size={42}
          iconName="refresh"
          accessibilityLabel={intl.formatMessage({id: $tk.actions.refresh})}
          onPress={onRefreshPress}
        />
      </View>
      <PeriodChooser interval={[startTime, endTime]} onChangeInterval={onChangeInterval} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {gap: 12},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  length: {flex: 1},
});
