import {type IntlShape, useIntl} from 'react-intl';

import type {DriverProfile} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {formatUserFullName} from '../../utils/formatUserFullName';

export const formatDriverName = (
  {charger_id, charger_first_name, charger_last_name}: DriverProfile,
  formatMessage: IntlShape['formatMessage'],
): string =>
  formatUserFullName({id: charger_id, first_name: charger_first_name, last_name: charger_last_name}, formatMessage);

export const useDriverName = (driver: DriverProfile): string => formatDriverName(driver, useIntl().formatMessage);
