import {BottomSheetScrollView, type BottomSheetScrollViewMethods} from '@gorhom/bottom-sheet';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {selectSelectedCollectableVehicle} from '../../rdx/collection/selectors';
import {selectPositionDataValueBySensorData} from '../../rdx/position/selectors';
import type {RootState} from '../../rdx/rootState';
import {
  getVehicleDetailsAction,
  pollVehicleDetailsStartAction,
  pollVehiclesDetailsStopAction,
} from '../../rdx/vehicle/details/actions';
import {
  selectVehicleDetailsByIdentifier,
  selectVehicleDetailsIsLoading,
  selectVehicleDetailsLoadingErrorById,
} from '../../rdx/vehicle/details/selectors';
import {selectLockIsStarted, selectUnlockIsStarted} from '../../rdx/vehicle/lock/selectors';
import {selectIsVehicleRinging} from '../../rdx/vehicle/ring/selectors';
import {getVehiclePhotoById} from '../../rdx/vehicle/selectors';
import {makeVehicleHandleForId} from '../../rdx/vehicle/vehicleHandles';
import {Colors, Spinner, Text} from '../../uikit';
import type {Coordinates} from '../../utils/calculateDistance';
import {ButtonIcon} from '../buttons/ButtonIcon';
import {Section} from '../screen/Section';
import {ButtonRingMode} from './ButtonRing';
import {useVehicleCardHandlers} from './useVehicleCardHandlers';
import {useVehicleDetailsBluetoothScan} from './useVehicleDetailsBluetoothScan';
import {VehicleCardHeader} from './VehicleCardHeader';
import {VehicleDetailsView} from './VehicleDetailsView';

/**
 * Several mounted maps can show the same card, so this action only triggers a request if none is in flight for the
 * vehicle.
 */
const createLoadDetailsAction = (vehicleId: number) =>
  getVehicleDetailsAction({vehicleHandle: makeVehicleHandleForId(vehicleId), isVehicleStateRequired: true});

const LoadingSpinner = ({intlId}: {intlId: string}) => (
  <View style={styles.message}>
    <Spinner size={36} />
    <Text type="BodyMRegular" intlId={intlId} />
  </View>
);

/**
 * Shown until the vehicle's details have loaded. Already shows the vehicle's name, type and charge if the map's
 * list contains the vehicle.
 */
function VehicleDetailsPlaceholder({vehicleId}: {vehicleId: number}) {
  const listedVehicle = useSelector(selectSelectedCollectableVehicle);
  return (
    <>
      {listedVehicle?.vehicle_id === vehicleId && (
        <Section isFirst>
          <VehicleCardHeader name={listedVehicle.name} type={listedVehicle.type} charge={listedVehicle.charge} />
        </Section>
      )}
      <LoadingSpinner intlId={$tk.views.VehicleBottomSheet.loadingDetails} />
    </>
  );
}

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
          dispatch(createLoadDetailsAction(vehicleId));
          dispatch(pollVehicleDetailsStartAction());
        }}
      />
    </View>
  );
}

interface SharedVehicleDetailsProps {
  /** Shows the large button that locks the vehicle or unlocks it for a test. */
  hasMainButton?: boolean;
  isBottomSheetScrollable: boolean;
  /** Called instead of opening directions if the worker's position is unknown. Should show the vehicle on the map. */
  onVehicleLocationPress?: (location: Coordinates) => void;
}

interface ScrollableVehicleDetailsProps extends SharedVehicleDetailsProps {
  vehicleDetails: VehicleDetailsRecord;
}

function ScrollableVehicleDetails({
  vehicleDetails,
  hasMainButton = true,
  isBottomSheetScrollable,
  onVehicleLocationPress,
}: ScrollableVehicleDetailsProps) {
  const dispatch = useDispatch();
  const vehiclePhoto = useSelector((state: RootState) => getVehiclePhotoById(state, vehicleDetails.vehicle_id));
  const userPosition = useSelector(selectPositionDataValueBySensorData);
  const isRinging = useSelector(selectIsVehicleRinging);
  const actions = useVehicleCardHandlers(vehicleDetails, onVehicleLocationPress);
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
      <VehicleDetailsView
        vehicleDetails={vehicleDetails}
        vehiclePhoto={vehiclePhoto}
        userPosition={userPosition}
        buttonRingMode={isRinging ? ButtonRingMode.silence : ButtonRingMode.ring}
        hasMainButton={hasMainButton}
        {...actions}
      />
    </BottomSheetScrollView>
  );
}

interface VehicleDetailsProps extends SharedVehicleDetailsProps {
  /** Null if no vehicle is selected. */
  vehicleId: number | null;
}

/**
 * Card for the selected vehicle, shown in the bottom sheet of a map. Loads the vehicle's details and polls for updates.
 */
export function VehicleDetails({vehicleId, ...options}: VehicleDetailsProps) {
  const dispatch = useDispatch();
  const isLocking = useSelector(selectLockIsStarted);
  const isUnlocking = useSelector(selectUnlockIsStarted);
  const error = useSelector((state: RootState) => selectVehicleDetailsLoadingErrorById(state, vehicleId));
  const isLoading = useSelector(selectVehicleDetailsIsLoading);
  const vehicleDetails = useSelector((state: RootState) => selectVehicleDetailsByIdentifier(state, vehicleId));

  useVehicleDetailsBluetoothScan(vehicleId, vehicleDetails);

  useEffect(() => {
    if (vehicleId) dispatch(createLoadDetailsAction(vehicleId));
  }, [dispatch, vehicleId]);

  // Request the details again if a request for another vehicle has replaced this vehicle's request.
  const isMissing = !vehicleDetails && !isLoading && !error;
  useEffect(() => {
    if (vehicleId && isMissing) dispatch(createLoadDetailsAction(vehicleId));
  }, [dispatch, vehicleId, isMissing]);

  // The poll that was started by the retry button must also stop if the details never load.
  const isOpen = Boolean(vehicleId);
  useFocusEffect(
    useCallback(() => (isOpen ? () => void dispatch(pollVehiclesDetailsStopAction()) : undefined), [dispatch, isOpen]),
  );

  if (!vehicleId) return null;
  if (isLocking) return <LoadingSpinner intlId={$tk.views.VehicleBottomSheet.lockingVehicle} />;
  if (isUnlocking) return <LoadingSpinner intlId={$tk.views.VehicleBottomSheet.unlockingVehicle} />;
  if (error) return <LoadingFailedMessage vehicleId={vehicleId} />;
  // Also show the placeholder if no request is in flight, because the effect above will send one after this render.
  if (isLoading || !vehicleDetails) return <VehicleDetailsPlaceholder vehicleId={vehicleId} />;
  return <ScrollableVehicleDetails vehicleDetails={vehicleDetails} {...options} />;
}

const styles = StyleSheet.create({
  message: {alignItems: 'center', gap: 16, paddingVertical: 32, paddingHorizontal: 24},
  centred: {textAlign: 'center'},
});
