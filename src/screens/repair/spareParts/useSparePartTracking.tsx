import {usePreventRemove} from '@react-navigation/native';
import {type ReactNode, useId, useMemo, useRef, useState} from 'react';
import {useSelector, useStore} from 'react-redux';
import type {Store} from 'redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {useRenderInPortal} from '../../../components/dialogs/useRenderInPortal';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import type {TrackableSparePartParsedData} from '../../../gen/didodoVazaz/records/SparePart';
import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {ScannableCodeType} from '../../../platform/camera/CameraView.types';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import type {RootState} from '../../../rdx/rootState';
import {
  clearTrackableSparePartState,
  logTrackableSparePartUsage,
  parseTrackableSparePartScannedData,
  type SparePartTrackingRequest,
} from '../../../rdx/service/spareParts/actions';
import {
  selectAvailableSpareParts,
  selectTrackableSparePartLogState,
  selectTrackableSparePartParseState,
} from '../../../rdx/service/spareParts/selectors';
import {waitForState} from '../../../rdx/store/waitForState';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {SparePartConfirmationModal} from './SparePartConfirmationModal';
import {useQRScannerOverlay} from './useQRScannerOverlay';

const barcodeTypes: readonly ScannableCodeType[] = ['qr', 'data-matrix'];

interface SparePartTrackingDialog {
  /** Asks the worker to confirm this piece. */
  parsedData?: TrackableSparePartParsedData;
  error?: Error;
  close: (isConfirmed: boolean) => void;
}

/** Waits until a request has finished. Returns its state, or undefined if the request was reset. */
async function waitForRequestOutcome<State extends {networkState: NetworkRequestState}>(
  store: Store<RootState>,
  selectRequest: (state: RootState) => State,
) {
  await waitForState(store, state => selectRequest(state).networkState !== NetworkRequestState.STARTED);
  const request = selectRequest(store.getState());
  return request.networkState === NetworkRequestState.NOT_REQUESTED ? undefined : request;
}

/**
 * Returns a function that checks whether one more piece of a spare part can be counted as used. Some parts are tracked
 * individually: the worker has to scan and confirm the code of each piece, and the server has to save it before the
 * piece is counted.
 */
export function useSparePartTracking(vehicle?: Pick<VehicleAndReportsState['vehicle'], 'uuid'>) {
  const store = useStore<RootState>();
  const latestUuid = useLatestRef(vehicle?.uuid);
  const {scanQRCode, QRScannerOverlay} = useQRScannerOverlay();
  const overlayKey = useId();
  const isRunning = useRef(false);
  const [isOpen, setIsOpen] = useState(false);
  const [dialog, setDialog] = useState<SparePartTrackingDialog>();
  const isParsing = useSelector(selectTrackableSparePartParseState).networkState === NetworkRequestState.STARTED;
  const isLogging = useSelector(selectTrackableSparePartLogState).networkState === NetworkRequestState.STARTED;

  // The portal is updated for each new element, so create one only when its content changes.
  const overlay = useMemo(
    () =>
      isOpen ? (
        <SparePartTrackingOverlay key={`SparePartTracking${overlayKey}`} dialog={dialog}>
          {QRScannerOverlay}
        </SparePartTrackingOverlay>
      ) : null,
    [isOpen, overlayKey, dialog, QRScannerOverlay],
  );
  useRenderInPortal(overlay);
  // Going back cancels the lookup of the scanned code, but not the log: the server may have saved the piece already, so
  // it must be counted.
  usePreventRemove(isParsing || isLogging, () => {
    if (isParsing) store.dispatch(clearTrackableSparePartState());
  });
  useUnmount(() => {
    if (isRunning.current) store.dispatch(clearTrackableSparePartState());
  });

  /** Resolves with true if the worker has confirmed the piece. */
  const showDialog = (content: Omit<SparePartTrackingDialog, 'close'>) =>
    new Promise<boolean>(resolve => {
      const close = (isConfirmed: boolean) => {
        setDialog(undefined);
        resolve(isConfirmed);
      };
      setDialog({...content, close});
    });

  const trackPiece = async (partId: string, body: Omit<SparePartTrackingRequest, 'spare_part_data'>) => {
    const text = await scanQRCode({
      barcodeTypes,
      scannerTextIntlId: $tk.views.SparePartTrackingScreen.scanQrCode,
      // The worker may have just scanned the part's own code, which is then still in front of the camera.
      ignoredCode: partId,
    });
    if (!text) return false;
    const piece = {...body, spare_part_data: text};
    store.dispatch(parseTrackableSparePartScannedData.request(piece));
    const parsed = await waitForRequestOutcome(store, selectTrackableSparePartParseState);
    if (parsed?.error) await showDialog({error: parsed.error});
    if (!parsed?.data || !(await showDialog({parsedData: parsed.data}))) return false;
    store.dispatch(logTrackableSparePartUsage.request(piece));
    const logged = await waitForRequestOutcome(store, selectTrackableSparePartLogState);
    if (logged?.error) await showDialog({error: logged.error});
    return logged?.networkState === NetworkRequestState.SUCCESS;
  };

  return async (partId: string): Promise<boolean> => {
    const part = selectAvailableSpareParts(store.getState()).find(({id}) => id === partId);
    const tracking = part?.trackable_spare_part_params;
    if (!tracking?.must_be_scanned) return true;
    // Ignore further presses while a piece is being scanned. Otherwise, the same piece could be counted twice.
    if (!latestUuid.current || isRunning.current) return false;
    isRunning.current = true;
    setIsOpen(true);
    try {
      return await trackPiece(partId, {vehicle_uuid: latestUuid.current, spare_part_type: tracking.type});
    } finally {
      isRunning.current = false;
      setIsOpen(false);
      store.dispatch(clearTrackableSparePartState());
    }
  };
}

interface SparePartTrackingOverlayProps {
  dialog?: SparePartTrackingDialog;
  /** The scanner, while it's open. */
  children: ReactNode;
}

function SparePartTrackingOverlay({dialog, children}: SparePartTrackingOverlayProps) {
  return (
    <>
      {children ?? (!dialog && <LoadingOverlay />)}
      <SparePartConfirmationModal
        isVisible={!!dialog?.parsedData}
        parsedData={dialog?.parsedData}
        onConfirm={() => dialog?.close(true)}
        onCancel={() => dialog?.close(false)}
      />
      <DismissibleErrorDialog error={dialog?.error} onDismiss={() => dialog?.close(false)} />
    </>
  );
}
