import {processColor} from 'react-native';

/** Replaces the color placeholders in the template. The spinner is always opaque, so the color's opacity is ignored. */
export function getColorizedSpinnerString(template: string, color: string): string {
  const argb = Number(processColor(color) ?? 0);
  const channel = (shift: number) => String(((argb >> shift) & 255) / 255);
  return template.replace('%RED%', channel(16)).replace('%GREEN%', channel(8)).replace('%BLUE%', channel(0));
}
