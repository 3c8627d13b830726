import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderInApp} from '../../../testing/renderInApp';
import {SearchableSparePartList} from './SearchableSparePartList';
import type {SparePartItem} from './SparePartItem';

const mockRenderItem = jest.fn<null, Parameters<typeof SparePartItem>>(() => null);
jest.mock('./SparePartItem', () => ({
  SparePartItem: (props: Parameters<typeof SparePartItem>[0]) => mockRenderItem(props),
}));

it('renders the spare parts only when the search has run, not for each typed letter', () => {
  jest.useFakeTimers();
  const spareParts = ['Bell', 'Brake lever'].map(name => ({id: name, code: name, tag: 'Handlebar', name, count: 0}));
  renderInApp(
    <SearchableSparePartList
      spareParts={spareParts}
      isExpandedAll
      scanQRCode={jest.fn()}
      onIncrement={jest.fn()}
      onDecrement={jest.fn()}
    />,
  );
  mockRenderItem.mockClear();
  for (const text of ['b', 'br', 'bra']) fireEvent.changeText(screen.getByPlaceholderText('Search spare parts'), text);
  expect(mockRenderItem).not.toHaveBeenCalled();
  act(() => jest.runOnlyPendingTimers());
  expect(mockRenderItem.mock.calls.map(([{item, textToHighlight}]) => [item.name, textToHighlight])).toEqual([
    ['Brake lever', 'bra'],
  ]);
  jest.useRealTimers();
});
