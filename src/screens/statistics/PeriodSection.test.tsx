import {act} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import type {PeriodInterval} from '../../utils/PeriodInterval';
import {PeriodSection} from './PeriodSection';

let mockChoose: (interval: PeriodInterval) => void;
jest.mock('../../components/period/PeriodChooser', () => ({
  PeriodChooser: ({onChangeInterval}: {onChangeInterval: typeof mockChoose}) => {
    mockChoose = onChangeInterval;
    return null;
  },
}));

it('ignores a period that is confirmed without a change', () => {
  const onChangeInterval = jest.fn();
  renderInApp(
    <PeriodSection startTime={1} endTime={2} onRefreshPress={jest.fn()} onChangeInterval={onChangeInterval} />,
  );
  act(() => mockChoose([1, 2]));
  expect(onChangeInterval).not.toHaveBeenCalled();
  act(() => mockChoose([1, 3]));
  expect(onChangeInterval).toHaveBeenCalledWith([1, 3]);
});
