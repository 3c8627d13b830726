import {type ComponentType, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {type BinarySwitchProps, CheckBox, RadioButton, Text, Toggle} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const switchComponents: Record<string, ComponentType<BinarySwitchProps>> = {CheckBox, RadioButton, Toggle};

function SwitchSamples({name}: {name: string}) {
  const Switch = switchComponents[name]!;
  const [value, setValue] = useState(false);
  const testID = `gallery.switch.${name}`;
  return (
    <GallerySample title={`${name}: to switch, on, off, on and off while disabled`}>
      <View style={styles.row}>
        <Switch testID={testID} accessibilityLabel={name} value={value} onValueChange={setValue} />
        <Switch testID={`${testID}.on`} accessibilityLabel="on" value />
        <Switch testID={`${testID}.off`} accessibilityLabel="off" />
        <Switch testID={`${testID}.disabledOn`} accessibilityLabel="on, disabled" value disabled />
        <Switch testID={`${testID}.disabledOff`} accessibilityLabel="off, disabled" disabled />
      </View>
    </GallerySample>
  );
}

/** Shows that a toggle with `onPress` doesn't change by itself. This one only changes on every second press. */
function ToggleWithPressHandler() {
  const [pressCount, setPressCount] = useState(0);
  return (
    <GallerySample title="Toggle with a press handler that switches at every second press">
      <View style={styles.row}>
        <Toggle
          testID="gallery.switch.onPress"
          accessibilityLabel="every second press"
          value={Math.floor(pressCount / 2) % 2 === 1}
          onPress={() => setPressCount(count => count + 1)}
        />
        <Text testID="gallery.switch.pressCount">{`Pressed: ${pressCount}`}</Text>
      </View>
    </GallerySample>
  );
}

export function SwitchesSection() {
  return (
    <>
      {Object.keys(switchComponents).map(name => (
        <SwitchSamples key={name} name={name} />
      ))}
      <ToggleWithPressHandler />
    </>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: 24}});
