import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Button, InfoBox, type InfoBoxType, SnackBar, type SnackBarProps} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const infoBoxTypes: InfoBoxType[] = ['main', 'info', 'success', 'warning', 'comment'];
const sampleSentence = 'The battery has to be swapped before the ride.';

const snackBarSamples: [string, SnackBarProps][] = [
  ['message', {message: 'Saved.'}],
  ['picture', {message: sampleSentence, title: 'Battery', image: {uri: '/__photos/snack.png'}}],
  ['button', {message: 'The vehicle was collected.', buttonText: 'Undo'}],
  ['buttons', {message: 'The vehicle was collected.', buttonText: 'Undo', secondaryButtonText: 'Details'}],
];

export function MessagesSection() {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <>
      {infoBoxTypes.map(type => (
        <GallerySample key={type} title={`InfoBox ${type}`}>
          <InfoBox type={type} message={`One line of type ${type}`} testID={`gallery.infoBox.${type}`} />
        </GallerySample>
      ))}
      <GallerySample title="InfoBox with two and three lines, and without an icon">
        <InfoBox type="info" message={'First line.\nSecond line.'} testID="gallery.infoBox.twoLines" />
        <InfoBox type="info" message={'First line.\nSecond line.\nThird line.'} testID="gallery.infoBox.threeLines" />
        <InfoBox type="info" noIcon message={sampleSentence} testID="gallery.infoBox.noIcon" />
      </GallerySample>
      <Button type="SecondarySmall" testID="gallery.snackBar.switch" onPress={() => setIsVisible(value => !value)}>
        {isVisible ? 'Hide the snack bars' : 'Show the snack bars'}
      </Button>
      {snackBarSamples.map(([name, props]) => (
        <GallerySample key={name} title={`SnackBar: ${name}`}>
          <View testID={`gallery.snackBar.${name}`} style={name === 'buttons' ? styles.tallStage : styles.stage}>
            <SnackBar {...props} visible={isVisible} style={styles.snackBar} />
          </View>
        </GallerySample>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  stage: {height: 92},
  tallStage: {height: 108},
  snackBar: {left: 0, right: 0, top: 0},
});
