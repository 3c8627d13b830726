import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {useStoredErrorDialog} from '../../components/dialogs/useStoredErrorDialog';
import {InertView} from '../../components/layers/InertView';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {toggleIssue} from '../../components/vehicleIssues/selectedIssues';
import {VehicleIssueSelect} from '../../components/vehicleIssues/VehicleIssueSelect';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {isWrongStateError} from '../../rdx/api/ErrorResponse';
import {
  onStreetRepairCancelAsyncAction,
  onStreetRepairClearVehicleUuidAction,
  onStreetRepairCompleteAsyncAction,
  onStreetRepairFailAsyncAction,
  onStreetRepairIssueGetListAsyncAction,
  onStreetRepairSetVehicleUuidAction,
  onStreetRepairStartAsyncAction,
} from '../../rdx/collection/onStreetRepair/actions';
import {
  selectOnStreetRepairCompleteInProgress,
  selectOnStreetRepairCompleteState,
  selectOnStreetRepairFailInProgress,
  selectOnStreetRepairFailState,
  selectOnStreetRepairIssuesState,
  selectOnStreetRepairStartInProgress,
  selectOnStreetRepairStartState,
} from '../../rdx/collection/onStreetRepair/selectors';
import {NetworkRequestState} from '../../rdx/helpers/requestState';
import {startReportIssuesAction} from '../../rdx/reportIssues/actions';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {Button, Text} from '../../uikit';
import {useMount} from '../../utils/hooks/useMount';
import {OnStreetRepairTypeSelector} from './OnStreetRepairTypeSelector';
import {useOnStreetRepairIssues} from './useOnStreetRepairIssues';
import {TITLE_HEIGHT, useSelectorAnimation} from './useSelectorAnimation';

const intlIds = $tk.views.OnStreetRepairInspectScreen;
const noIssues: VehicleIssueToReport[] = [];

function useOnStreetRepairSession(vehicle_uuid: string) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  useMount(() => {
    dispatch(onStreetRepairStartAsyncAction.request({vehicle_uuid}));
    // Store the vehicle's UUID. If the worker then reports issues for this vehicle, the app cancels the repair.
    dispatch(onStreetRepairSetVehicleUuidAction(vehicle_uuid));
    return () => {
      dispatch(onStreetRepairStartAsyncAction.cancel());
      dispatch(onStreetRepairFailAsyncAction.cancel());
      dispatch(onStreetRepairCancelAsyncAction.cancel());
      dispatch(onStreetRepairCompleteAsyncAction.cancel());
      dispatch(onStreetRepairClearVehicleUuidAction());
      dispatch(
        getVehicleDetailsAsyncAction.request({
          vehicleHandle: makeVehicleHandleForUuid(vehicle_uuid),
          inBackground: true,
        }),
      );
    };
  });

  const {requestState: failState, requestError: failError} = useSelector(selectOnStreetRepairFailState);
  const {requestState: completeState, requestError: completeError} = useSelector(selectOnStreetRepairCompleteState);
  const {requestError: startError} = useSelector(selectOnStreetRepairStartState);
  const {requestError: issuesError} = useSelector(selectOnStreetRepairIssuesState);
  const isOver = failState === NetworkRequestState.SUCCESS || completeState === NetworkRequestState.SUCCESS;
  useEffect(() => {
    if (isOver) navigation.goBack();
  }, [isOver, navigation]);

  const hasReloadedIssues = useRef(false);
  const reloadIssuesOnce = () => {
    // A second reload could trap the worker on this screen: without a connection, the dialog would keep coming back.
    if (hasReloadedIssues.current) {
      dispatch(onStreetRepairIssueGetListAsyncAction.cancel());
    } else {
      hasReloadedIssues.current = true;
      dispatch(onStreetRepairIssueGetListAsyncAction.request({vehicle_uuid}));
    }
  };

  // Several requests can fail at once with the same message, so show only one error. Errors that end the repair take
  // priority over errors that allow a retry.
  const endingError = startError ?? failError ?? (isWrongStateError(completeError) ? completeError : undefined);
  useStoredErrorDialog(endingError ?? completeError ?? issuesError, {
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => {
      if (endingError) navigation.goBack();
      else if (completeError) dispatch(onStreetRepairCompleteAsyncAction.cancel());
      else reloadIssuesOnce();
    },
  });
}

