import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {YesNoSwitch} from '../../components/screen/YesNoSwitch';
import {CollectNoIllustration, CollectYesIllustration} from '../../components/vehicleIssues/collectIllustrations';
import {isWrongStateError} from '../../rdx/api/ErrorResponse';
import type {RootState} from '../../rdx/rootState';
import {clearSafetyCheckError} from '../../rdx/safetyCheck/actions';
import {getSafetyCheckCompleteStatus, getVehicleLockStatus} from '../../rdx/safetyCheck/selectors';
import {SafetyCheckCompleteNotification} from './SafetyCheckCompleteNotification';
import {useCompleteSafetyCheck} from './useCompleteSafetyCheck';

const intlIds = $tk.views.SafetyCheck;

/** Asks whether the worker wants to collect the unsafe vehicle. */
export function SafetyCheckConfirmationScreen() {
  const navigation = useNavigation<StackNavigationProp<AppParamList>>();
  const dispatch = useDispatch();
  const {vehicleUuid} = useRoute<RouteProp<AppParamList, 'SafetyCheckConfirmationScreen'>>().params;
  const complete = useCompleteSafetyCheck(vehicleUuid);
  const {isSafetyCheckCompleting, isSafetyCheckCompleted, safetyCheckCompleteError} =
    useSelector(getSafetyCheckCompleteStatus);
  // Locking the vehicle is a separate request. It can fail even if the check was completed, so show its error as well.
  const lockError = useSelector((state: RootState) => getVehicleLockStatus(state).lockError);
  const leaveCheck = () => navigation.pop(2);
  return (
    <View style={styles.screen}>
      <YesNoSwitch
        titleIntlId={intlIds.issueDetectedTitle}
        messageIntlId={intlIds.issueDetectedCollectConfirmationTitle}
        infoMessageIntlId={intlIds.issueDetectedText}
        infoMessageIntlValues={{uuid: vehicleUuid}}
        noImage={<CollectNoIllustration />}
        yesImage={<CollectYesIllustration />}
        onNoPress={() => complete({to_collect: false})}
        onYesPress={() => complete({to_collect: true})}
        onBackPress={() => navigation.goBack()}
      />
      {isSafetyCheckCompleting && <LoadingOverlay />}
      <SafetyCheckCompleteNotification
        vehicleUuid={vehicleUuid}
        isVisible={isSafetyCheckCompleted}
        onDone={leaveCheck}
      />
      <DismissibleErrorDialog
        error={safetyCheckCompleteError ?? lockError}
        onDismiss={() => {
          dispatch(clearSafetyCheckError());
          if (isWrongStateError(safetyCheckCompleteError)) leaveCheck();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
