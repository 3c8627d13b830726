import {render, screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';

import {getColorizedSpinnerString} from './getColorizedSpinnerString';
import {Spinner} from './Spinner';
import {spinnerAnimationTemplate} from './spinnerAnimationTemplate';

it.each([
  ['rgba(0, 110, 55, 0.83)', '0 0.43137254901960786 0.21568627450980393'],
  ['rgba(73, 255, 164, 0.49)', '0.28627450980392155 1 0.6431372549019608'],
  ['#FFFFFF', '1 1 1'],
  ['transparent', '0 0 0'],
])('fills the placeholders with the channels of %s', (color, channels) => {
  expect(getColorizedSpinnerString('%RED% %GREEN% %BLUE%', color)).toBe(channels);
});

it('ignores the size in `style`, and keeps its animation if only the size changes', () => {
  const source = () => screen.UNSAFE_getByProps({resizeMode: 'cover', loop: true}).props.source;
  render(<Spinner size={36} style={{width: 100}} />);
  const first = source();
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({width: 36, height: 36});
  screen.rerender(<Spinner size={24} />);
  expect(source()).toBe(first);
  screen.rerender(<Spinner size={24} color="#FFFFFF" />);
  expect(source()).not.toBe(first);
});

it('ends with a long arc, because Android shows only the last frame if animations are turned off', () => {
  const [{shapes}] = JSON.parse(getColorizedSpinnerString(spinnerAnimationTemplate, 'black')).layers;
  const {s: start, e: end} = shapes[0].it.find(({ty}: {ty: string}) => ty === 'tm');
  const getLastValue = ({k}: {k: {s: [number]}[]}) => k.at(-1)!.s[0];
  expect(getLastValue(end) - getLastValue(start)).toBeGreaterThan(75);
});
