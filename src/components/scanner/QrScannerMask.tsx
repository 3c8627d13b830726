import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Path, Svg} from 'react-native-svg';

import {Config} from '../../rdx/camera/QrScannerConfig';
import {Colors} from '../../uikit';
import type {ScannerCutout} from './createCutout';

interface QrScannerMaskProps {
  cutout: ScannerCutout;
  maskBackgroundColor?: string;
}

const {borderRadius: radius, cornerLength, cornerWidth} = Config;

function createMaskSvgPath(width: number, height: number, {position: {x, y}, size}: ScannerCutout): string {
  const side = size - 2 * radius;
  const arc = (dx: number, dy: number) => `a${radius},${radius} 0 0 1 ${dx},${dy}`;
  const hole = `M${x + radius},${y}h${side}${arc(radius, radius)}v${side}${arc(-radius, radius)}h${-side}${arc(-radius, -radius)}v${-side}${arc(radius, -radius)}z`;
  return `M0,0h${width}v${height}h${-width}z${hole}`;
}

/** Dims the camera view, except for the cutout where codes are read. */
export function QrScannerMask({cutout, maskBackgroundColor = Colors.transparent800}: QrScannerMaskProps) {
  const window = useWindowDimensions();
  const {top} = useSafeAreaInsets();
  const height = window.height + top;
  const {position, size} = cutout;
  return (
    <View style={styles.mask}>
      <Svg width={window.width} height={height}>
        <Path d={createMaskSvgPath(window.width, height, cutout)} fill={maskBackgroundColor} fillRule="evenodd" />
      </Svg>
      <View style={[styles.cutout, {left: position.x, top: position.y, width: size, height: size}]}>
        <View style={[styles.corner, styles.topLeft]} />
        <View style={[styles.corner, styles.topRight]} />
        <View style={[styles.corner, styles.bottomLeft]} />
        <View style={[styles.corner, styles.bottomRight]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
  cutout: {position: 'absolute'},
  corner: {position: 'absolute', width: cornerLength, height: cornerLength, borderColor: Colors.white},
  topLeft: {top: 0, left: 0, borderTopWidth: cornerWidth, borderLeftWidth: cornerWidth, borderTopLeftRadius: radius},
  topRight: {
    top: 0,
    right: 0,
    borderTopWidth: cornerWidth,
    borderRightWidth: cornerWidth,
    borderTopRightRadius: radius,
  },
  bottomLeft: {
    bottom: 0,
    left: 0,
    borderBottomWidth: cornerWidth,
    borderLeftWidth: cornerWidth,
    borderBottomLeftRadius: radius,
  },
  bottomRight: {
    bottom: 0,
    right: 0,
    borderBottomWidth: cornerWidth,
    borderRightWidth: cornerWidth,
    borderBottomRightRadius: radius,
  },
});
