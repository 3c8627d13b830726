import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {ErrorDialog} from '../../components/dialogs/ErrorDialog';
import {useFormattedError} from '../../components/dialogs/useFormattedError';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {RefreshControl} from '../../components/screen/RefreshControl';
import {Section} from '../../components/screen/Section';
import {Separator} from '../../components/screen/Separator';
import {RingErrorDialog} from '../../components/vehicleActions/RingTopOverlay';
import {useShowVehicleIssueReportsDetails} from '../../components/vehicleIssues/useShowVehicleIssueReportsDetails';
import {useVehicleIssueCategories} from '../../components/vehicleIssues/useVehicleIssueCategories';
import {sparePartsActions} from '../../rdx/service/spareParts/actions';
import {beingServicedAsyncActions, sendToWaitingForServiceAsyncAction} from '../../rdx/service/transitions/actions';
import {selectIsRepairCardLoading, selectIsToCollectedV2Successful} from '../../rdx/service/transitions/selectors';
import {resetVehicleTriageStateAction} from '../../rdx/service/triage/actions';
import {selectIsVehicleTriageEnabled} from '../../rdx/service/triage/selectors';
import {
  selectIsAnySparePartMissing,
  selectIsMissingSparePartsAvailable,
  selectIsReportIssuesAvailable,
  selectIsUsedSparePartsAvailable,
  selectIsVehicleBeingServiced,
  selectIsVehicleInspectedForService,
  selectReportedVehicle,
  selectUpToDateVehicle,
  selectVehicleIssueReports,
} from '../../rdx/service/vehicleAndReports/selectors';
import {selectIsVehicleTakePhotoStarted} from '../../rdx/vehicle/equipment/selectors';
import {Colors} from '../../uikit';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {RepairActionButtons} from './actions/RepairActionButtons';
import {RepairCardTitle} from './card/RepairCardTitle';
import {RepairMaintenanceTopOffenderLabel} from './card/RepairMaintenanceTopOffenderLabel';
import {RepairSuccessDialogs} from './card/RepairSuccessDialogs';
import {RepairTopOverlays} from './card/RepairTopOverlays';
import {RepairVehicleDetails} from './card/RepairVehicleDetails';
import {RepairVehicleFeatureSection} from './card/RepairVehicleFeatureSection';
import {RepairVehicleIotStatusSection} from './card/RepairVehicleIotStatusSection';
import {RepairVehicleIssues} from './card/RepairVehicleIssues';
import {useCombinedError} from './card/useCombinedError';
import {useOpenEndRepairSummary} from './card/useOpenEndRepairSummary';
import {usePauseOrEndRepairErrorDialog} from './card/usePauseOrEndRepairErrorDialog';
import {useRepairCardRefresh} from './card/useRepairCardRefresh';
import {useStaleVehicleRecordGuard} from './card/useStaleVehicleRecordGuard';
import {useMarkVehicleIsFine} from './issues/useMarkVehicleIsFine';
import {useRemoveReport} from './issues/useRemoveReport';
import {useResolveReport} from './issues/useResolveReport';
import {MissingSparePartReportOverview} from './spareParts/MissingSparePartReportOverview';
import {RepairCardNotificationsConsumer} from './spareParts/RepairCardNotificationsConsumer';
import {SparePartsLoadErrorDialog} from './spareParts/SparePartsLoadErrorDialog';
import {UsedSparePartReportOverview} from './spareParts/UsedSparePartReportOverview';
import {RepairVehicleTriageErrorDialog} from './triage/RepairVehicleTriageErrorDialog';
import {RepairVehicleTriageLabel} from './triage/RepairVehicleTriageLabel';
import {useVehicleTriageBottomModal} from './triage/useVehicleTriageBottomModal';
import {RepairSecondaryActionButtons} from './vehicleActions/RepairSecondaryActionButtons';
import {RepairSecondaryActionsMenu} from './vehicleActions/RepairSecondaryActionsMenu';

function RepairCardErrorDialog({loadRecord}: {loadRecord: () => void}) {
  const [error, dismiss] = useCombinedError();
  const {formatError} = useFormattedError();
  const isUpToDate = Boolean(useSelector(selectUpToDateVehicle));
  return (
    <ErrorDialog
      isVisible={!!error}
      errorTitleIntl={$tk.views.RepairCardScreen.errorTitle}
      errorMessageIntl={formatError(error)}
      primaryButtonIntl={isUpToDate ? undefined : $tk.actions.tryAgain}
      onPrimaryButtonPress={() => {
        dismiss();
        loadRecord();
      }}
      buttonIntl={$tk.actions.dismiss}
      onDialogButtonPress={dismiss}
    />
  );
}

