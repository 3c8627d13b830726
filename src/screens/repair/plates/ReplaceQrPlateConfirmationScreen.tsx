import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../../components/screen/AppScreen';
import {Footer} from '../../../components/screen/Footer';
import {Separator} from '../../../components/screen/Separator';
import {DetailsRow} from '../../../components/vehicle/DetailsRow';
import type {RootState} from '../../../rdx/rootState';
import {
  dismissReplaceQrPlateError,
  replaceQrPlate,
  resetReplaceQRPlateState,
} from '../../../rdx/service/replaceQrPlate/actions';
import {ReplaceQRPlateScannerMode} from '../../../rdx/service/replaceQrPlate/ReplaceQRPlateScannerMode';
import {
  selectReplaceQrPlateError,
  selectReplaceQrPlateInProgress,
  selectReplaceQrPlateIsSuccessfull,
  selectReplaceQrPlateReplacementUuid,
  selectReplaceQRPlateVehicleId,
} from '../../../rdx/service/replaceQrPlate/selectors';
import {selectVehicleDetailsByIdentifier} from '../../../rdx/vehicle/details/selectors';
import {Button, Text} from '../../../uikit';
import {useUnmount} from '../../../utils/hooks/useUnmount';

const intlIds = $tk.views.ReplaceQRPlateConfirmationScreen;

export function ReplaceQrPlateConfirmationScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const vehicle = useSelector((state: RootState) =>
    selectVehicleDetailsByIdentifier(state, selectReplaceQRPlateVehicleId(state)),
  );
  const newUuid = useSelector(selectReplaceQrPlateReplacementUuid);
  const isReplacing = useSelector(selectReplaceQrPlateInProgress);
  const isReplaced = useSelector(selectReplaceQrPlateIsSuccessfull);
  const error = useSelector(selectReplaceQrPlateError);
  useEffect(() => {
    if (isReplaced && isFocused) navigation.navigate('RepairCardScreen', undefined, {pop: true});
  }, [isReplaced, isFocused, navigation]);
  useUnmount(() => dispatch(resetReplaceQRPlateState()));
  const replace = () => {
    if (!isReplacing && !isReplaced) dispatch(replaceQrPlate.request());
  };
  return (
    <AppScreen navigation={navigation} headingIntlId={intlIds.title}>
      <ScrollView style={styles.scrollView} contentContainerStyle={styles.content}>
        <Text type="HeadingXS" intlId={intlIds.vehicleDetailsTitle} />
        <DetailsRow intlIdLeft={intlIds.previousUUIDLabel} textRight={vehicle?.uuid ?? ''} />
        <DetailsRow intlIdLeft={$tk.global.frameVin} textRight={vehicle?.frame_vin ?? ''} />
        <DetailsRow intlIdLeft={$tk.global.iot} textRight={vehicle?.iot ?? ''} />
        <DetailsRow intlIdLeft={$tk.global.city} textRight={vehicle?.city_name ?? ''} />
        <DetailsRow intlIdLeft={$tk.global.id} textRight={String(vehicle?.vehicle_id ?? '')} />
        {newUuid && (
          <>
            <Separator noPadding style={styles.separator} />
            <Text type="HeadingXS" intlId={intlIds.newUUIDTitle} />
            <DetailsRow intlIdLeft={intlIds.newUUIDLabel} textRight={newUuid} />
          </>
        )}
      </ScrollView>
      <Footer>
        {newUuid ? (
          <Button type="Danger" intlId={intlIds.buttonTitleReplace} pending={isReplacing} onPress={replace} />
        ) : (
          <Button
            type="Primary"
            intlId={intlIds.buttonTitleNewQR}
            onPress={() =>
              navigation.navigate('ReplaceQRPlateScannerScreen', {mode: ReplaceQRPlateScannerMode.SCAN_NEW})
            }
          />
        )}
      </Footer>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissReplaceQrPlateError())} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  scrollView: {flex: 1},
  content: {paddingHorizontal: 24, paddingVertical: 16},
  separator: {marginVertical: 16},
});
