import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {BatteryIcon} from '../../../components/buttons/BatteryIcon';
import {ButtonBase} from '../../../components/buttons/ButtonBase';
import {ButtonCounter} from '../../../components/buttons/ButtonCounter';
import {ButtonIcon} from '../../../components/buttons/ButtonIcon';
import {ButtonIconSwitch} from '../../../components/buttons/ButtonIconSwitch';
import {ButtonInfo} from '../../../components/buttons/ButtonInfo';
import {ButtonLarge} from '../../../components/buttons/ButtonLarge';
import {ButtonLargeVerticalPane} from '../../../components/buttons/ButtonLargeVerticalPane';
import {ButtonRoundIconCompact} from '../../../components/buttons/ButtonRoundIconCompact';
import {ButtonText} from '../../../components/buttons/ButtonText';
import {NavigationButton} from '../../../components/buttons/NavigationButton';
import {RemoveButton} from '../../../components/buttons/RemoveButton';
import {Colors, Text} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const position = {lat: 54.6872, lng: 25.2797};
const near = {lat: position.lat + 0.0225, lng: position.lng};
const far = {lat: position.lat + 0.108, lng: position.lng};

const noop = () => {};

function FloatingButtonSamples() {
  const [isOn, setIsOn] = useState(true);
  const sharedProps = {iconTint: Colors.content.primary, iconBackgroundColor: Colors.layer.floor1, onPress: noop};
  return (
    <GallerySample title="Floating over maps: plain, with a label, without a shadow, with a switch">
      <View style={styles.row}>
        <ButtonIcon {...sharedProps} iconName="refresh-filled" />
        <ButtonIcon {...sharedProps} iconName="search" labelText={12} />
        <ButtonIcon {...sharedProps} iconName="flash" noShadow isHighlight />
        <ButtonIconSwitch
          iconName="bubble"
          accessibilityLabel="Notes"
          iconTint={Colors.content.primary}
          backgroundColor={Colors.layer.floor1}
          value={isOn}
          onChange={setIsOn}
          testID="gallery.iconSwitch"
        />
      </View>
    </GallerySample>
  );
}

function RoundButtonSamples() {
  const [isSuccessful, setIsSuccessful] = useState(false);
  return (
    <GallerySample title="Round: plain (press for its success mark), pending, disabled, with a notification">
      <View style={styles.row}>
        <ButtonRoundIconCompact
          iconName="refresh-filled"
          textIntlId={$tk.actions.tryAgain}
          isSuccessful={isSuccessful}
          onPress={() => setIsSuccessful(!isSuccessful)}
          testID="gallery.round"
        />
        <ButtonRoundIconCompact iconName="search" textIntlId={$tk.actions.ring} pending onPress={noop} />
        <ButtonRoundIconCompact iconName="search" textIntlId={$tk.actions.lock} disabled onPress={noop} />
        <ButtonRoundIconCompact iconName="bubble" text="Notes" isNotificationDisplayed onPress={noop} />
      </View>
    </GallerySample>
  );
}

function CounterButtonSample() {
  const [value, setValue] = useState(0);
  return (
    <GallerySample title="Counter up to 3">
      <ButtonCounter
        value={value}
        max={3}
        style={value > 0 && styles.counter}
        onIncrement={() => setValue(value + 1)}
        onDecrement={() => setValue(value - 1)}
      />
    </GallerySample>
  );
}

function LargeButtonSamples() {
  const [press, setPress] = useState('not pressed');
  const green = Colors.bg.positivePrimary;
  return (
    <GallerySample title={`Large, with a subtitle, disabled (${press}), and panes of them`}>
      <ButtonLarge intlId={$tk.actions.replaceBattery} iconName="battery-full" color={green} onPress={noop} />
      <ButtonLarge
        intlId={$tk.actions.unlock}
        subtitleIntlId={$tk.actions.vehicleIsFine}
        iconName="check"
        color={green}
        isHighlight
        onPress={noop}
      />
      <ButtonLarge
        intlId={$tk.actions.lock}
        enabled={false}
        onPress={() => setPress('wrong')}
        onDisabledPress={() => setPress('pressed')}
        testID="gallery.disabledLarge"
      />
      <ButtonLargeVerticalPane
        buttons={[
          {intlId: $tk.actions.done, color: green, onPress: noop},
          {intlId: $tk.actions.cancel, color: Colors.bg.dangerPrimary, onPress: noop},
        ]}
      />
      <ButtonLargeVerticalPane
        buttons={[
          {intlId: $tk.actions.lock, color: green, onPress: noop},
          {intlId: $tk.actions.unlock, color: green, onPress: noop},
          {intlId: $tk.actions.ring, color: green, onPress: noop},
        ]}
      />
    </GallerySample>
  );
}

/** Shows the buttons from `src/components`. For buttons from the UI kit, see `ButtonsSection`. */
export const AppButtonsSection = () => (
  <>
    <FloatingButtonSamples />
    <RoundButtonSamples />
    <CounterButtonSample />
    <LargeButtonSamples />
    <GallerySample title="Of the photo input: enabled, disabled, pending">
      <ButtonBase
        isEnabled
        iconName="camera-filled"
        intlId={$tk.actions.addPhoto}
        secondaryIntlId={$tk.actions.addPhotoMaxAmount}
        secondaryIntlValues={{maxAmount: 3}}
        buttonStyle={styles.photoButton}
        onPress={noop}
      />
      <ButtonBase intlId={$tk.actions.addPhoto} buttonStyle={styles.photoButton} onPress={noop} />
      <ButtonBase isEnabled pending intlId={$tk.actions.addPhoto} buttonStyle={styles.photoButton} onPress={noop} />
    </GallerySample>
    <GallerySample title="Text, info, remove">
      <View style={styles.row}>
        <ButtonText variant="primary" iconName="plus" intlId={$tk.actions.add} onPress={noop} />
        <ButtonText intlId={$tk.actions.reset} onPress={noop} />
        <ButtonInfo onPress={noop} />
        <RemoveButton onPress={noop} />
      </View>
    </GallerySample>
    <GallerySample title="Navigation: wide, compact, without a position">
      <View style={styles.row}>
        <NavigationButton iconName="route" userPosition={position} endPosition={near} testID="gallery.near" />
        <NavigationButton
          type="compact"
          iconName="route"
          userPosition={position}
          endPosition={far}
          testID="gallery.far"
        />
        <NavigationButton iconName="route" endPosition={far} />
      </View>
    </GallerySample>
    <GallerySample title="Battery at 33, 34 and 68 percent">
      <View style={styles.row}>
        {[33, 34, 68].map(charge => (
          <View key={charge} style={styles.battery}>
            <BatteryIcon charge={charge} />
            <Text type="BodySRegular">{charge}</Text>
          </View>
        ))}
      </View>
    </GallerySample>
  </>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16},
  counter: {width: 200},
  photoButton: {backgroundColor: Colors.bg.neutralSecondary},
  battery: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
