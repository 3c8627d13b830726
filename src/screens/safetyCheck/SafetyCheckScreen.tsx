import {type RouteProp, useIsFocused, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useStore} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {navigationService} from '../../app/navigation/navigationService';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {BannersAboveAppBar} from '../../components/notices/BannersAboveAppBar';
import {TopOverlayNotification} from '../../components/notices/TopOverlayNotification';
import {useCountdownTimer} from '../../components/notices/useCountdownTimer';
import {StatusBar} from '../../components/screen/StatusBar';
import {useHardwareBackPress} from '../../components/screen/useHardwareBackPress';
import {isWrongStateError} from '../../rdx/api/ErrorResponse';
import {markAsBackgroundRequest} from '../../rdx/helpers/lateResponseAction';
import type {RootState} from '../../rdx/rootState';
import {
  clearSafetyCheckState,
  lockAndCancelSafetyCheckAsyncAction,
  lockVehicleAsyncAction,
  unlockAndStartSafetyCheckAsyncAction,
} from '../../rdx/safetyCheck/actions';
import {selectIsSafetyCheckStartUncertain, selectUnfinishedSafetyCheckStep} from '../../rdx/safetyCheck/selectors';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../rdx/vehicle/vehicleHandles';
import {Colors, Spinner} from '../../uikit';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {SafetyCheckCompleteNotification} from './SafetyCheckCompleteNotification';
import {SafetyCheckIssuedCompleteConfirmation} from './SafetyCheckIssuedCompleteConfirmation';
import {SafetyCheckList} from './SafetyCheckList';
import {useSafetyCheckActions} from './useSafetyCheckActions';
import {useSafetyCheckQrScanner} from './useSafetyCheckQrScanner';
import {useSafetyCheckState} from './useSafetyCheckState';

const testIds = $tid.screens.SafetyCheckScreen;

/** Lets the worker lock and unlock the vehicle during the check. */
function LockBanner({lock, unlock}: {lock: () => void; unlock: () => void}) {
  const {unlockedUntil, isLocking, isUnlocking} = useSafetyCheckState();
  // The vehicle locks itself when the time is up.
  const {hasExpired} = useCountdownTimer({endTime: unlockedUntil ?? null});
  const isUnlocked = unlockedUntil !== undefined && !hasExpired;
  return (
    <TopOverlayNotification
      variant="action"
      titleIntlId={isUnlocked ? $tk.views.ComponentUnlock.unlocked : $tk.views.ComponentUnlock.locked}
      openDuration={Infinity}
      openTillTimestamp={isUnlocked ? unlockedUntil : undefined}
      buttonTextIntlId={isUnlocked ? $tk.views.ButtonLock.lock : $tk.views.ButtonLock.unlock}
      onButtonPress={isUnlocked ? lock : unlock}
      buttonPending={isLocking || isUnlocking}
    />
  );
}

function SafetyCheckView({vehicleUuid}: {vehicleUuid: string}) {
  const navigation = useNavigation();
  // While another screen covers this one, don't show the result, and don't go back. The confirmation screen shows the
  // result itself, and going back would close a bug report.
  const isFocused = useIsFocused();
  const state = useSafetyCheckState();
  const actions = useSafetyCheckActions({vehicleUuid});
  const {isSafetyCheckCancelled, isSafetyCheckCompleted} = state;
  const isBusy = state.isSafetyCheckStarting || state.isSafetyCheckCancelling;
  const error =
    state.safetyCheckStartError ??
    state.safetyCheckCancelError ??
    state.safetyCheckCompleteError ??
    state.lockError ??
    state.unlockError;
  const hasError = error !== undefined;

  useEffect(() => {
    if (isSafetyCheckCancelled && !hasError && isFocused) navigation.goBack();
  }, [isSafetyCheckCancelled, hasError, isFocused, navigation]);

  useHardwareBackPress(() => {
    // During a guided battery swap, `NavigationMapScreen` disables the back button. Its handler only runs if this one
    // returns false.
    const isDisabled = navigationService.getOpenRouteNames().includes('NavigationMapScreen');
    // While a request is in flight, the worker can leave without waiting for the response. If the check is still
    // starting, it's then canceled in the background.
    if (isDisabled || isBusy || state.isSafetyCheckCompleting || isSafetyCheckCompleted) return false;
    actions.cancel();
    return true;
  });

  const isCheckOver = state.safetyCheckCancelError || isWrongStateError(state.safetyCheckCompleteError);
  const dismissError = () => {
    if (state.safetyCheckStartError) actions.handleStartErrorDismiss();
    else if (isCheckOver) actions.handleCancelErrorDismiss();
    else actions.handleRegularErrorDismiss();
  };
  return (
    <View style={styles.screen} testID={testIds.view}>
      <StatusBar themeBehaviour="default" />
      <SafeAreaView edges={['top']} style={styles.screen}>
        <BannersAboveAppBar>
          <LockBanner lock={actions.lock} unlock={actions.unlock} />
        </BannersAboveAppBar>
        {isBusy && (
          <View style={styles.busy}>
            <Spinner size={36} />
          </View>
        )}
        {state.isSafetyCheckStarted && !isBusy && (
          <SafetyCheckList
            onCancel={actions.cancel}
            onSubmit={actions.submit}
            safetyCheckButtonTestID={testIds.buttonSafetyCheck}
          />
        )}
      </SafeAreaView>
      <SafetyCheckIssuedCompleteConfirmation
        vehicleUuid={vehicleUuid}
        isVisible={actions.isCompleteConfirmationShown && !isSafetyCheckCompleted}
        onCancelButtonPress={actions.hideCompleteConfirmation}
      />
      <SafetyCheckCompleteNotification
        vehicleUuid={vehicleUuid}
        isVisible={isFocused && isSafetyCheckCompleted}
        onDone={actions.handleDone}
      />
      <DismissibleErrorDialog error={error} onDismiss={dismissError} />
    </View>
  );
}

/** Guides the worker through the safety check of a vehicle, from scanning it to submitting the result. */
export function SafetyCheckScreen() {
  const {dispatch, getState} = useStore<RootState>();
  const {vehicleUuid, vehicleModel} = useRoute<RouteProp<AppParamList, 'SafetyCheckScreen'>>().params;
  const {scanner, isScanned} = useSafetyCheckQrScanner({targetVehicleUuid: vehicleUuid});
  useEffect(() => {
    if (!isScanned) return;
    dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid: vehicleUuid, vehicle_model: vehicleModel}));
  }, [dispatch, isScanned, vehicleUuid, vehicleModel]);
  useUnmount(() => {
    const unfinishedStep = selectUnfinishedSafetyCheckStep(getState());
    if (unfinishedStep) {
      const {request} = unfinishedStep === 'start' ? lockAndCancelSafetyCheckAsyncAction : lockVehicleAsyncAction;
      const undoRequest = request({vehicle_uuid: vehicleUuid});
      dispatch(
        selectIsSafetyCheckStartUncertain(getState())
          ? markAsBackgroundRequest(undoRequest, clearSafetyCheckState, {isPrecaution: true})
          : undoRequest,
      );
    }
    dispatch(
      getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForUuid(vehicleUuid), inBackground: true}),
    );
    dispatch(clearSafetyCheckState());
  });
  return isScanned ? <SafetyCheckView vehicleUuid={vehicleUuid} /> : scanner;
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.layer.floor1},
  busy: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
