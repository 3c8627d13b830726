import {fireEvent, render, screen} from '@testing-library/react-native';

import {SlidingButton} from './SlidingButton';
import {interpolateSvgMorphPath, svgMorphStages} from './svgMorph';

it('confirms by its accessibility action, unless disabled or loading', () => {
  const onGestureEnd = jest.fn();
  const props = {title: 'Slide', testID: 'slide', onGestureEnd};
  const activate = () =>
    fireEvent(screen.getByTestId('slide'), 'accessibilityAction', {nativeEvent: {actionName: 'activate'}});
  render(<SlidingButton {...props} disabled />);
  activate();
  screen.rerender(<SlidingButton {...props} isLoading />);
  activate();
  expect(onGestureEnd).not.toHaveBeenCalled();
  screen.rerender(<SlidingButton {...props} />);
  activate();
  expect(onGestureEnd.mock.calls).toEqual([[true]]);
});

const [arrow, check] = svgMorphStages.standard.map(({paths}) => paths);
it.each([
  ['the arrow', 0, arrow![0]],
  ['the folded arrow', 0.5, arrow![1]],
  ['the check mark', 1, check![1]],
  ['nothing', 1.1, ''],
])('draws %s at %d', (_name, progress, path) => {
  expect(interpolateSvgMorphPath(svgMorphStages.standard, progress)).toBe(path);
});
