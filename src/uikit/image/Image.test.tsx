import {fireEvent, render, screen} from '@testing-library/react-native';
import {Image as NativeImage} from 'react-native';

import {Image, type ImageProps} from './Image';
import {toFastImageProps, toNativeSource} from './imageSource';

const uri = 'https://pictures.example/one.jpg';

it('converts sources for both image views', () => {
  expect(toNativeSource(7)).toBe(7);
  expect(toNativeSource({uri, priority: 'high'})).toEqual({uri, headers: undefined, cache: 'default'});
  expect(toNativeSource({uri, cache: 'cacheOnly'})).toMatchObject({cache: 'force-cache'});
  expect(toFastImageProps({uri, priority: 'high', cache: 'web'}, 'stretch')).toEqual({
    source: {uri, headers: undefined},
    priority: 'high',
    cachePolicy: 'none',
    contentFit: 'fill',
  });
});

it('downsamples remote images, unless the caller sets a different resize method', () => {
  render(
    <>
      {[{uri}, {uri, resizeMethod: 'scale' as const}, {source: 7}].map((props, index) => (
        <Image key={index} testID="image" {...props} />
      ))}
    </>,
  );
  const methods = screen.getAllByTestId('image').map(({props}) => props.resizeMethod);
  expect(methods).toEqual(['resize', 'scale', undefined]);
});

const nothing = {width: undefined, height: undefined};
const size = {width: 30, height: 20};

it.each<{props: ImageProps; event: object; answer?: typeof size; expected: object}>([
  {props: {uri}, event: {}, answer: size, expected: size},
  {props: {uri}, event: {nativeEvent: {source: {width: 1, height: 1}}}, expected: nothing},
  {props: {source: 7}, event: {nativeEvent: {source: size}}, expected: size},
  {props: {source: 7}, event: {nativeEvent: {}}, expected: nothing},
  {props: {uri, fastImage: true}, event: {nativeEvent: {source: size}}, expected: size},
])('reports the size of $props', ({props, event, answer, expected}) => {
  const getSize = jest
    .spyOn(NativeImage, 'getSize')
    .mockImplementation(((_uri: string, onSize: (width: number, height: number) => void, onError: () => void) =>
      answer ? onSize(answer.width, answer.height) : onError()) as typeof NativeImage.getSize);
  const onSizeAvailable = jest.fn();
  render(<Image testID="image" {...props} onSizeAvailable={onSizeAvailable} />);
  fireEvent(screen.getByTestId('image'), 'load', event);
  expect(onSizeAvailable.mock.calls).toEqual([[expected]]);
  getSize.mockRestore();
});
