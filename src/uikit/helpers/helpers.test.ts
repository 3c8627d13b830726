import {act, renderHook} from '@testing-library/react-native';
import {type LayoutChangeEvent, PixelRatio} from 'react-native';

import {hapticFeedback} from '../../platform/hapticFeedback';
import {FeedbackType, triggerHaptics} from './haptics';
import {scaleByPixelRatio} from './scaleByPixelRatio';
import {useLayoutSize} from './useLayoutSize';

it.each([
  [1.3, 1, 40],
  [0.85, 1, 34],
  [1.3, undefined, 52],
])('scales 40 by the font scale %d, but by no more than %s', (fontScale, cap, size) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  expect(scaleByPixelRatio(40, cap)).toBe(PixelRatio.roundToNearestPixel(size));
});

it('only vibrates if the device supports it', async () => {
  const trigger = jest.spyOn(hapticFeedback, 'trigger').mockRejectedValue(new Error('no vibrator'));
  hapticFeedback.isSupported = false;
  await triggerHaptics(FeedbackType.Light);
  expect(trigger).not.toHaveBeenCalled();
  hapticFeedback.isSupported = true;
  await expect(triggerHaptics(FeedbackType.Light)).rejects.toThrow('no vibrator');
});

it('only updates the size if the layout has changed', () => {
  const sizes: unknown[] = [];
  const {result} = renderHook(() => {
    const layout = useLayoutSize();
    sizes.push(layout[0]);
    return layout;
  });
  const [, onLayout] = result.current;
  const event = {nativeEvent: {layout: {x: 0, y: 0, width: 10, height: 20}}} as LayoutChangeEvent;
  act(() => onLayout(event));
  act(() => onLayout(event));
  expect(new Set(sizes)).toEqual(new Set([{}, {width: 10, height: 20}]));
  expect(result.current[1]).toBe(onLayout);
});
