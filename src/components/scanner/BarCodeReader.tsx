import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';

import {appConfig} from '../../app/config/appConfig';
import {isPreliveStage} from '../../app/config/stage';
import type {ScannableCodeType, ScannedCode} from '../../platform/camera/CameraView.types';
import {CodeInput} from '../../platform/camera/CodeInput';
import {Camera} from './Camera';
import {createCutout} from './createCutout';
import {NoCameraPlaceholder} from './NoCameraPlaceholder';
import {useHasBackCamera} from './useHasBackCamera';
import {usePinchZoom} from './usePinchZoom';

interface BarCodeReaderProps {
  onBarCodeRead: (code: ScannedCode) => void;
  enabled?: boolean;
  isFlashLightOn: boolean;
  zoom: number;
  /** Called while the worker pinches. */
  onZoomChange: (zoom: number) => void;
  codeTypes: readonly ScannableCodeType[];
}

/** Distance from the top of the field for typing a code to the bottom of the cutout. */
const CODE_INPUT_OFFSET = 50;

const {localDevelopment, apiUrlSuffix} = appConfig;
const isTestCodeInputEnabled = isPreliveStage() && (__DEV__ || localDevelopment.hosts.includes(apiUrlSuffix));

export function BarCodeReader({
  onBarCodeRead,
  enabled = true,
  isFlashLightOn,
  zoom,
  onZoomChange,
  codeTypes,
}: BarCodeReaderProps) {
  const hasCamera = useHasBackCamera();
  const pinch = usePinchZoom(zoom, onZoomChange);
  const {width, height} = useWindowDimensions();

  const onCodesRead = ([code]: ScannedCode[]) => {
    if (enabled && code?.data) onBarCodeRead(code);
  };
  const onCodeTyped = (data: string) => {
    const [x, y] = [width / 2, height / 2];
    onCodesRead([{data, boundingBox: {left: x, right: x, top: y, bottom: y}}]);
  };
  const {position, size} = createCutout(width, height);
  return (
    <GestureDetector gesture={pinch}>
      <View style={StyleSheet.absoluteFill}>
        {hasCamera ? (
          <Camera
            isActive={enabled}
            isTorchOn={isFlashLightOn}
            zoom={zoom}
            codeTypes={codeTypes}
            onCodesRead={onCodesRead}
          />
        ) : (
          <NoCameraPlaceholder />
        )}
        {isTestCodeInputEnabled && (
          <CodeInput
            onSubmit={onCodeTyped}
            // Inside the cutout. Below it, the scanner's buttons would cover the field on short screens.
            top={position.y + size - CODE_INPUT_OFFSET}
            testID={$tid.components.Camera.barCodeInput}
          />
        )}
      </View>
    </GestureDetector>
  );
}
