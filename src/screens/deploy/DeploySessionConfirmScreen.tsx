import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {ErrorDialog} from '../../components/dialogs/ErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {useHardwareBackPress} from '../../components/screen/useHardwareBackPress';
import {
  deploySessionClear,
  deploySessionFinish,
  deploySessionFinishErrorDismiss,
  deploySessionFinishRequestStateReset,
  deploySessionRemoveVehicle,
} from '../../rdx/deploy/deploySession/actions';
import {
  selectDeploySessionConfirmationPhoto,
  selectDeploySessionFailureReason,
  selectDeploySessionFailureReasonMessage,
  selectDeploySessionFinishError,
  selectIsDeploySessionFinishInProgress,
  selectIsDeploySessionFinishSuccess,
} from '../../rdx/deploy/deploySession/selectors';
import {Button, Image, Text} from '../../uikit';
import {getImageUri} from '../../utils/photos/getImageUri';
import {DeploySessionVehiclesList} from './DeploySessionVehiclesList';
import {useDeploySessionVehiclesList} from './useDeploySessionVehiclesList';

const intlIds = $tk.views.DeploySessionConfirmScreen;
const ids = $tid.screens.DeploySessionConfirmScreen;

/** Lets the worker finish a deploy session, then shows the result for each vehicle. */
export function DeploySessionConfirmScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation<StackNavigationProp<AppParamList>>();
  const vehicles = useDeploySessionVehiclesList();
  const photoUri = getImageUri(useSelector(selectDeploySessionConfirmationPhoto)?.uri);
  const isFinishing = useSelector(selectIsDeploySessionFinishInProgress);
  const isFinished = useSelector(selectIsDeploySessionFinishSuccess);
  const failReason = useSelector(selectDeploySessionFailureReason);
  const failMessage = useSelector(selectDeploySessionFailureReasonMessage);
  const finishError = useSelector(selectDeploySessionFinishError);
  const canChange = !isFinishing && !isFinished;

  const done = () => {
    navigation.popTo('DeploySessionMapScreen');
    dispatch(deploySessionClear());
  };
  const goBack = () => {
    // A finished session can't be changed anymore, so close it. While it's being finished, ignore the back button.
    if (isFinished) done();
    else if (!isFinishing) navigation.popTo('DeploySessionPictureScreen');
    return true;
  };
  useHardwareBackPress(goBack);
  const finish = (options: {ignore_failures?: true} = {}) => {
    if (!isFinishing) dispatch(deploySessionFinish.request(options));
  };
  const cancelFinish = () => dispatch(deploySessionFinishRequestStateReset());
  return (
    <View style={styles.screen} testID={ids.view}>
      <AppScreen
        headingIntlId={isFinished ? intlIds.headingSuccess : intlIds.heading}
        actionButtonIcon="arrow-left"
        onActionButtonPress={goBack}
      >
        {photoUri && (
          <View style={styles.photoArea}>
            <Image uri={photoUri} resizeMode="cover" style={styles.photo} />
          </View>
        )}
        <View style={isFinished || failReason ? styles.largeListArea : styles.listArea}>
          <Text
            type="HeadingXS"
            style={styles.listHeader}
            intlId={$tk.views.QrScannerMultiScanOverlay.scannedNotice}
            intlValues={{count: vehicles.length}}
          />
          <ScrollView>
            <DeploySessionVehiclesList
              vehicles={vehicles}
              onRemovePress={canChange ? id => dispatch(deploySessionRemoveVehicle({vehicle_id: id})) : undefined}
            />
          </ScrollView>
        </View>
        <Footer style={styles.buttons}>
          {isFinished ? (
            <Button intlId={$tk.actions.done} onPress={done} testID={ids.doneButton} />
          ) : (
            <>
              <Button
                pending={isFinishing}
                intlId={intlIds.finishDeployment}
                onPress={() => finish()}
                testID={ids.finishDeploymentButton}
              />
              <Button
                type="Secondary"
                disabled={!canChange}
                intlId={intlIds.retakePhoto}
                onPress={goBack}
                testID={ids.retakePhoto}
              />
            </>
          )}
        </Footer>
      </AppScreen>
      {isFinishing && <LoadingOverlay />}
      <DismissibleErrorDialog error={finishError} onDismiss={() => dispatch(deploySessionFinishErrorDismiss())} />
      <ErrorDialog
        // Hidden while the vehicles are being deployed, because "Cancel" couldn't stop the deployment.
        isVisible={Boolean(failReason) && !isFinishing && !finishError}
        errorType="warning"
        errorTitleIntl={intlIds.deployWarningTitle}
        errorMessage={failMessage ?? ''}
        primaryButtonIntl={$tk.actions.cancel}
        onPrimaryButtonPress={cancelFinish}
        onBackPress={cancelFinish}
        buttonIntl={intlIds.forceDeploy}
        onDialogButtonPress={() => finish({ignore_failures: true})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  photoArea: {flex: 1, paddingHorizontal: 24, paddingVertical: 8},
  photo: {flex: 1, borderRadius: 8},
  listArea: {flex: 1},
  largeListArea: {flex: 2},
  listHeader: {paddingHorizontal: 24, paddingVertical: 8},
  buttons: {gap: 12},
});
