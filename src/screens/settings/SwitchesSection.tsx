import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {BugButtonGateway} from '../../app/bugButton/BugButtonGateway';
import {isPreliveStage} from '../../app/config/stage';
import {TouchableArea} from '../../components/buttons/TouchableArea';
import {OutOfReach} from '../../components/layers/OutOfReach';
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

const texts = $tk.views.Profile;

const flags = [
  ['vehicleBeaconSearch', texts.vehicleBeaconSearch, selectIsVehicleBeaconSearchEnabled],
  ['areasStatistics', texts.areasStatistics, selectIsAreasStatisticsEnabled],
  ['passwordReset', texts.resetPasswordToggle, selectIsPasswordResetEnabled],
  ['batteryRepair', texts.batteryRepair, selectIsBatteryRepairEnabled],
] as const;

interface SwitchLineProps {
  intlId: string;
  isOn: boolean;
  onPress: () => void;
  testID: string;
}

const SwitchLine = ({intlId, isOn, ...touchableProps}: SwitchLineProps) => (
  <TouchableArea accessibilityRole="switch" aria-checked={isOn} style={styles.row} {...touchableProps}>
    <Text type="BodyMRegular" intlId={intlId} style={styles.label} />
    <OutOfReach style={styles.switch}>
      <Toggle value={isOn} />
    </OutOfReach>
  </TouchableArea>
);

function BugButtonSwitch() {
  const dispatch = useDispatch();
  return (
    <SwitchLine
      intlId={texts.bugButton}
      isOn={useSelector(selectIsBugButtonVisible)}
      onPress={() => dispatch(toggleBugButtonAction())}
      testID={$tid.screens.SettingsScreen.bugButtonToggle}
    />
  );
}

interface FlagSwitchProps {
  name: (typeof flags)[number][0];
  intlId: string;
  selectIsEnabled: (state: RootState) => boolean;
}

function FlagSwitch({name, intlId, selectIsEnabled}: FlagSwitchProps) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(selectIsEnabled);
  return (
    <SwitchLine
      intlId={intlId}
      isOn={isEnabled}
      onPress={() => dispatch(setChargerFeatureFlag({[name]: {enabled: !isEnabled}}))}
      testID={`screens.SettingsScreen.flag.${name}`}
    />
  );
}

/** The bug button, and for testers the features that the server has not switched on for them. */
export const SwitchesSection = () => (
  <Section>
    <BugButtonGateway>
      <BugButtonSwitch />
    </BugButtonGateway>
    {isPreliveStage() &&
      flags.map(([name, intlId, selectIsEnabled]) => (
        <FlagSwitch key={name} name={name} intlId={intlId} selectIsEnabled={selectIsEnabled} />
      ))}
  </Section>
);

const styles = StyleSheet.create({
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  label: {flexShrink: 1},
  switch: {pointerEvents: 'none'},
});
