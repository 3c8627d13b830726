import {appConfig} from '../../../app/config/appConfig';
import {useErrorDialog} from '../../../components/dialogs/useErrorDialog';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toReportItem';
import type {ScanQRCode} from './useQRScannerOverlay';

const texts = $tk.views.RepairCardScreen.failureDialog;

/** Scans a part of the list of which one more piece may be counted, or tells why there is none. */
export function useScannedSparePart(scanQRCode: ScanQRCode, getSpareParts: () => readonly CountedSparePart[]) {
  const {showErrorDialog} = useErrorDialog();
  const buttonIntl = $tk.actions.dismiss;
  return async (): Promise<CountedSparePart | undefined> => {
    const code = await scanQRCode();
    if (!code) return undefined;
    const part = getSpareParts().find(({id}) => id === code);
    if (!part) {
      const messageIntlId = texts.notFoundSparePart.message;
      showErrorDialog(null, {titleIntlId: $tk.global.errorTitle, messageIntlId, buttonIntl});
    } else if (part.count + 1 > (part.max_repair_usage ?? appConfig.defaultSparePartsMaxCount)) {
      const {title: titleIntlId, message: messageIntlId} = texts.maxCountReached;
      showErrorDialog(null, {titleIntlId, messageIntlId, buttonIntl});
    } else {
      return part;
    }
    return undefined;
  };
}
