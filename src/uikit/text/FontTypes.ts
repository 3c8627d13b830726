import type {TextStyle} from 'react-native';

import {FontFaces} from './FontFaces';

const tabular: Pick<TextStyle, 'fontVariant'> = {fontVariant: ['tabular-nums']};

export const FontTypes = {
  HeadingXS: {fontFamily: FontFaces['InterVar-Semibold-20'], fontSize: 20, lineHeight: 24, letterSpacing: -0.272},
  HeadingS: {fontFamily: FontFaces['InterVar-Semibold-24'], fontSize: 24, lineHeight: 30, letterSpacing: -0.304},
  HeadingM: {fontFamily: FontFaces['InterVar-Semibold-28'], fontSize: 28, lineHeight: 36, letterSpacing: -0.32},
  HeadingL: {fontFamily: FontFaces['InterVar-Semibold-32'], fontSize: 36, lineHeight: 44, letterSpacing: -0.352},
  HeadingXL: {fontFamily: FontFaces['InterVar-Semibold-32'], fontSize: 40, lineHeight: 48, letterSpacing: -0.352},
  Heading2XL: {fontFamily: FontFaces['InterVar-Semibold-32'], fontSize: 48, lineHeight: 56, letterSpacing: -0.352},
  BodyLRegular: {fontFamily: FontFaces['InterVar-Regular-18'], fontSize: 18, lineHeight: 24, letterSpacing: -0.224},
  BodyLAccent: {fontFamily: FontFaces['InterVar-Semibold-18'], fontSize: 18, lineHeight: 24, letterSpacing: -0.224},
  BodyCompactLRegular: {fontFamily: FontFaces['InterVar-Regular-18'], fontSize: 18, lineHeight: 22, letterSpacing: -0.224},
  BodyCompactLAccent: {fontFamily: FontFaces['InterVar-Semibold-18'], fontSize: 18, lineHeight: 22, letterSpacing: -0.224},
  BodyMRegular: {fontFamily: FontFaces['InterVar-Regular-16'], fontSize: 16, lineHeight: 24, letterSpacing: -0.176},
  BodyMAccent: {fontFamily: FontFaces['InterVar-Semibold-16'], fontSize: 16, lineHeight: 24, letterSpacing: -0.176},
  BodyCompactMRegular: {fontFamily: FontFaces['InterVar-Regular-16'], fontSize: 16, lineHeight: 20, letterSpacing: -0.176},
  BodyCompactMAccent: {fontFamily: FontFaces['InterVar-Semibold-16'], fontSize: 16, lineHeight: 20, letterSpacing: -0.176},
  BodySRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 14, lineHeight: 20, letterSpacing: -0.096},
  BodySAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 14, lineHeight: 20, letterSpacing: -0.096},
  BodyCompactSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 14, lineHeight: 18, letterSpacing: -0.096},
  BodyCompactSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 14, lineHeight: 18, letterSpacing: -0.096},
  BodyXSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 12, lineHeight: 16, letterSpacing: 0},
  BodyXSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 12, lineHeight: 16, letterSpacing: 0},
  BodyCompactXSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 12, lineHeight: 14, letterSpacing: 0},
  BodyCompactXSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 12, lineHeight: 14, letterSpacing: 0},
  BodyTabularLRegular: {fontFamily: FontFaces['InterVar-Regular-18'], fontSize: 18, lineHeight: 24, letterSpacing: -0.464, ...tabular},
  BodyTabularLAccent: {fontFamily: FontFaces['InterVar-Semibold-18'], fontSize: 18, lineHeight: 24, letterSpacing: -0.464, ...tabular},
  BodyTabularLCompactRegular: {fontFamily: FontFaces['InterVar-Regular-18'], fontSize: 18, lineHeight: 22, letterSpacing: -0.464, ...tabular},
  BodyTabularLCompactAccent: {fontFamily: FontFaces['InterVar-Semibold-18'], fontSize: 18, lineHeight: 22, letterSpacing: -0.464, ...tabular},
  BodyTabularMRegular: {fontFamily: FontFaces['InterVar-Regular-16'], fontSize: 16, lineHeight: 24, letterSpacing: -0.416, ...tabular},
  BodyTabularMAccent: {fontFamily: FontFaces['InterVar-Semibold-16'], fontSize: 16, lineHeight: 24, letterSpacing: -0.416, ...tabular},
  BodyTabularMCompactRegular: {fontFamily: FontFaces['InterVar-Regular-16'], fontSize: 16, lineHeight: 20, letterSpacing: -0.416, ...tabular},
  BodyTabularMCompactAccent: {fontFamily: FontFaces['InterVar-Semibold-16'], fontSize: 16, lineHeight: 20, letterSpacing: -0.416, ...tabular},
  BodyTabularSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 14, lineHeight: 20, letterSpacing: -0.336, ...tabular},
  BodyTabularSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 14, lineHeight: 20, letterSpacing: -0.336, ...tabular},
  BodyTabularSCompactRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 14, lineHeight: 18, letterSpacing: -0.336, ...tabular},
  BodyTabularSCompactAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 14, lineHeight: 18, letterSpacing: -0.336, ...tabular},
  BodyTabularXSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 12, lineHeight: 16, letterSpacing: -0.24, ...tabular},
  BodyTabularXSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 12, lineHeight: 16, letterSpacing: -0.24, ...tabular},
  BodyTabularXSCompactRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 12, lineHeight: 14, letterSpacing: -0.24, ...tabular},
  BodyTabularXSCompactAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 12, lineHeight: 14, letterSpacing: -0.24, ...tabular},
  BodyTabular2XSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 10, lineHeight: 14, letterSpacing: -0.08, ...tabular},
  BodyTabular2XSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 10, lineHeight: 14, letterSpacing: -0.08, ...tabular},
  BodyTabular2XSCompactRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 10, lineHeight: 12, letterSpacing: -0.08, ...tabular},
  BodyTabular2XSCompactAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 10, lineHeight: 12, letterSpacing: -0.08, ...tabular},
  Body2XSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 10, lineHeight: 14, letterSpacing: 0.16},
  Body2XSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 10, lineHeight: 14, letterSpacing: 0.16},
  BodyCompact2XSRegular: {fontFamily: FontFaces['InterVar-Regular-14'], fontSize: 10, lineHeight: 12, letterSpacing: 0.16},
  BodyCompact2XSAccent: {fontFamily: FontFaces['InterVar-Semibold-14'], fontSize: 10, lineHeight: 12, letterSpacing: 0.16},
} satisfies Record<string, TextStyle>;

export type FontTypeName = keyof typeof FontTypes;
export type FontSizeName = 'L' | 'M' | 'S' | 'XS' | '2XS';
