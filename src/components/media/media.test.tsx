import {act, fireEvent, renderHook, screen} from '@testing-library/react-native';
import {ScrollView} from 'react-native';

import {renderInApp} from '../../testing/renderInApp';
import {getFirstVisibleIndicatorIndex} from './getFirstVisibleIndicatorIndex';
import {isVideoContent} from './isVideoContent';
import {MediaCarousel} from './MediaCarousel';
import {MediaCarouselImage} from './MediaCarouselImage';
import {useImageRetry} from './useImageRetry';

it('keeps the current dot in the middle, except near the ends', () => {
  const pages = [0, 1, 2, 3, 4, 5, 6, 7];
  expect(pages.map(page => getFirstVisibleIndicatorIndex(page, 8, 5))).toEqual([0, 0, 0, 1, 2, 3, 3, 3]);
  expect(getFirstVisibleIndicatorIndex(4, 5, 5)).toBe(0);
});

it.each([
  ['https://a.example/ride.mp4', true],
  ['file:///ride.mov', true],
  ['ride.MP4', false],
  ['ride.mp4?size=2', false],
])('%s is a video: %s', (mediaUri, isVideo) => {
  expect(isVideoContent(mediaUri)).toBe(isVideo);
});

it('retries a failed image after a second, up to three times', () => {
  jest.useFakeTimers();
  const {result, rerender} = renderHook(useImageRetry, {initialProps: {}});
  const failAndWait = (duration: number) => {
    act(() => {
      result.current.handleError();
      jest.advanceTimersByTime(duration);
    });
    return result.current.retryCount;
  };
  expect(failAndWait(999)).toBe(0);
  expect([1000, 1000, 1000, 5000].map(failAndWait)).toEqual([1, 2, 3, 3]);
  rerender({isEnabled: false, maxRetries: 9});
  expect(failAndWait(5000)).toBe(3);
  jest.useRealTimers();
});

it('loads only the images near the current page', () => {
  const media = Array.from({length: 300}, (_, index) => ({mediaUri: `${index}.png`}));
  // Many phones have a fractional width. If it were rounded, the error would add up over the pages.
  const width = 100.9;
  renderInApp(<MediaCarousel media={media} width={width} initialIndex={200} />);
  const getLoaded = () => screen.UNSAFE_getAllByType(MediaCarouselImage).map(({props}) => props.id as number);
  expect(getLoaded()).toEqual([198, 199, 200, 201, 202]);
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'momentumScrollEnd', {nativeEvent: {contentOffset: {x: 201 * width}}});
  expect(getLoaded()).toEqual([199, 200, 201, 202, 203]);
});

it.each([
  [0, 0],
  [399, 0],
  [400.4, 1],
  [2000, 2],
])('a scroll that ends at %d shows page %d', (x, index) => {
  const onChange = jest.fn();
  const media = ['a.png', 'b.png', 'a.png'].map(mediaUri => ({mediaUri}));
  renderInApp(<MediaCarousel media={media} width={400.6} onChange={onChange} />);
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'momentumScrollEnd', {nativeEvent: {contentOffset: {x, y: 0}}});
  expect(onChange.mock.calls).toEqual([[index]]);
});
