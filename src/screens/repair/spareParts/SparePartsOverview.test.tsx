import {screen} from '@testing-library/react-native';

import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {renderInApp} from '../../../testing/renderInApp';
import {UsedSparePartsOverview} from './SparePartsOverview';

it('says that no spare parts were used only after their counts have loaded', () => {
  const {dispatch} = renderInApp(<UsedSparePartsOverview />);
  dispatch(sparePartsActions.loadAvailableSpareParts.success({list: []}));
  dispatch(sparePartsActions.loadOpenUsedReportList.failure(new Error('Offline')));
  expect(screen.queryByText('None')).toBeNull();
  dispatch(sparePartsActions.loadOpenUsedReportList.success({}));
  expect(screen.getByText('None')).toBeTruthy();
});
