import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {useRenderInPortal} from '../../../components/dialogs/useRenderInPortal';
import {useSparePartCountsReloadDialog} from '../../../components/dialogs/useSparePartCountsReloadDialog';
import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';
import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {RootState} from '../../../rdx/rootState';
import {createVehicleReload} from '../../../rdx/service/createVehicleReload';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectAreMissingSparePartCountsLoaded,
  selectAreMissingSparePartCountsStale,
  selectIsLogMissingSparePartInProgress,
  selectIsLogMissingSparePartSuccessful,
  selectLogMissingSparePartError,
  selectMissingSparePartCountsError,
  selectMissingSparePartsLoadState,
  selectMissingSparePartsWithMissingCount,
  selectMissingSparePartValidationError,
} from '../../../rdx/service/spareParts/selectors';
import {selectIsToCollectedV2Successful} from '../../../rdx/service/transitions/selectors';
import {selectMissingSparePartReport} from '../../../rdx/service/vehicleAndReports/selectors';
import {SparePartReportOverviewLayout} from './SparePartReportOverviewLayout';
import {useApplyReportedSparePartCounts} from './useApplyReportedSparePartCounts';
import {useQRScannerOverlay} from './useQRScannerOverlay';
import {useRunAfterMoveToService} from './useRunAfterMoveToService';
import {useScanSparePart} from './useScanSparePart';

export function MissingSparePartReportOverview({vehicle: {uuid, model}}: Pick<VehicleAndReportsState, 'vehicle'>) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const spareParts = useSelector(selectMissingSparePartsWithMissingCount);
  const loadState = useSelector(selectMissingSparePartsLoadState);
  const report = useSelector(selectMissingSparePartReport);
  const areCountsLoaded = useSelector(selectAreMissingSparePartCountsLoaded);
  const areCountsStale = useSelector(selectAreMissingSparePartCountsStale);
  const countsError = useSelector(selectMissingSparePartCountsError);
  const isLogging = useSelector(selectIsLogMissingSparePartInProgress);
  const isLogged = useSelector(selectIsLogMissingSparePartSuccessful);
  const logError = useSelector(selectLogMissingSparePartError);
  // The validation request also saves the counts if they are valid. If its response is lost, the counts may have been
  // saved, so they have to be reloaded.
  const validationError = useSelector(selectMissingSparePartValidationError);
  // Ending the repair clears the spare part lists, so they have to be loaded again.
  const isRepairEnded = useSelector(selectIsToCollectedV2Successful);

  useEffect(() => {
    if (isFocused && model) dispatch(sparePartsActions.getMissingSparePartsList.request({vehicle_model: model}));
  }, [isFocused, model, isRepairEnded, dispatch]);
  useEffect(() => {
    if (isLogged) dispatch(sparePartsActions.dismissLogMissingSparePartState());
  }, [isLogged, dispatch]);
  useApplyReportedSparePartCounts({
    report,
    areCountsLoaded,
    areCountsStale,
    setCounts: sparePartsActions.setMissingCount,
  });

  const reload = () => {
    if (uuid) dispatch(createVehicleReload(uuid));
  };
  useStoredErrorDialog(logError, {
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => {
      dispatch(sparePartsActions.dismissLogMissingSparePartError());
      reload();
    },
  });
  useSparePartCountsReloadDialog({
    logError: logError ?? validationError,
    isLoaded: !areCountsStale,
    loadError: countsError,
    reload,
  });

  const {scanQRCode, QRScannerOverlay} = useQRScannerOverlay();
  useRenderInPortal(QRScannerOverlay);
  const scanSparePart = useScanSparePart(
    scanQRCode,
    selectMissingSparePartsLoadState,
    selectMissingSparePartsWithMissingCount,
  );
  const moveToServiceFirst = useRunAfterMoveToService();

  const change = (creator: typeof sparePartsActions.increaseMissingCount, id: string) => {
    const isCountStale = selectAreMissingSparePartCountsStale(store.getState());
    if (uuid) dispatch(creator({id, updateImmediately: true, vehicleUuid: uuid, isCountStale}));
  };
  const increase = (id: string) => change(sparePartsActions.increaseMissingCount, id);
  const decrease = (id: string) => change(sparePartsActions.decreaseMissingCount, id);
  return (
    <SparePartReportOverviewLayout
      isMissing
      intlIds={$tk.views.MissingSpareParts}
      scanLabelIntlId={$tk.iconButtons.scanMissingPart}
      spareParts={spareParts}
      isLogging={isLogging}
      load={loadState}
      onSearchPress={() => navigation.navigate('EditMissingSparePartsScreen')}
      onScanPress={async () => {
        const part = await scanSparePart();
        if (part) moveToServiceFirst(() => increase(part.id));
      }}
      onIncrement={increase}
      onDecrement={decrease}
    />
  );
}
