import {interpolate} from 'react-native-reanimated';

interface SvgMorphStage {
  /** One progress value for each path, in ascending order. The morph reaches the path at that value. */
  progressRange: number[];
  /** The paths must consist of the same commands, because only the numbers are interpolated. */
  paths: string[];
}

// Paths for a 24 × 24 view box. The arrow collapses into a bar, and the bar then turns into a check mark.
const arrowSvgMorphStart = 'M12 4L10.6 5.4L16.2 11L4 11L4 13L16.2 13L10.6 18.6L12 20L20 12Z';
const arrowSvgMorphEnd = 'M20 11L16.2 11L16.2 11L4 11L4 13L16.2 13L16.2 13L20 13L20 12Z';
const checkSvgMorphStart = 'M9 11L4 11L4 13L9 13L20 13L20 11Z';
const checkSvgMorphEnd = 'M9 16.2L4.8 12L3.4 13.4L9 19L21 7L19.6 5.6Z';

export const svgMorphStages = {
  standard: [
    {progressRange: [0, 0.5], paths: [arrowSvgMorphStart, arrowSvgMorphEnd]},
    {progressRange: [0.5, 1], paths: [checkSvgMorphStart, checkSvgMorphEnd]},
  ],
} satisfies Record<string, SvgMorphStage[]>;

export type SlidingButtonVariant = keyof typeof svgMorphStages;

function interpolatePath(progress: number, {progressRange, paths}: SvgMorphStage): string {
  'worklet';
  const numbersOfPaths = paths.map(path => (path.match(/-?[\d.]+/g) ?? []).map(Number));
  // Keep the commands of the first path, and replace its numbers one after the other.
  let position = 0;
  return (paths[0] ?? '').replace(/-?[\d.]+/g, () => {
    const valuesAtPosition = numbersOfPaths.map(numbers => numbers[position] ?? 0);
    position += 1;
    return String(interpolate(progress, progressRange, valuesAtPosition, 'clamp'));
  });
}

/** Returns the path at the given progress, or an empty string if the progress is past the last stage. */
export function interpolateSvgMorphPath(stages: SvgMorphStage[], progress: number): string {
  'worklet';
  const stage = stages.find(({progressRange}) => (progressRange.at(-1) ?? 0) >= progress);
  return stage ? interpolatePath(progress, stage) : '';
}
