import {BugReporterStorageKeys} from './BugReporterStorageKeys';
import {useStoredBoolean} from './useStoredBoolean';

export function useShowReportButton() {
  const [isShowReportButtonChecked, setIsShowReportButtonChecked] = useStoredBoolean(
    BugReporterStorageKeys.IS_SHOW_REPORT_BUTTON_CHECKED,
    true,
  );
  return {isShowReportButtonChecked, setIsShowReportButtonChecked};
}
