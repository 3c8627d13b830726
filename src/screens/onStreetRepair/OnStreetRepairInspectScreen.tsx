import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {useRequestStateEffect} from '../../components/dialogs/useRequestStateEffect';
import {OutOfReach} from '../../components/layers/OutOfReach';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {isSameIssue} from '../../components/vehicleIssues/pickedIssues';
import {VehicleIssueSelect} from '../../components/vehicleIssues/VehicleIssueSelect';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {
  onStreetRepairCancelAsyncAction,
  onStreetRepairClearVehicleUuidAction,
  onStreetRepairCompleteAsyncAction,
  onStreetRepairFailAsyncAction,
  onStreetRepairSetVehicleUuidAction,
  onStreetRepairStartAsyncAction,
} from '../../rdx/collection/onStreetRepair/actions';
import {
  selectOnStreetRepairCompleteInProgress,
  selectOnStreetRepairCompleteState,
  selectOnStreetRepairFailInProgress,
  selectOnStreetRepairFailState,
  selectOnStreetRepairStartInProgress,
  selectOnStreetRepairStartState,
} from '../../rdx/collection/onStreetRepair/selectors';
import {startReportIssuesAction} from '../../rdx/reportIssues/actions';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {Button, Text} from '../../uikit';
import {useMount} from '../../utils/hooks/useMount';
import {OnStreetRepairTypeSelector} from './OnStreetRepairTypeSelector';
import {useOnStreetRepairIssues} from './useOnStreetRepairIssues';
import {TITLE_HEIGHT, useSelectorAnimation} from './useSelectorAnimation';

const texts = $tk.views.OnStreetRepairInspectScreen;
const noIssues: VehicleIssueToReport[] = [];

function useRepair(vehicle_uuid: string) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const goBack = () => navigation.goBack();
  useMount(() => {
    dispatch(onStreetRepairStartAsyncAction.request({vehicle_uuid}));
    // The picker that may open above reports this vehicle by giving up its repair.
    dispatch(onStreetRepairSetVehicleUuidAction(vehicle_uuid));
    return () => {
      dispatch(onStreetRepairStartAsyncAction.cancel());
      dispatch(onStreetRepairFailAsyncAction.cancel());
      dispatch(onStreetRepairCancelAsyncAction.cancel());
      dispatch(onStreetRepairCompleteAsyncAction.cancel());
      dispatch(onStreetRepairClearVehicleUuidAction());
      dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForUuid(vehicle_uuid)}));
    };
  });
  useRequestStateEffect({
    requestState: useSelector(selectOnStreetRepairStartState),
    onErrorDismiss: () => {
      dispatch(onStreetRepairStartAsyncAction.cancel());
      goBack();
    },
  });
  useRequestStateEffect({
    requestState: useSelector(selectOnStreetRepairFailState),
    onSuccess: goBack,
    onErrorDismiss: () => {
      dispatch(onStreetRepairFailAsyncAction.cancel());
      goBack();
    },
  });
  useRequestStateEffect({
    requestState: useSelector(selectOnStreetRepairCompleteState),
    onSuccess: goBack,
    onErrorDismiss: () => dispatch(onStreetRepairCompleteAsyncAction.cancel()),
  });
}

/** What riders have complained about is fixed on the spot, or reported. */
export function OnStreetRepairInspectScreen() {
  const dispatch = useDispatch();
  const {vehicleUuid} = useRoute<RouteProp<AppParamList, 'OnStreetRepairInspectScreen'>>().params;
  const issues = useOnStreetRepairIssues(vehicleUuid) ?? noIssues;
  useRepair(vehicleUuid);
  const isStarting = useSelector(selectOnStreetRepairStartInProgress);
  const isFailing = useSelector(selectOnStreetRepairFailInProgress);
  const isCompleting = useSelector(selectOnStreetRepairCompleteInProgress);
  const [picks, setPicks] = useState<VehicleIssueToReport[]>([]);
  const animation = useSelectorAnimation();
  const canFix = animation.isStarted;

  const toggle = (issue: VehicleIssueToReport) =>
    setPicks(current => {
      const others = current.filter(pick => !isSameIssue(pick, issue));
      return others.length < current.length ? others : [...current, issue];
    });
  // What is sent beside a completion is refused and hides that it went well, or comes first and undoes it.
  const unlessCompleting = (act: () => void) => () => {
    if (!isCompleting) act();
  };
  const complete = unlessCompleting(() => {
    dispatch(
      onStreetRepairCompleteAsyncAction.request({
        vehicle_uuid: vehicleUuid,
        vehicle_resolved_issues: picks.map(({vehicle_issue_subcategory_id: id}) => id),
      }),
    );
  });
  const fail = unlessCompleting(() => {
    if (!isFailing) dispatch(onStreetRepairFailAsyncAction.request({vehicle_uuid: vehicleUuid}));
  });
  const report = unlessCompleting(() => dispatch(startReportIssuesAction({vehicleUuid})));
  return (
    <View style={styles.screen}>
      <AppScreen
        headingIntlId={texts.title}
        headingIntlValues={{vehicleUuid}}
        actionButtonIcon="arrow-left"
        onActionButtonPress={fail}
      >
        <ScrollView scrollEnabled={canFix} onLayout={animation.onAreaLayout} style={styles.screen}>
          <Animated.View style={animation.selectorStyle} onLayout={animation.onSelectorLayout}>
            <Animated.View style={[styles.title, animation.titleStyle]}>
              <Text type="HeadingM" style={styles.titleText} intlId={texts.repairSelector.title} />
            </Animated.View>
            <OnStreetRepairTypeSelector onSelect={canBeFixed => (canBeFixed ? animation.start() : report())} />
          </Animated.View>
          <Animated.View style={[styles.issues, animation.issuesStyle]}>
            <OutOfReach isOutOfReach={!canFix} style={!canFix && styles.hidden}>
              <Text type="HeadingS" style={styles.issuesTitle} intlId={texts.issueSelector.title} />
              <VehicleIssueSelect issues={issues} selected={picks} onIssuePress={toggle} scrollEnabled={false} />
            </OutOfReach>
          </Animated.View>
        </ScrollView>
        {canFix && (
          <Footer>
            <Button
              disabled={picks.length === 0}
              pending={isCompleting}
              intlId={picks.length > 0 ? texts.completeNumber : texts.complete}
              intlValues={{number: picks.length}}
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
