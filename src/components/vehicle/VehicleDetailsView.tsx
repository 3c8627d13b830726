import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {selectSelectedLostVehicleBeaconDetails} from '../../rdx/collection/selectors';
import type {RootState} from '../../rdx/rootState';
import {selectIsSelectedVehicleDead} from '../../rdx/vehicle/selectors';
import {getVehicleStateIntlId} from '../../rdx/vehicle/vehicleLabels';
import {isVehicleUnlocked, type VehicleParkingPhoto} from '../../rdx/vehicle/vehicleRecords';
import {Colors, Text} from '../../uikit';
import type {Coordinates} from '../../utils/calculateDistance';
import {formatRelativeDateTime} from '../../utils/formatDateTime';
import {formatRelativeTime} from '../../utils/formatRelativeTime';
import {VehicleBeaconProximity} from '../beacons/VehicleBeaconProximity';
import {NavigationButton} from '../buttons/NavigationButton';
import {ImageSquareMedium} from '../media/ImageSquareMedium';
import {useOpenMedia} from '../media/useOpenMedia';
import {Section} from '../screen/Section';
import {Separator} from '../screen/Separator';
import {ActionButtonsGrid} from './ActionButtonsGrid';
import {ButtonLock} from './ButtonLock';
import {ButtonParkUnlock} from './ButtonParkUnlock';
import {ButtonRing, type ButtonRingMode} from './ButtonRing';
import {ButtonSafetyCheck} from './ButtonSafetyCheck';
import {DetailsRow} from './DetailsRow';
import {ErrorLabel} from './ErrorLabel';
import {ReportedIssuesRow} from './ReportedIssuesRow';
import {ReportMissingBatteryButton} from './ReportMissingBatteryButton';
import {useEquipmentButtons} from './useEquipmentButtons';
import {useHelmetLockCodeDialog} from './useHelmetLockCodeDialog';
import {useReportMissingBattery} from './useReportMissingBattery';
import type {VehicleCardHandlers} from './useVehicleCardHandlers';
import {VehicleCardHeader} from './VehicleCardHeader';
import {VehicleFeatureList} from './VehicleFeatureList';
import {VehicleStatusOverview} from './VehicleStatusOverview';
import {VehicleTaskList} from './VehicleTaskList';

interface VehicleDetailsPartProps {
  vehicleDetails: VehicleDetailsRecord;
}

function IotErrorErrorLabel({vehicleDetails: {iot_errors: codes}}: VehicleDetailsPartProps) {
  if (!codes?.length) return null;
  return (
    <ErrorLabel
      iconName="iot"
      intlId={$tk.views.VehicleCard.iotErrors}
      intlValues={{errorCount: codes.length, errorCodes: codes.map(code => `E${code}`).join(', ')}}
    />
  );
}

function SafetyCheckDetailsRow({vehicleDetails}: VehicleDetailsPartProps) {
  const intl = useIntl();
  const {
    last_finished_safety_check_time: lastCheck,
    safety_check_interval_hours: interval,
    safety_check_required: isRequired,
  } = vehicleDetails;
  if (!lastCheck) return null;
  const formatTime = (seconds: number) => formatRelativeTime(intl, seconds * 1000);
  return (
    <DetailsRow
      intlIdLeft={$tk.views.VehicleCard.safetyCheck}
      textRight={formatTime(lastCheck)}
      textRightSecondary={
        interval && !isRequired
          ? intl.formatMessage(
              {id: $tk.views.VehicleCard.nextSafetyCheck},
              {inInterval: formatTime(lastCheck + interval * 3600)},
            )
          : undefined
      }
    />
  );
}

function ParkingPhotoPreview({photo, title}: {photo: VehicleParkingPhoto; title: string}) {
  const intl = useIntl();
  const openMedia = useOpenMedia();
  const {url, timestamp} = photo;
  return (
    <View style={styles.photo}>
      <ImageSquareMedium
        imageUrl={url}
        onImagePress={openMedia && url ? () => openMedia(url, {title, timestamp}) : undefined}
      />
      <View style={styles.photoTime}>
        <Text type="BodySRegular" color={Colors.white}>
          {formatRelativeDateTime(timestamp, intl)}
        </Text>
      </View>
    </View>
  );
}

/** A separate component that selects the beacon data itself, so that new readings don't re-render the whole card. */
function SelectedVehicleProximityGauge({vehicleDetails}: VehicleDetailsPartProps) {
  const beaconDetails = useSelector(selectSelectedLostVehicleBeaconDetails);
  return beaconDetails && <VehicleBeaconProximity beaconDetails={beaconDetails} vehicleDetails={vehicleDetails} />;
}

interface VehicleDetailsViewProps extends VehicleDetailsPartProps, VehicleCardHandlers {
  vehiclePhoto?: VehicleParkingPhoto | null;
  userPosition?: Coordinates | null;
  buttonRingMode: ButtonRingMode;
  hasMainButton: boolean;
}

