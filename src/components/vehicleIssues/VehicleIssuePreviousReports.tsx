import {useNavigation} from '@react-navigation/native';
import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {ReporterType} from '../../gen/didodoVazaz/enums/ReporterType';
import type {PreviousReport} from '../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {selectReportedVehicle} from '../../rdx/service/vehicleAndReports/selectors';
import {extractIotReportErrorCodes} from './extractIotReportErrorCodes';
import {VehicleIssueReportsDetailsSection} from './VehicleIssueReportsDetailsSection';

const reportKindIntlIds = $tk.views.ResolveVehicleIssueDetails.reportType;

function getReportKindIntlId({reporter, type}: PreviousReport): string {
  switch (reporter) {
    case ReporterType.SYSTEM:
      return reportKindIntlIds.system;
    case ReporterType.CLIENT:
      return reportKindIntlIds.client;
    case ReporterType.VEHICLE:
      return reportKindIntlIds.vehicle;
    case ReporterType.CHARGER:
      return type === 'admin_reported_problem' ? reportKindIntlIds.admin_report : reportKindIntlIds.previous_report;
    default:
      return reportKindIntlIds.previous_report;
  }
}

/**
 * Returns a function that opens the screen that explains a report's error codes. Returns undefined in navigation stacks
 * without that screen. Reports can't be pressed there.
 */
function useOpenErrorCodesScreen() {
  const navigation = useNavigation();
  const uuid = useSelector(selectReportedVehicle)?.uuid;
  if (!uuid || !navigation.getState()?.routeNames.includes('IotReportErrorsScreen')) return undefined;
  return (comment: string) =>
    navigation.navigate('IotReportErrorsScreen', {uuid, codes: extractIotReportErrorCodes(comment)});
}

export function VehicleIssuePreviousReports({reports}: {reports: readonly PreviousReport[]}) {
  const {formatMessage} = useIntl();
  const openErrorCodes = useOpenErrorCodesScreen();
  const details = reports.map((report, index) => {
    const {reporter, type, created, label, comments} = report;
    const comment = comments?.join('\n');
    return {
      key: `${reporter}-${type}-${created}-${index}`,
      reportType: formatMessage({id: getReportKindIntlId(report)}),
      title: label,
      timestamp: created,
      comment,
      onPress:
        type === 'system_too_many_errors' && comment && openErrorCodes ? () => openErrorCodes(comment) : undefined,
    };
  });
  return <VehicleIssueReportsDetailsSection details={details} />;
}
