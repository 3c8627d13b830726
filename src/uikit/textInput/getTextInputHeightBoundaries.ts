import {scaleByPixelRatio} from '../helpers/scaleByPixelRatio';

type TextInputHeightOptions = {
  lineHeight: number;
  minNumberOfLines?: number;
  maxNumberOfLines?: number;
  multiline?: boolean;
  scale: boolean;
  maxFontSizeMultiplier?: number | null;
};

type TextInputHeightBoundaries = {minHeight: number; maxHeight?: number; height?: number};

export function getTextInputHeightBoundaries({
  lineHeight,
  minNumberOfLines,
  maxNumberOfLines,
  multiline,
  scale,
  maxFontSizeMultiplier,
}: TextInputHeightOptions): TextInputHeightBoundaries {
  const base = scale ? scaleByPixelRatio(lineHeight, maxFontSizeMultiplier ?? 1) : lineHeight;
  if (!multiline) return {minHeight: base, maxHeight: base, height: base};
  const minLines = Math.max(minNumberOfLines ?? 1, 1);
  const minHeight = minLines * base;
  if (maxNumberOfLines === undefined || maxNumberOfLines === null) return {minHeight};
  return {minHeight, maxHeight: Math.max(maxNumberOfLines, minLines) * base};
}
