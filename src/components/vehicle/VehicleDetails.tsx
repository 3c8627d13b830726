import {BottomSheetScrollView, type BottomSheetScrollViewMethods} from '@gorhom/bottom-sheet';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {RootState} from '../../rdx/rootState';
import {
  getVehicleDetailsAsyncAction,
  pollVehicleDetailsStartAction,
  pollVehiclesDetailsStopAction,
} from '../../rdx/vehicle/details/actions';
import {
  selectVehicleDetailsByIdentifier,
  selectVehicleDetailsIsLoading,
  selectVehicleDetailsLoadingError,
} from '../../rdx/vehicle/details/selectors';
import {getVehiclePhotoById} from '../../rdx/vehicle/selectors';
import {makeVehicleHandleForId} from '../../rdx/vehicle/vehicleHandles';
import {Colors, Spinner, Text} from '../../uikit';
import {ButtonIcon} from '../buttons/ButtonIcon';
import {useVehicleDetailsBluetoothScan} from './useVehicleDetailsBluetoothScan';
import {VehicleDetailsView} from './VehicleDetailsView';

const LoadingSpinner = ({intlId}: {intlId: string}) => (
  <View style={styles.message}>
    <Spinner size={36} />
    <Text type="BodyMRegular" intlId={intlId} />
  </View>
);

function LoadingFailedMessage({vehicleId}: {vehicleId: number}) {
  const {formatMessage} = useIntl();
  const dispatch = useDispatch();
  return (
    <View style={styles.message}>
      <Text type="BodyMRegular" style={styles.centred} intlId={$tk.views.VehicleBottomSheet.vehicleDetailsFailure} />
      <ButtonIcon
        iconName="refresh"
        iconTint={Colors.white}
        iconBackgroundColor={Colors.bg.positivePrimary}
        noShadow
        accessibilityLabel={formatMessage({id: $tk.actions.tryAgain})}
        onPress={() => {
          dispatch(
            getVehicleDetailsAsyncAction.request({
              vehicleHandle: makeVehicleHandleForId(vehicleId),
              isVehicleStateRequired: true,
            }),
          );
          dispatch(pollVehicleDetailsStartAction());
        }}
      />
    </View>
  );
}

interface ScrollableDetailsProps {
  vehicleDetails: VehicleDetailsRecord;
  isBottomSheetScrollable: boolean;
}

function ScrollableDetails({vehicleDetails, isBottomSheetScrollable}: ScrollableDetailsProps) {
  const dispatch = useDispatch();
  const vehiclePhoto = useSelector((state: RootState) => getVehiclePhotoById(state, vehicleDetails.vehicle_id));
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);

  useFocusEffect(
    useCallback(() => {
      dispatch(pollVehicleDetailsStartAction());
      return () => void dispatch(pollVehiclesDetailsStopAction());
    }, [dispatch]),
  );
  useEffect(() => {
    if (!isBottomSheetScrollable) scrollView.current?.scrollTo({y: 0});
  }, [isBottomSheetScrollable]);

  return (
    <BottomSheetScrollView
      ref={scrollView}
      scrollEnabled={isBottomSheetScrollable}
      testID={$tid.components.BottomSheet.scrollView}
    >
      <VehicleDetailsView vehicleDetails={vehicleDetails} vehiclePhoto={vehiclePhoto} />
    </BottomSheetScrollView>
  );
}

interface VehicleDetailsProps {
  /** The selected vehicle. */
  vehicleId: number | null;
  isBottomSheetScrollable: boolean;
}

/** The card of the selected vehicle, for the bottom sheet of a map. It loads the vehicle and keeps it fresh. */
export function VehicleDetails({vehicleId, isBottomSheetScrollable}: VehicleDetailsProps) {
  const dispatch = useDispatch();
  const error = useSelector(selectVehicleDetailsLoadingError);
  const isLoading = useSelector(selectVehicleDetailsIsLoading);
  const vehicleDetails = useSelector((state: RootState) => selectVehicleDetailsByIdentifier(state, vehicleId));

  useVehicleDetailsBluetoothScan(vehicleId, vehicleDetails);

  useEffect(() => {
    if (!vehicleId) return;
    const vehicleHandle = makeVehicleHandleForId(vehicleId);
    dispatch(getVehicleDetailsAsyncAction.request({vehicleHandle, isVehicleStateRequired: true}));
  }, [dispatch, vehicleId]);

  if (!vehicleId) return null;
  if (error) return <LoadingFailedMessage vehicleId={vehicleId} />;
  if (isLoading) return <LoadingSpinner intlId={$tk.views.VehicleBottomSheet.loadingDetails} />;
  if (!vehicleDetails) return <View />;
  return <ScrollableDetails vehicleDetails={vehicleDetails} isBottomSheetScrollable={isBottomSheetScrollable} />;
}

const styles = StyleSheet.create({
  message: {alignItems: 'center', gap: 16, paddingVertical: 32, paddingHorizontal: 24},
  centred: {textAlign: 'center'},
});
