import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {BugButtonGateway} from '../../app/bugButton/BugButtonGateway';
import {isPreliveStage} from '../../app/config/stage';
import {TouchableArea} from '../../components/buttons/TouchableArea';
import {InertView} from '../../components/layers/InertView';
import {Section} from '../../components/screen/Section';
import {toggleBugButtonAction} from '../../rdx/bugButton/actions';
import {selectIsBugButtonVisible} from '../../rdx/bugButton/selectors';
import {setChargerFeatureFlag} from '../../rdx/charger/actions';
import {
  selectIsAreasStatisticsEnabled,
  selectIsBatteryRepairEnabled,
  selectIsPasswordResetEnabled,
  selectIsVehicleBeaconSearchEnabled,
} from '../../rdx/charger/selectors';
import type {RootState} from '../../rdx/rootState';
import {Text, Toggle} from '../../uikit';

const intlIds = $tk.views.Profile;

interface FeatureFlagSwitchProps {
  name: 'vehicleBeaconSearch' | 'areasStatistics' | 'passwordReset' | 'batteryRepair';
  intlId: string;
  selectIsEnabled: (state: RootState) => boolean;
}

const featureFlags: FeatureFlagSwitchProps[] = [
  {
    name: 'vehicleBeaconSearch',
    intlId: intlIds.vehicleBeaconSearch,
    selectIsEnabled: selectIsVehicleBeaconSearchEnabled,
  },
  {name: 'areasStatistics', intlId: intlIds.areasStatistics, selectIsEnabled: selectIsAreasStatisticsEnabled},
  {name: 'passwordReset', intlId: intlIds.resetPasswordToggle, selectIsEnabled: selectIsPasswordResetEnabled},
  {name: 'batteryRepair', intlId: intlIds.batteryRepair, selectIsEnabled: selectIsBatteryRepairEnabled},
];

interface SettingsSwitchRowProps {
  intlId: string;
  isOn: boolean;
  onPress: () => void;
  testID: string;
}

const SettingsSwitchRow = ({intlId, isOn, ...touchableProps}: SettingsSwitchRowProps) => (
  <TouchableArea accessibilityRole="switch" aria-checked={isOn} style={styles.row} {...touchableProps}>
    <Text type="BodyMRegular" intlId={intlId} style={styles.label} />
    <InertView style={styles.switch}>
      <Toggle value={isOn} />
    </InertView>
  </TouchableArea>
);

function BugButtonSwitch() {
  const dispatch = useDispatch();
  const isBugButtonVisible = useSelector(selectIsBugButtonVisible);
  return (
    <SettingsSwitchRow
      intlId={intlIds.bugButton}
      isOn={isBugButtonVisible}
      onPress={() => dispatch(toggleBugButtonAction())}
      testID={$tid.screens.SettingsScreen.bugButtonToggle}
    />
  );
}

function FeatureFlagSwitch({name, intlId, selectIsEnabled}: FeatureFlagSwitchProps) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(selectIsEnabled);
  return (
    <SettingsSwitchRow
      intlId={intlId}
      isOn={isEnabled}
      onPress={() => dispatch(setChargerFeatureFlag({[name]: {enabled: !isEnabled}}))}
      testID={`screens.SettingsScreen.flag.${name}`}
    />
  );
}

/**
 * Contains a switch that shows or hides the button for reporting bugs. On the prelive stage, testers can also turn on
 * features that the server hasn't enabled for them.
 */
export const SwitchesSection = () => (
  <Section>
    <BugButtonGateway>
      <BugButtonSwitch />
    </BugButtonGateway>
    {isPreliveStage() && featureFlags.map(flag => <FeatureFlagSwitch key={flag.name} {...flag} />)}
  </Section>
);

const styles = StyleSheet.create({
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  label: {flexShrink: 1},
  switch: {pointerEvents: 'none'},
});
