interface LightDarkColorPair {
  light: string;
  dark: string;
}

/** Light and dark values, keyed by the name of the CSS custom property. */
export const colorCSSRules = new Map<string, LightDarkColorPair>();

export const COLOR_SCHEME_CSS = "body[data-color-scheme='dark'] { color-scheme: dark; }";

export function colorKey(light: string, dark: string): string {
  const text = `${light}${dark}`.replace(/#|rgba\(/g, '');
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  return `--${(hash >>> 0).toString(36)}`;
}

let sheet: string | undefined;

export function getColorCSS(): string {
  if (colorCSSRules.size <= 10) throw new Error('tried to get color CSS before rules where initialized');
  const block = (scheme: keyof LightDarkColorPair) =>
    [...colorCSSRules].map(([key, rule]) => `${key}: ${rule[scheme]};`).join('\n');
  sheet ??= `\n:root {\n${block('light')}\n}\nbody[data-color-scheme='dark'] {\n${block('dark')}\n}\nbody {}\n`;
  return sheet;
}
