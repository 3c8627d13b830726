import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {useRenderInPortal} from '../../../components/dialogs/useRenderInPortal';
import {useSparePartCountsReloadDialog} from '../../../components/dialogs/useSparePartCountsReloadDialog';
import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';
import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {RootState} from '../../../rdx/rootState';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectAreUsedSparePartCountsLoaded,
  selectAreUsedSparePartCountsStale,
  selectIsLogAvailableSparePartInProgress,
  selectIsLogAvailableSparePartSuccessful,
  selectLogAvailableSparePartError,
  selectOpenUsedSparePartsReportError,
  selectOpenUsedSparePartsReportList,
  selectSparePartsWithUsage,
  selectUsedSparePartsLoadState,
} from '../../../rdx/service/spareParts/selectors';
import {SparePartReportOverviewLayout} from './SparePartReportOverviewLayout';
import {useApplyReportedSparePartCounts} from './useApplyReportedSparePartCounts';
import {useQRScannerOverlay} from './useQRScannerOverlay';
import {useScanSparePart} from './useScanSparePart';
import {useSparePartTracking} from './useSparePartTracking';

/** Loads the counts when the card is focused and after each saved change. Returns a function that reloads them. */
function useLoadUsedSparePartCounts(uuid?: string | null) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isLogged = useSelector(selectIsLogAvailableSparePartSuccessful);
  const report = useSelector(selectOpenUsedSparePartsReportList);
  const areCountsLoaded = useSelector(selectAreUsedSparePartCountsLoaded);
  const areCountsStale = useSelector(selectAreUsedSparePartCountsStale);
  const load = useCallback(
    ({isAfterLog = false} = {}) => {
      if (uuid) dispatch(sparePartsActions.loadOpenUsedReportList.request({vehicle_uuid: uuid, isAfterLog}));
    },
    [dispatch, uuid],
  );
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, load]);
  useEffect(() => {
    if (!isLogged) return;
    dispatch(sparePartsActions.dismissLogAvailableSparePartState());
    load({isAfterLog: true});
  }, [isLogged, dispatch, load]);

  useApplyReportedSparePartCounts({
    report,
    areCountsLoaded,
    areCountsStale,
    setCounts: sparePartsActions.setUsageCount,
  });
  return load;
}

export function UsedSparePartReportOverview({vehicle: {uuid, model}}: Pick<VehicleAndReportsState, 'vehicle'>) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const spareParts = useSelector(selectSparePartsWithUsage);
  const loadState = useSelector(selectUsedSparePartsLoadState);
  const areCountsStale = useSelector(selectAreUsedSparePartCountsStale);
  const countsError = useSelector(selectOpenUsedSparePartsReportError);
  const isLogging = useSelector(selectIsLogAvailableSparePartInProgress);
  const logError = useSelector(selectLogAvailableSparePartError);

  useEffect(() => {
    if (isFocused && model) dispatch(sparePartsActions.loadAvailableSpareParts.request({vehicle_model: model}));
  }, [isFocused, model, dispatch]);
  const loadReport = useLoadUsedSparePartCounts(uuid);

  useStoredErrorDialog(logError, {
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => {
      dispatch(sparePartsActions.dismissLogAvailableSparePartError());
      loadReport();
    },
  });
  useSparePartCountsReloadDialog({
    logError,
    isLoaded: !areCountsStale,
    loadError: countsError,
    reload: loadReport,
  });

  const {scanQRCode, QRScannerOverlay} = useQRScannerOverlay();
  useRenderInPortal(QRScannerOverlay);
  const scanSparePart = useScanSparePart(scanQRCode, selectUsedSparePartsLoadState, selectSparePartsWithUsage);
  const confirmPiece = useSparePartTracking({uuid});

  const makeChange = (id: string) => ({
    id,
    updateImmediately: true,
    vehicleUuid: uuid ?? undefined,
    isCountStale: selectAreUsedSparePartCountsStale(store.getState()),
  });
  const increase = async (id: string) => {
    if (uuid && (await confirmPiece(id))) dispatch(sparePartsActions.increaseUsage(makeChange(id)));
  };
  return (
    <SparePartReportOverviewLayout
      intlIds={$tk.views.UsedSpareParts}
      scanLabelIntlId={$tk.iconButtons.scanUsedPart}
      spareParts={spareParts}
      isLogging={isLogging}
      load={loadState}
      onSearchPress={() => navigation.navigate('EditUsedSparePartsScreen')}
      onScanPress={async () => {
        const part = await scanSparePart();
        if (part) await increase(part.id);
      }}
      onIncrement={increase}
      onDecrement={id => dispatch(sparePartsActions.decreaseUsage(makeChange(id)))}
    />
  );
}
