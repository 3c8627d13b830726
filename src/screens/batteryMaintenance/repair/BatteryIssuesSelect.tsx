import {useSelector} from 'react-redux';

import {CheckboxSelect, type CheckboxSelectProps} from '../../../components/rows/CheckboxSelect';
import type {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import {selectBatteryIssueList} from '../../../rdx/batteryInventory/batteryStates/selectors';

/** Lists the issues that the server offers for a battery. Other selected issues are hidden, but they stay selected. */
export function BatteryIssuesSelect(
  props: Pick<CheckboxSelectProps<BatteryIssueType>, 'selected' | 'onChange' | 'disabled'>,
) {
  const issues = useSelector(selectBatteryIssueList) ?? [];
  const options = issues.map(({type, type_name}) => ({value: type, label: type_name}));
  return <CheckboxSelect {...props} options={options} scrollEnabled />;
}
