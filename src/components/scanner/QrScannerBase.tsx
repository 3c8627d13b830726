import {type ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {SafeAreaView} from 'react-native-safe-area-context';

import type {VehicleIdentifierData} from '../../rdx/camera/VehicleIdentifierData';
import type {TextProps} from '../../uikit';
import {SelectorSwitch, type SelectorSwitchProps} from '../rows/SelectorSwitch';
import {StatusBar} from '../screen/StatusBar';
import {QrScanner} from './QrScanner';
import {QrScannerBackButton} from './QrScannerBackButton';
import {QrScannerControls} from './QrScannerControls';
import {QrScannerErrorDialog} from './QrScannerErrorDialog';
import {QrScannerInstructions} from './QrScannerInstructions';
import {QrScannerProvider, type QrScannerProviderProps} from './QrScannerProvider';
import {useKeyboardHeight} from './useKeyboardHeight';
import {ZOOM_BUTTON_SIZE, ZoomControls} from './ZoomControls';

export interface QrScannerBaseProps<SwitchValue> extends Pick<
  QrScannerProviderProps,
  | 'isScannerEnabled'
  | 'isCovered'
  | 'isCodeFinished'
  | 'isFrameVINAllowed'
  | 'isInputAllowed'
  | 'isZoomAllowed'
  | 'barcodeTypes'
> {
  onVehicleIdentifierDataReceived: (data: VehicleIdentifierData) => void;
  scannerTextIntlId?: string;
  scannerTextIntlValues?: TextProps['intlValues'];
  /** Height of the screen's own content at the bottom. The scanner's controls are placed above that content. */
  bottomMargin?: number;
  maskBackgroundColor?: string;
  /** Lets the worker switch between two modes, such as "put on hold" and "move to collected". */
  switchSelector?: SelectorSwitchProps<SwitchValue>;
  /** Rendered on top of the camera view. */
  children?: ReactNode;
}

/** Distance between the scanner's controls and the edges of the screen. */
export const CONTROLS_MARGIN = 24;

/** Three zoom buttons with gaps of 8. */
const ZOOM_CONTROLS_HEIGHT = 3 * ZOOM_BUTTON_SIZE + 2 * 8;

/** Full-screen scanner with a flashlight button, zoom controls and a field for typing a code. */
export function QrScannerBase<SwitchValue>({
  onVehicleIdentifierDataReceived,
  scannerTextIntlId,
  scannerTextIntlValues,
  bottomMargin = 0,
  maskBackgroundColor,
  switchSelector,
  isZoomAllowed = true,
  children,
  ...providerProps
}: QrScannerBaseProps<SwitchValue>) {
  const {width, height} = useWindowDimensions();
  const {keyboardHeight, duration} = useKeyboardHeight();
  const bottom = keyboardHeight ? keyboardHeight + CONTROLS_MARGIN : Math.max(CONTROLS_MARGIN, bottomMargin);
  // Center the zoom buttons between the edge of the screen and the cutout.
  const approximateCutoutSize = 0.7 * Math.min(width, height);
  const spaceBesideCutout = (width - approximateCutoutSize) / 2;
  const zoomPosition = {left: (spaceBesideCutout - ZOOM_BUTTON_SIZE) / 2, top: (height - ZOOM_CONTROLS_HEIGHT) / 2};
  return (
    <QrScannerProvider
      {...providerProps}
      isZoomAllowed={isZoomAllowed}
      onIdentifierDataReceived={onVehicleIdentifierDataReceived}
    >
      <View collapsable={false} style={styles.screen} testID={$tid.components.QrScannerBase.view}>
        <QrScanner maskBackgroundColor={maskBackgroundColor} />
        <SafeAreaView style={styles.overlay}>
          <StatusBar themeBehaviour="always-light" />
          <View style={styles.safeArea}>
            <View style={styles.content}>
              <QrScannerInstructions intlId={scannerTextIntlId} intlValues={scannerTextIntlValues} />
              <QrScannerBackButton />
              {switchSelector?.options && (
                <View style={styles.switch}>
                  <SelectorSwitch {...switchSelector} variant="darkTransparency" />
                </View>
              )}
            </View>
            <Animated.View
              style={[styles.controls, {bottom, transitionProperty: 'bottom', transitionDuration: duration}]}
            >
              <QrScannerControls />
            </Animated.View>
          </View>
        </SafeAreaView>
        <QrScannerErrorDialog />
        {children}
        {isZoomAllowed && (
          <View style={[styles.zoom, zoomPosition]}>
            <ZoomControls />
          </View>
        )}
      </View>
    </QrScannerProvider>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  overlay: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  safeArea: {flex: 1, pointerEvents: 'box-none'},
  content: {flex: 1, marginHorizontal: CONTROLS_MARGIN, pointerEvents: 'box-none'},
  switch: {position: 'absolute', top: '18%', left: 0, right: 0},
  controls: {position: 'absolute', left: 0, right: 0, flexDirection: 'row', pointerEvents: 'box-none'},
  zoom: {position: 'absolute', pointerEvents: 'box-none'},
});
