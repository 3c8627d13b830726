import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {MessageLabel} from '../../../components/rows/MessageLabel';
import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
import {selectVehicleTriageOptions, selectVehicleTriageState} from '../../../rdx/service/triage/selectors';
import {getTriageComplexityStyles} from './getTriageComplexityStyles';
import {RepairVehicleTriageComplexityIcon} from './RepairVehicleTriageComplexityIcon';

/** Shows the repair complexity assigned to the vehicle. */
export function RepairVehicleTriageLabel() {
  const options = useSelector(selectVehicleTriageOptions);
  const complexity = useSelector(selectVehicleTriageState)?.triage_complexity;
  const optionIndex = options.findIndex(option => option === complexity);
  if (!complexity || optionIndex < 0) return null;
  return (
    <MessageLabel
      {...getTriageComplexityStyles(complexity)}
      intlId={getBackendValueMessageId($tk.views.RepairCardScreen.triage.levelTitles, complexity)}
      icon={
        <RepairVehicleTriageComplexityIcon
          complexity={complexity}
          optionIndex={optionIndex}
          optionsLength={options.length}
        />
      }
      style={styles.label}
    />
  );
}

const styles = StyleSheet.create({label: {marginBottom: 16}});
