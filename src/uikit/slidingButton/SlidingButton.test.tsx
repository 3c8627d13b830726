import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type PanGesture, State} from 'react-native-gesture-handler';
import {fireGestureHandler, getByGestureTestId} from 'react-native-gesture-handler/jest-utils';

import {SlidingButton} from './SlidingButton';
import {slidingButtonTestIDs} from './slidingButtonTestIDs';
import {interpolateSvgMorphPath, svgMorphStages} from './svgMorph';

it('can be confirmed with its accessibility action, unless disabled or loading', () => {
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

it('stays confirmed if a second drag starts before the gesture is disabled', async () => {
  const onGestureEnd = jest.fn();
  render(<SlidingButton title="Slide" onGestureEnd={onGestureEnd} />);
  const cursor = getByGestureTestId(slidingButtonTestIDs.SlidingButton.cursorAnimatedView);
  const drag = (translationX: number) =>
    fireGestureHandler<PanGesture>(cursor as PanGesture, [
      {state: State.BEGAN, translationX: 0},
      {state: State.ACTIVE, translationX: 0},
      {state: State.ACTIVE, translationX},
      {state: State.END, translationX},
    ]);
  drag(10_000);
  drag(-10_000);
  await act(async () => void (await new Promise(resolve => setTimeout(resolve, 50))));
  expect(onGestureEnd.mock.calls).toEqual([[true]]);
});

const [arrow, check] = svgMorphStages.standard.map(({paths}) => paths);
it.each([
  ['the arrow', 0, arrow![0]],
  ['the folded arrow', 0.5, arrow![1]],
  ['the check mark', 1, check![1]],
  ['nothing', 1.1, ''],
])('renders %s at progress %d', (_name, progress, path) => {
  expect(interpolateSvgMorphPath(svgMorphStages.standard, progress)).toBe(path);
});
