import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, getHitSlop, Text} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {QrScannerContext} from './QrScannerContext';
import {QrScannerZoomValue} from './QrScannerZoomValue';

export const ZOOM_BUTTON_SIZE = 40;

export function ZoomControls() {
  const {zoom, setZoom} = useContext(QrScannerContext);
  return (
    <View accessibilityRole="radiogroup">
      {Object.values(QrScannerZoomValue).map(value => {
        const isChosen = value === zoom;
        return (
          <TouchableArea
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            hitSlop={getHitSlop(4)}
            style={styles.button}
            onPress={() => setZoom(value)}
          >
            <View style={[styles.circle, isChosen && styles.chosen]}>
              <Text type="BodyXSAccent" color={isChosen ? Colors.bg.warningPrimary : Colors.white}>
                {isChosen ? `${value}×` : `${value}`}
              </Text>
            </View>
          </TouchableArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    width: ZOOM_BUTTON_SIZE,
    height: ZOOM_BUTTON_SIZE,
    marginVertical: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white300,
  },
  chosen: {width: 36, height: 36, borderRadius: 18},
});