function VehicleActionButtons({
  vehicleDetails,
  userPosition,
  buttonRingMode,
  onRingActionPress,
  onSilenceActionPress,
  onNavigationActionPress,
  onParkLockActionPress,
}: VehicleDetailsViewProps) {
  const {uuid, lat, lng} = vehicleDetails;
  const equipmentButtons = useEquipmentButtons(vehicleDetails);
  const reportMissingBattery = useReportMissingBattery(vehicleDetails);
  return (
    <>
      <Separator noPadding style={styles.separator} />
      <ActionButtonsGrid>
        <ButtonRing
          buttonRingMode={buttonRingMode}
          onRingPress={onRingActionPress}
          onSilencePress={onSilenceActionPress}
        />
        {Boolean(lat && lng) && (
          <NavigationButton
            type="compact"
            iconName="nearme"
            userPosition={userPosition}
            endPosition={vehicleDetails}
            onPress={onNavigationActionPress}
            testID={$tid.components.VehicleDetailsView.navigationButton}
          />
        )}
        {uuid && (
          <ButtonSafetyCheck
            vehicleUuid={uuid}
            vehicleModel={vehicleDetails.vehicle_model}
            isRequired={vehicleDetails.safety_check_required}
            testID={$tid.components.VehicleDetailsView.safetyCheckButton}
          />
        )}
        {reportMissingBattery && <ReportMissingBatteryButton onPress={reportMissingBattery} />}
        {onParkLockActionPress && (
          <ButtonParkUnlock
            isLocked={!isVehicleUnlocked(vehicleDetails)}
            onPress={onParkLockActionPress}
            testID={$tid.components.VehicleDetailsView.parkUnlockButton}
          />
        )}
        {equipmentButtons}
      </ActionButtonsGrid>
    </>
  );
}

export function VehicleDetailsView(props: VehicleDetailsViewProps) {
  const {vehicleDetails, vehiclePhoto, hasMainButton, onLockActionPress} = props;
  const isDead = useSelector(selectIsSelectedVehicleDead);
  const intl = useIntl();
  useHelmetLockCodeDialog();
  const hasBeacon = useSelector((state: RootState) => Boolean(selectSelectedLostVehicleBeaconDetails(state)));
  const {name, uuid, licence_plate: plate, battery_error_code: batteryError} = vehicleDetails;
  return (
    <View style={styles.card} testID={$tid.components.VehicleDetailsView.view}>
      {hasBeacon && (
        <Section isFirst>
          <SelectedVehicleProximityGauge vehicleDetails={vehicleDetails} />
        </Section>
      )}
      <Section isFirst={!hasBeacon}>
        <VehicleCardHeader
          name={name}
          plate={plate}
          type={vehicleDetails.vehicle_type}
          charge={vehicleDetails.charge}
          isBatteryFaulty={vehicleDetails.is_battery_faulty}
          style={hasBeacon && styles.titleBelowBeacon}
        />
        <IotErrorErrorLabel vehicleDetails={vehicleDetails} />
        {vehicleDetails.is_battery_faulty && (
          <ErrorLabel
            variant="caution"
            iconName="battery-faulty"
            intlId={$tk.views.VehicleCard.batteryFaulty}
            subtitleIntlId={$tk.views.VehicleCard.batteryFaultySubtitle}
          />
        )}
        {vehicleDetails.is_battery_under_risk_of_fire && (
          <ErrorLabel
            iconName="battery-faulty"
            intlId={$tk.views.VehicleCard.batteryRiskOfFire}
            subtitleIntlId={$tk.views.VehicleCard.batteryRiskOfFireSubtitle}
          />
        )}
        {!isDead && <VehicleActionButtons {...props} />}
      </Section>
      {vehicleDetails.vehicle_tasks && (
        <Section>
          <VehicleTaskList
            vehicleTasks={vehicleDetails.vehicle_tasks}
            searchAttemptsCount={vehicleDetails.vehicle_search_attempts}
          />
        </Section>
      )}
      {vehicleDetails.features.length > 0 && (
        <Section>
          <VehicleFeatureList features={vehicleDetails.features} />
        </Section>
      )}
      <Section>
        <DetailsRow
          intlIdLeft={getVehicleStateIntlId(vehicleDetails.state)}
          textRight={formatRelativeTime(intl, vehicleDetails.in_state_since_ts * 1000)}
        />
        {batteryError && (
          <DetailsRow
            intlIdLeft={$tk.views.VehicleCard.batteryStatus}
            textRight={batteryError}
            textRightColor={Colors.red500}
            textRightStyle={styles.batteryError}
          />
        )}
        <SafetyCheckDetailsRow vehicleDetails={vehicleDetails} />
      </Section>
      {hasMainButton && (
        <Section>
          {uuid && (
            <ButtonLock
              showLock={isVehicleUnlocked(vehicleDetails)}
              onPress={onLockActionPress}
              style={styles.lockButton}
            />
          )}
        </Section>
      )}
      <Section>
        {vehiclePhoto && <ParkingPhotoPreview photo={vehiclePhoto} title={uuid || name} />}
        <VehicleStatusOverview vehicleDetails={vehicleDetails} />
      </Section>
      <Section isLast>
        <Text type="HeadingXS" intlId={$tk.views.VehicleCard.reportedIssues} />
        <ReportedIssuesRow vehicleDetails={vehicleDetails} />
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {flexGrow: 1, paddingBottom: 96, backgroundColor: Colors.layer.floor1},
  titleBelowBeacon: {paddingTop: 24},
  separator: {marginVertical: 16},
  lockButton: {minWidth: 183},
  batteryError: {fontSize: 12},
  photo: {marginBottom: 12},
  photoTime: {
    position: 'absolute',
    top: 8,
    right: 8,
    borderRadius: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
