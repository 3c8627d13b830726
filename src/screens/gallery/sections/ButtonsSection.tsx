import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Button, ButtonAnimationType, type ButtonProps, type ButtonTypeName, ButtonTypes, Text} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const states: [string, ButtonProps][] = [
  ['normal', {}],
  ['pressed', {pressed: true}],
  ['pending', {pending: true}],
  ['disabled', {disabled: true}],
  ['icon', {iconName: 'scooter'}],
];

export function ButtonsSection() {
  const [pressCount, setPressCount] = useState(0);
  const countPress = () => setPressCount(count => count + 1);
  return (
    <>
      <Text type="BodySRegular" testID="gallery.button.pressCount">{`Pressed: ${pressCount}`}</Text>
      {(Object.keys(ButtonTypes) as ButtonTypeName[]).map(type => (
        <GallerySample key={type} title={type}>
          <View style={styles.row}>
            {states.map(([state, props]) => (
              <Button
                key={state}
                type={type}
                testID={`gallery.button.${type}.${state}`}
                onPress={countPress}
                {...props}
              >
                {state}
              </Button>
            ))}
          </View>
        </GallerySample>
      ))}
      <GallerySample title="Disabled and pending; an icon alone; a long label">
        <View style={styles.row}>
          <Button disabled pending testID="gallery.button.disabledPending" onPress={countPress}>
            disabled
          </Button>
          <Button type="Danger" iconName="close" accessibilityLabel="Close" testID="gallery.button.iconAlone" />
        </View>
        <Button testID="gallery.button.long">
          A label that is too long for one line of a phone goes on in the next line
        </Button>
      </GallerySample>
      <GallerySample title="Feedback by the touchable">
        <View style={styles.row}>
          {[ButtonAnimationType.opacity, ButtonAnimationType.native].map(animationType => (
            <Button
              key={animationType}
              type="Secondary"
              iconName="refresh"
              animationType={animationType}
              testID={`gallery.button.${animationType}`}
              onPress={countPress}
            >
              {animationType}
            </Button>
          ))}
        </View>
      </GallerySample>
    </>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8}});
