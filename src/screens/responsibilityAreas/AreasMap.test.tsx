import type {ReactNode} from 'react';

import {MapViewContext} from '../../components/map/MapViewContext';
import type {CityArea} from '../../gen/didodoVazaz/records/CityArea';
import type {ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {cityAreaGetListAsyncActions} from '../../rdx/cityArea/actions';
import {getAreasWithSchedulesAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {renderInApp} from '../../testing/renderInApp';
import {AreasMap} from './AreasMap';

jest.mock('../../components/map/MapView', () => ({MapView: ({children}: {children: ReactNode}) => children}));
jest.mock('../../components/map/areas/CityAreas', () => ({CityAreas: () => null}));

const icon = {lat: 54, lng: 25};
const createAreasLoadedAction = () =>
  getAreasWithSchedulesAsyncAction.success({area_list: [{id: 4, icon} as ResponsibilityArea]});

it('shows all areas after each load until an area is selected', () => {
  const moveToPositionWithZoom = jest.fn();
  const createMap = (selectedAreaId: number | null) => (
    <MapViewContext value={{moveToPositionWithZoom} as never}>
      <AreasMap selectedAreaId={selectedAreaId} onCityAreaPress={jest.fn()} />
    </MapViewContext>
  );
  const {dispatch, rerender} = renderInApp(createMap(null), {
    actions: [cityAreaGetListAsyncActions.success({areas: [{id: 4, icon: {lat: 54.1, lng: 25.1}} as CityArea]})],
  });
  expect(moveToPositionWithZoom).not.toHaveBeenCalled();
  dispatch(createAreasLoadedAction());
  dispatch(createAreasLoadedAction());
  rerender(createMap(null));
  expect(moveToPositionWithZoom.mock.calls).toEqual([
    [icon, 10],
    [icon, 10],
  ]);
  rerender(createMap(4));
  expect(moveToPositionWithZoom).toHaveBeenLastCalledWith({lat: 54.1, lng: 25.1}, 12);
  dispatch(createAreasLoadedAction());
  expect(moveToPositionWithZoom).toHaveBeenCalledTimes(3);
});
