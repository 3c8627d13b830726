import type {DriverProfile} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {useUserFullName} from '../../utils/hooks/useUserFullName';

export const useDriverName = ({charger_id, charger_first_name, charger_last_name}: DriverProfile): string =>
  useUserFullName({id: charger_id, first_name: charger_first_name, last_name: charger_last_name});