/** Main screen for repairing a vehicle. Shows its details, issues and spare parts, and buttons for the next steps. */
export function RepairCardScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const vehicle = useSelector(selectReportedVehicle);
  const vehicleUuid = vehicle?.uuid;
  const isCardLoading = useSelector(selectIsRepairCardLoading);
  const isTakingPhoto = useSelector(selectIsVehicleTakePhotoStarted);
  const isInspected = useSelector(selectIsVehicleInspectedForService);
  const isTriageEnabled = useSelector(selectIsVehicleTriageEnabled);
  const isBeingServiced = useSelector(selectIsVehicleBeingServiced);
  const hasIssuesSection = useSelector(selectIsReportIssuesAvailable);
  const issues = useSelector(selectVehicleIssueReports);
  const [isActionBusy, setIsActionBusy] = useState(false);
  const scrollView = useRef<ScrollView>(null);
  const issuesTop = useRef(0);
  const missingSparePartsTop = useRef(0);
  const hasUsedSparePartsSection = useSelector(selectIsUsedSparePartsAvailable);
  const hasMissingSparePartsSection = useSelector(selectIsMissingSparePartsAvailable);
  const hasMissingSpareParts = useSelector(selectIsAnySparePartMissing);

  const {refresh, refreshControl} = useRepairCardRefresh();
  usePauseOrEndRepairErrorDialog(refresh);
  const {loadRecord, ifUpToDate} = useStaleVehicleRecordGuard();
  const catalogue = useVehicleIssueCategories({vehicleUuid});
  const triage = useVehicleTriageBottomModal();
  const reporters = useShowVehicleIssueReportsDetails();
  const resolve = useResolveReport({vehicleUuid, catalogue});
  const remove = useRemoveReport({vehicleUuid});
  const markFine = useMarkVehicleIsFine({
    refresh,
    vehicleUuid,
    vehicleIssues: [...issues.vehicle_issues_to_inspect, ...issues.vehicle_issues_to_resolve],
  });
  const markVehicleIsFine = ifUpToDate(markFine.action);
  const scrollTo = (y: number) => scrollView.current?.scrollTo({y, animated: true});
  const endRepair = useOpenEndRepairSummary({
    onMissingSpareParts: () => scrollTo(missingSparePartsTop.current),
    onUnresolvedIssues: () => scrollTo(issuesTop.current),
  });

  const isRepairEnded = useSelector(selectIsToCollectedV2Successful);
  // Clear the spare part lists in a layout effect, because it runs before the effects that load them again.
  useLayoutEffect(() => {
    if (!isRepairEnded) return;
    dispatch(sparePartsActions.clearState());
    scrollView.current?.scrollTo({y: 0, animated: false});
  }, [isRepairEnded, dispatch]);
  useUnmount(() => {
    dispatch(sparePartsActions.clearState());
    dispatch(resetVehicleTriageStateAction());
  });

  const openInspection = ifUpToDate(() => navigation.navigate('RepairVehicleInspectionReportScreen'));
  /**
   * Moves the vehicle to its next state if its issues have been inspected or if triage is enabled. Otherwise, opens the
   * inspection form, which sends the vehicle to service when it's submitted.
   */
  const moveOrInspect = (move: typeof beingServicedAsyncActions | typeof sendToWaitingForServiceAsyncAction) =>
    ifUpToDate(() => {
      if (!vehicleUuid) return;
      if (isInspected || isTriageEnabled) dispatch(move.request({vehicleUuid}));
      else openInspection();
    });

  return (
    <AppScreen
      navigation={navigation}
      heading={<RepairCardTitle vehicle={vehicle} hasMissingSpareParts={hasMissingSpareParts} />}
      overlay={<RepairTopOverlays />}
    >
      <View style={styles.content} testID={$tid.screens.RepairCardScreen.view}>
        <ScrollView
          ref={scrollView}
          refreshControl={<RefreshControl {...refreshControl} />}
          style={styles.scrollView}
          testID={$tid.screens.RepairCardScreen.scrollView}
        >
          <Section isFirst>
            <RepairMaintenanceTopOffenderLabel />
            <RepairVehicleTriageLabel />
            <RepairSecondaryActionButtons setLoading={setIsActionBusy} onVehicleIsFinePress={markVehicleIsFine} />
            <Separator noPadding style={styles.separator} />
            <RepairVehicleDetails />
          </Section>
          <RepairVehicleFeatureSection />
          <View onLayout={({nativeEvent}) => (issuesTop.current = nativeEvent.layout.y)}>
            <RepairVehicleIotStatusSection vehicleUuid={vehicleUuid} />
            {hasIssuesSection && (
              <Section>
                <RepairVehicleIssues
                  onAddPress={vehicleUuid ? openInspection : undefined}
                  onResolvePress={isBeingServiced ? ifUpToDate(resolve.action) : undefined}
                  onRemovePress={isBeingServiced ? ifUpToDate(remove.action) : undefined}
                  onInfoPress={reporters.action}
                />
              </Section>
            )}
          </View>
          {vehicle && hasUsedSparePartsSection && (
            <Section>
              <UsedSparePartReportOverview vehicle={vehicle} />
            </Section>
          )}
          {vehicle && hasMissingSparePartsSection && (
            <View onLayout={({nativeEvent}) => (missingSparePartsTop.current = nativeEvent.layout.y)}>
              <Section isLast>
                <MissingSparePartReportOverview vehicle={vehicle} />
              </Section>
            </View>
          )}
        </ScrollView>
        <RepairActionButtons
          vehicle={vehicle}
          onSendToService={moveOrInspect(sendToWaitingForServiceAsyncAction)}
          onStartRepair={moveOrInspect(beingServicedAsyncActions)}
          onPauseRepair={ifUpToDate(() => navigation.navigate('PauseRepairSummaryScreen'))}
          onEndRepair={ifUpToDate(endRepair)}
          onVehicleIsFine={markVehicleIsFine}
          onAssignTriageComplexity={triage.show}
        />
        {(isCardLoading || catalogue.isLoading || isActionBusy || isTakingPhoto) && <LoadingOverlay />}
      </View>
      <RepairSecondaryActionsMenu />
      <RepairSuccessDialogs refresh={refresh} />
      <RepairCardErrorDialog loadRecord={loadRecord} />
      <RepairVehicleTriageErrorDialog refresh={refresh} />
      <RepairCardNotificationsConsumer />
      <SparePartsLoadErrorDialog />
      {resolve.dialog}
      {reporters.dialog}
      {markFine.dialog}
      {triage.modal}
      {/* Must come after the modals to appear in front of them, because ringing can fail while one is open. */}
      <RingErrorDialog />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  separator: {marginTop: 12, marginBottom: 24},
  scrollView: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
});
