import type {DeploySessionDetail} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {useUserFullName} from '../../../utils/hooks/useUserFullName';

export const useSessionWorkerName = ({
  charger_first_name: first_name,
  charger_last_name: last_name,
  charger_id: id,
}: DeploySessionDetail): string => useUserFullName({first_name, last_name, id});
