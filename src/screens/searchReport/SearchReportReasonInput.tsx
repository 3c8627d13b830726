import {StyleSheet, View} from 'react-native';

import {RadioGroup} from '../../components/rows/RadioGroup';
import {SearchReportReason} from '../../gen/didodoVazaz/enums/SearchReportReason';
import {Colors, Text} from '../../uikit';

interface SearchReportReasonInputProps {
  selected?: SearchReportReason;
  onSelect: (reason: SearchReportReason) => void;
  errorIntl?: string;
  disabled: boolean;
}

export const SearchReportReasonInput = ({selected, onSelect, errorIntl, disabled}: SearchReportReasonInputProps) => (
  <View>
    <RadioGroup
      selected={selected}
      onSelect={onSelect}
      disabled={disabled}
      items={[SearchReportReason.VEHICLE_UNREACHABLE, SearchReportReason.VEHICLE_NOT_FOUND].map(value => ({
        value,
        intlId: $tk.global.cantFindReasons[value],
        textStyle: errorIntl ? styles.danger : undefined,
      }))}
    />
    {errorIntl && <Text style={[styles.danger, styles.error]} intlId={errorIntl} />}
  </View>
);

const styles = StyleSheet.create({danger: {color: Colors.content.dangerPrimary}, error: {fontSize: 14}});
