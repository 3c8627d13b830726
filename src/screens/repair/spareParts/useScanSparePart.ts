import {useStore} from 'react-redux';

import {appConfig} from '../../../app/config/appConfig';
import {useErrorDialog} from '../../../components/dialogs/useErrorDialog';
import type {RootState} from '../../../rdx/rootState';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import type {SparePartsLoadState} from '../../../rdx/service/spareParts/selectors';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';
import {waitForState} from '../../../rdx/store/waitForState';
import type {ScanQRCodeFunction} from './useQRScannerOverlay';

const intlIds = $tk.views.RepairCardScreen.failureDialog;

/**
 * Returns a function that scans a spare part. It resolves with the part if one more can be counted. Otherwise, it shows
 * an error.
 */
export function useScanSparePart(
  scanQRCode: ScanQRCodeFunction,
  selectLoad: (state: RootState) => SparePartsLoadState,
  selectSpareParts: (state: RootState) => readonly CountedSparePart[],
) {
  const store = useStore<RootState>();
  const {showErrorDialog} = useErrorDialog();
  const buttonIntl = $tk.actions.dismiss;
  return async (): Promise<CountedSparePart | undefined> => {
    const code = await scanQRCode();
    if (!code) return undefined;
    if (!selectLoad(store.getState()).isLoaded) {
      store.dispatch(sparePartsActions.reload());
      // Keep waiting while an error is shown, because the worker can retry from its dialog.
      await waitForState(store, state => {
        const {isLoaded, isLoading, error} = selectLoad(state);
        return isLoaded || !(isLoading || error);
      });
      if (!selectLoad(store.getState()).isLoaded) return undefined;
    }
    const part = selectSpareParts(store.getState()).find(({id}) => id === code);
    if (!part) {
      const messageIntlId = intlIds.notFoundSparePart.message;
      showErrorDialog(null, {titleIntlId: $tk.global.errorTitle, messageIntlId, buttonIntl});
    } else if (part.count + 1 > (part.max_repair_usage ?? appConfig.defaultSparePartsMaxCount)) {
      const {title: titleIntlId, message: messageIntlId} = intlIds.maxCountReached;
      showErrorDialog(null, {titleIntlId, messageIntlId, buttonIntl});
    } else {
      return part;
    }
    return undefined;
  };
}