/** Lists the issues that riders have reported. The worker either fixes them on the street or files a report. */
export function OnStreetRepairInspectScreen() {
  const dispatch = useDispatch();
  const {vehicleUuid} = useRoute<RouteProp<AppParamList, 'OnStreetRepairInspectScreen'>>().params;
  const issues = useOnStreetRepairIssues(vehicleUuid);
  useOnStreetRepairSession(vehicleUuid);
  const navigation = useNavigation();
  const isStarting = useSelector(selectOnStreetRepairStartInProgress);
  const hasStarted = useSelector(selectOnStreetRepairStartState).requestState === NetworkRequestState.SUCCESS;
  const isFailing = useSelector(selectOnStreetRepairFailInProgress);
  const isCompleting = useSelector(selectOnStreetRepairCompleteInProgress);
  const [selectedIssues, setSelectedIssues] = useState<VehicleIssueToReport[]>([]);
  const animation = useSelectorAnimation();
  const canFix = animation.isStarted;

  // While the repair is being completed, all of these handlers ignore presses. A second request would either undo the
  // repair, or be rejected and show an error although the repair was completed.
  const complete = () => {
    if (isCompleting) return;
    dispatch(
      onStreetRepairCompleteAsyncAction.request({
        vehicle_uuid: vehicleUuid,
        vehicle_resolved_issues: selectedIssues.map(({vehicle_issue_subcategory_id: id}) => id ?? null),
      }),
    );
  };
  const fail = () => {
    if (isCompleting) return;
    // Don't mark the repair as failed if the worker couldn't see the issues.
    if (!hasStarted || !issues) navigation.goBack();
    else if (!isFailing) dispatch(onStreetRepairFailAsyncAction.request({vehicle_uuid: vehicleUuid}));
  };
  const report = () => {
    if (!isCompleting) dispatch(startReportIssuesAction({vehicleUuid}));
  };

  return (
    <View style={styles.screen}>
      <AppScreen
        headingIntlId={intlIds.title}
        headingIntlValues={{vehicleUuid}}
        actionButtonIcon="arrow-left"
        onActionButtonPress={fail}
      >
        <ScrollView scrollEnabled={canFix} onLayout={animation.onAreaLayout} style={styles.screen}>
          <Animated.View style={animation.selectorStyle} onLayout={animation.onSelectorLayout}>
            <Animated.View style={[styles.title, animation.titleStyle]}>
              <Text type="HeadingM" style={styles.titleText} intlId={intlIds.repairSelector.title} />
            </Animated.View>
            <OnStreetRepairTypeSelector onSelect={canBeFixed => (canBeFixed ? animation.start() : report())} />
          </Animated.View>
          <Animated.View style={[styles.issues, animation.issuesStyle]}>
            <InertView isInert={!canFix} style={!canFix && styles.hidden}>
              <Text type="HeadingS" style={styles.issuesTitle} intlId={intlIds.issueSelector.title} />
              <VehicleIssueSelect
                issues={issues ?? noIssues}
                selected={selectedIssues}
                onIssuePress={issue => setSelectedIssues(toggleIssue(selectedIssues, issue))}
                disabled={isCompleting}
                scrollEnabled={false}
              />
            </InertView>
          </Animated.View>
        </ScrollView>
        {canFix && (
          <Footer>
            <Button
              disabled={selectedIssues.length === 0}
              pending={isCompleting}
              intlId={selectedIssues.length > 0 ? intlIds.completeNumber : intlIds.complete}
              intlValues={{number: selectedIssues.length}}
              onPress={complete}
            />
          </Footer>
        )}
      </AppScreen>
      {(isStarting || isFailing) && <LoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  title: {height: TITLE_HEIGHT, alignItems: 'center'},
  titleText: {textAlign: 'center'},
  issues: {paddingTop: 24},
  hidden: {pointerEvents: 'none'},
  issuesTitle: {paddingHorizontal: 18},
});
