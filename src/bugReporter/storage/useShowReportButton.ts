import {BugReporterStorageKeys} from './BugReporterStorageKeys';
import {useStoredSwitch} from './useStoredSwitch';

export function useShowReportButton() {
  const [isShowReportButtonChecked, setIsShowReportButtonChecked] = useStoredSwitch(
    BugReporterStorageKeys.IS_SHOW_REPORT_BUTTON_CHECKED,
    true,
  );
  return {isShowReportButtonChecked, setIsShowReportButtonChecked};
}
