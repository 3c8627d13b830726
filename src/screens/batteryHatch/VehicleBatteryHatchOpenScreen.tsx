import {type RouteProp, StackActions, useFocusEffect, useNavigation, useRoute} from '@react-navigation/native';
import {useCallback, useMemo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {NavigationButton} from '../../components/buttons/NavigationButton';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {useIgnoreBackPress} from '../../components/screen/useIgnoreBackPress';
import {ActionButtonsGrid} from '../../components/vehicle/ActionButtonsGrid';
import {ButtonRing, ButtonRingMode} from '../../components/vehicle/ButtonRing';
import {RingErrorDialog} from '../../components/vehicleActions/RingTopOverlay';
import {isHatchScreenOpen} from '../../rdx/collection/swapBattery/isHatchScreenOpen';
import {
  selectIsBlockedByOpenCompartment,
  selectIsLastOpenCompartmentAssumedOpen,
  selectLastOpenCompartment,
} from '../../rdx/collection/swapBattery/selectors';
import {openNavigationAppAction} from '../../rdx/externalMapsApp/actions';
import {selectPositionDataValueBySensorData} from '../../rdx/position/selectors';
import {startReportIssuesAction} from '../../rdx/reportIssues/actions';
import type {RootState} from '../../rdx/rootState';
import {selectVehicleDetailsByUuid} from '../../rdx/vehicle/details/selectors';
import {startRingVehicleAction, stopRingVehicleAction} from '../../rdx/vehicle/ring/actions';
import {selectIsVehicleRinging} from '../../rdx/vehicle/ring/selectors';
import {Text} from '../../uikit';
import {BatteryHatchClosedIllustration, BatteryHatchOpenIllustration} from './BatteryHatchIllustration';
import {TimedReportIssueButton} from './ReportIssueButton';

const SCREEN_CLOSE_DELAY_MS = 1000;
const DEFAULT_REPORT_BUTTON_DELAY_S = 60;

const intlIds = $tk.views.VehicleInspectionBatteryHatchOpenScreen;
const hatchIntlIds = {
  open: intlIds.header_hatch_open,
  message: intlIds.message,
  description: intlIds.reportIssueDescription,
  closed: intlIds.header_hatch_closed,
};
/** Used for vehicles where the worker has to lock the battery instead of closing a hatch. */
const batteryLockIntlIds: typeof hatchIntlIds = {
  open: intlIds.battery_lock.header_unlocked,
  message: intlIds.battery_lock.message_unlocked,
  description: intlIds.battery_lock.reportIssueDescription,
  closed: intlIds.battery_lock.header_locked,
};

function FindVehicleButtons({vehicleUuid}: {vehicleUuid: string}) {
  const dispatch = useDispatch();
  const details = useSelector((state: RootState) => selectVehicleDetailsByUuid(state, vehicleUuid));
  const position = useSelector(selectPositionDataValueBySensorData);
  const isRinging = useSelector(selectIsVehicleRinging);
  return (
    <View style={styles.buttons}>
      <ActionButtonsGrid>
        <ButtonRing
          buttonRingMode={isRinging ? ButtonRingMode.silence : ButtonRingMode.ring}
          onRingPress={() => details && dispatch(startRingVehicleAction({vehicle_id: details.vehicle_id}))}
          onSilencePress={() => dispatch(stopRingVehicleAction())}
        />
        {position && details && Boolean(details.lat && details.lng) && (
          <NavigationButton
            type="compact"
            iconName="nearme"
            userPosition={position}
            endPosition={details}
            onPress={() => dispatch(openNavigationAppAction({target: details, withDirection: true}))}
          />
        )}
      </ActionButtonsGrid>
    </View>
  );
}

/**
 * Keeps the worker here until the battery compartment is closed or the worker reports the vehicle. After that, the
 * screen closes automatically.
 */
export function VehicleBatteryHatchOpenScreen() {
  const navigation = useNavigation();
  const {vehicleUuid} = useRoute<RouteProp<AppParamList, 'VehicleBatteryHatchOpenScreen'>>().params;
  const dispatch = useDispatch();
  const {shouldBlockScreenImmediately, requestedOpenAt, reportIssueTimeout} = useSelector(selectLastOpenCompartment);
  // Count from the opening of the compartment, so that the worker doesn't have to wait again when this screen reopens
  // after a failed report.
  const reportButtonDelayS = useMemo(() => {
    const passedS = requestedOpenAt === undefined ? 0 : (Date.now() - requestedOpenAt) / 1000;
    return Math.max(0, Math.ceil((reportIssueTimeout || DEFAULT_REPORT_BUTTON_DELAY_S) - passedS));
  }, [requestedOpenAt, reportIssueTimeout]);
  const loadedUuid = useSelector((state: RootState) => selectVehicleDetailsByUuid(state, vehicleUuid)?.uuid);
  const isOpen = useSelector((state: RootState) => selectIsLastOpenCompartmentAssumedOpen(state, vehicleUuid));
  const isBlocked = useSelector((state: RootState) => selectIsBlockedByOpenCompartment(state, vehicleUuid));
  useIgnoreBackPress();
  useFocusEffect(
    useCallback(() => {
      if (isBlocked) return undefined;
      // This is the first screen of its stack, so the parent stack handles `popToTop` and removes this whole stack.
      const timer = setTimeout(() => {
        // If this stack is already gone, `popToTop` would remove other screens instead.
        if (isHatchScreenOpen()) navigation.dispatch(StackActions.popToTop());
      }, SCREEN_CLOSE_DELAY_MS);
      return () => clearTimeout(timer);
    }, [isBlocked, navigation]),
  );

  // The button's timer first fires after a second, so don't wait for it if the delay is already over.
  const canReportIssue = (hasTimePassed: boolean) => (hasTimePassed || reportButtonDelayS === 0) && isOpen;

  const {open, message, description, closed} = shouldBlockScreenImmediately ? batteryLockIntlIds : hatchIntlIds;
  const Illustration = isOpen ? BatteryHatchOpenIllustration : BatteryHatchClosedIllustration;
  return (
    <AppScreen headingIntlId={$tk.screenTitles.inspectVehicle} headingIntlValues={{uuid: loadedUuid ?? ''}}>
      <ScrollView contentContainerStyle={styles.content}>
        <Illustration width={100} height={100} />
        <Text type="HeadingS" style={styles.text} intlId={isOpen ? open : closed} />
        {isOpen && (
          <>
            <Text type="BodyMRegular" style={styles.text} intlId={message} />
            <Text type="BodyMRegular" style={styles.text} intlId={description} />
            <FindVehicleButtons vehicleUuid={vehicleUuid} />
          </>
        )}
      </ScrollView>
      <Footer>
        <TimedReportIssueButton
          timeout={reportButtonDelayS * 1000}
          getValue={canReportIssue}
          intlId={$tk.actions.reportIssue}
          onPress={() => dispatch(startReportIssuesAction({vehicleUuid}))}
        />
      </Footer>
      <RingErrorDialog />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
  text: {textAlign: 'center'},
  buttons: {marginTop: 8},
});
