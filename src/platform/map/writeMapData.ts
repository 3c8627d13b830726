import type {MapSourceProps} from './map.types';

const LONG_COLOR = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i;

/** Writes the data for the phone's engine, which does not know colours of eight digits. */
export function writeMapData(data: MapSourceProps['data']): string {
  return JSON.stringify(data, (_key, value: unknown) => {
    const digits = typeof value === 'string' && value.length === 9 ? LONG_COLOR.exec(value) : null;
    if (!digits) return value;
    const [red, green, blue, alpha] = digits.slice(1).map(pair => parseInt(pair, 16));
    return `rgba(${red},${green},${blue},${Math.round((alpha! / 255) * 1000) / 1000})`;
  });
}
