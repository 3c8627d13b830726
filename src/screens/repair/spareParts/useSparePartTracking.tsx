import {usePreventRemove} from '@react-navigation/native';
import {useCallback, useId, useMemo, useRef, useState} from 'react';
import {useSelector, useStore} from 'react-redux';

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

interface SparePartTrackingDialogState {
  parsedData?: TrackableSparePartParsedData;
  error?: Error;
  answer: (isConfirmed: boolean) => void;
}

/**
 * Returns a function that waits for a request to finish and resolves with its state, or with undefined if the request
 * was reset.
 */
function useWaitForRequestOutcome() {
  const store = useStore<RootState>();
  return useCallback(
    async <State extends {networkState: NetworkRequestState}>(select: (state: RootState) => State) => {
      await waitForState(store, state => select(state).networkState !== NetworkRequestState.STARTED);
      const request = select(store.getState());
      return request.networkState === NetworkRequestState.NOT_REQUESTED ? undefined : request;
    },
    [store],
  );
}

/**
 * Returns a function that checks whether one more piece of a spare part can be counted as used. Some parts are tracked
 * individually: the worker has to scan and confirm the code of each piece, and the server has to save it before the
 * piece is counted.
 */
export function useSparePartTracking(vehicle?: Pick<VehicleAndReportsState['vehicle'], 'uuid'>) {
  const store = useStore<RootState>();
  const latestUuid = useLatestRef(vehicle?.uuid);
  const waitForOutcome = useWaitForRequestOutcome();
  const {scanQRCode, QRScannerOverlay} = useQRScannerOverlay();
  const id = useId();
  const isRunning = useRef(false);
  const [isOpen, setIsOpen] = useState(false);
  const [question, setQuestion] = useState<SparePartTrackingDialogState>();

  const ask = useCallback(
    (about: Omit<SparePartTrackingDialogState, 'answer'>) =>
      new Promise<boolean>(resolve => {
        setQuestion({
          ...about,
          answer: isConfirmed => {
            setQuestion(undefined);
            resolve(isConfirmed);
          },
        });
      }),
    [],
  );

  useRenderInPortal(
    useMemo(
      () =>
        isOpen ? (
          <SparePartTrackingOverlay key={`SparePartTracking${id}`} question={question}>
            {QRScannerOverlay}
          </SparePartTrackingOverlay>
        ) : null,
      [isOpen, id, question, QRScannerOverlay],
    ),
  );
  const isParsing = useSelector(selectTrackableSparePartParseState).networkState === NetworkRequestState.STARTED;
  const isLogging = useSelector(selectTrackableSparePartLogState).networkState === NetworkRequestState.STARTED;
  // Going back cancels the lookup of the scanned code, but not the log: the server may have saved the piece already, so
  // it must be counted.
  usePreventRemove(isParsing || isLogging, () => {
    if (isParsing) store.dispatch(clearTrackableSparePartState());
  });
  useUnmount(() => {
    if (isRunning.current) store.dispatch(clearTrackableSparePartState());
  });

  const track = useCallback(
    async (partId: string, body: Omit<SparePartTrackingRequest, 'spare_part_data'>): Promise<boolean> => {
      const text = await scanQRCode({
        barcodeTypes,
        scannerTextIntlId: $tk.views.SparePartTrackingScreen.scanQrCode,
        // The worker may have just scanned the part's own code, which is then still in front of the camera.
        ignoredCode: partId,
      });
      if (!text) return false;
      const piece = {...body, spare_part_data: text};
      store.dispatch(parseTrackableSparePartScannedData.request(piece));
      const parsed = await waitForOutcome(selectTrackableSparePartParseState);
      if (parsed?.error) await ask({error: parsed.error});
      if (!parsed?.data || !(await ask({parsedData: parsed.data}))) return false;
      store.dispatch(logTrackableSparePartUsage.request(piece));
      const logged = await waitForOutcome(selectTrackableSparePartLogState);
      if (logged?.error) await ask({error: logged.error});
      return logged?.networkState === NetworkRequestState.SUCCESS;
    },
    [ask, scanQRCode, store, waitForOutcome],
  );

  return useCallback(
    async (partId: string): Promise<boolean> => {
      const part = selectAvailableSpareParts(store.getState()).find(one => one.id === partId);
      const tracking = part?.trackable_spare_part_params;
      if (!tracking?.must_be_scanned) return true;
      // Ignore further presses while a piece is being scanned. Otherwise, the same piece could be counted twice.
      if (!latestUuid.current || isRunning.current) return false;
      isRunning.current = true;
      setIsOpen(true);
      try {
        return await track(partId, {vehicle_uuid: latestUuid.current, spare_part_type: tracking.type});
      } finally {
        isRunning.current = false;
        setIsOpen(false);
        store.dispatch(clearTrackableSparePartState());
      }
    },
    [latestUuid, store, track],
  );
}

function SparePartTrackingOverlay({
  question,
  children,
}: {
  question?: SparePartTrackingDialogState;
  children: React.ReactNode;
}) {
  return (
    <>
      {children ?? (!question && <LoadingOverlay />)}
      <SparePartConfirmationModal
        isVisible={!!question?.parsedData}
        parsedData={question?.parsedData}
        onConfirm={() => question?.answer(true)}
        onCancel={() => question?.answer(false)}
      />
      <DismissibleErrorDialog error={question?.error} onDismiss={() => question?.answer(false)} />
    </>
  );
}
