import {ScrollView, StyleSheet, View} from 'react-native';

import {appConfig} from '../../../app/config/appConfig';
import {ButtonRoundIconCompact} from '../../../components/buttons/ButtonRoundIconCompact';
import {ActionButtonsGrid} from '../../../components/vehicle/ActionButtonsGrid';
import {BatteryCharge} from '../../../components/vehicle/BatteryCharge';
import {ButtonRingMode} from '../../../components/vehicle/ButtonRing';
import {LicensePlateLabel} from '../../../components/vehicle/LicensePlateLabel';
import {VehicleDetailsView} from '../../../components/vehicle/VehicleDetailsView';
import {VehicleTaskIcon} from '../../../components/vehicle/VehicleTaskIcon';
import {VehicleFeatureEnum} from '../../../gen/didodoVazaz/enums/VehicleFeatureEnum';
import {VehicleTaskType} from '../../../gen/didodoVazaz/enums/VehicleTaskType';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {GallerySample} from '../GallerySample';
import {GalleryScreenProviders} from '../GalleryScreenProviders';

const getTimestampHoursAgo = (hours: number) => Math.floor(Date.now() / 1000) - hours * 3600;

const sampleScooter: VehicleDetailsRecord = {
  vehicle_id: 1,
  uuid: '123-456',
  name: 'S1',
  vehicle_type: 'scooter',
  vehicle_model: 'dragon_2_0',
  state: 'operational',
  in_state_since_ts: getTimestampHoursAgo(50),
  lat: 54.6872,
  lng: 25.2797,
  charge: 42,
  features: [],
  iot_errors: [],
  is_battery_faulty: false,
  is_battery_under_risk_of_fire: false,
  is_battery_swappable: true,
  is_battery_compartment_open: false,
  is_force_battery_compartment_open_enabled: false,
  is_helmet_lock_code_present: false,
};

const sampleBikeWithIssues: VehicleDetailsRecord = {
  ...sampleScooter,
  name: 'A bike with a very long name of its own',
  licence_plate: 'AKL 007',
  vehicle_type: 'ebike',
  vehicle_model: 'okai_ebike',
  state: 'waiting_for_service',
  city_name: 'Velmora',
  features: Object.values(VehicleFeatureEnum),
  iot_errors: [3, 45],
  is_battery_faulty: true,
  is_battery_under_risk_of_fire: true,
  battery_error_code: 'B17',
  last_update: getTimestampHoursAgo(0.1),
  last_scanned_ts: getTimestampHoursAgo(30),
  last_finished_order_time: getTimestampHoursAgo(100),
  last_licence_plate_replacement_time: getTimestampHoursAgo(9000),
  last_finished_safety_check_time: getTimestampHoursAgo(60),
  safety_check_interval_hours: 168,
};

const doNothing = () => undefined;
const cardButtonProps = {
  buttonRingMode: ButtonRingMode.ring,
  hasMainButton: true,
  onRingActionPress: doNothing,
  onSilenceActionPress: doNothing,
  onNavigationActionPress: doNothing,
  onLockActionPress: doNothing,
  onParkLockActionPress: doNothing,
};

export const VehicleSection = () => (
  <>
    <GallerySample title="BatteryCharge">
      <View style={styles.row}>
        {[100, 31, 30, 11, 10, 1, 0].map(level => (
          <BatteryCharge key={level} chargeLevel={level} />
        ))}
        <BatteryCharge isFaulty />
      </View>
    </GallerySample>
    <GallerySample title="LicensePlateLabel, VehicleTaskIcon">
      <View style={styles.row}>
        <LicensePlateLabel value="AKL 007" />
        {[...Object.values(VehicleTaskType), 'unknown'].map(type => (
          <VehicleTaskIcon key={type} taskType={type} />
        ))}
      </View>
    </GallerySample>
    <GallerySample title="ActionButtonsGrid">
      <View>
        <ActionButtonsGrid>
          {['Sound', 'Missing battery', 'Unlock', 'Lock', 'Unlock helmet', '120 m'].map(text => (
            <ButtonRoundIconCompact key={text} iconName="lock" text={text} />
          ))}
        </ActionButtonsGrid>
      </View>
    </GallerySample>
    <GallerySample title="VehicleDetailsView">
      <View style={styles.cards}>
        <GalleryScreenProviders>
          <ScrollView>
            <VehicleDetailsView
              vehicleDetails={sampleBikeWithIssues}
              {...cardButtonProps}
              vehiclePhoto={{lat: 0, lng: 0, timestamp: Date.now(), url: `${appConfig.baseUrl}/__photos/parked.png`}}
            />
            <VehicleDetailsView
              vehicleDetails={{...sampleScooter, unlocked_for_test_until: 1}}
              {...cardButtonProps}
              buttonRingMode={ButtonRingMode.silence}
            />
          </ScrollView>
        </GalleryScreenProviders>
      </View>
    </GallerySample>
  </>
);

const styles = StyleSheet.create({
  cards: {width: '100%', height: 700},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center'},
});
