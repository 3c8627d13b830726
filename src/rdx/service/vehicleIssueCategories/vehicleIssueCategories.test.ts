import {renderHookInApp} from '../../../testing/renderInApp';
import {loadVehicleIssueCategoriesWithSubcategoriesAction as load} from './actions';
import {selectVehicleIssueCategoriesWithSubcategoriesList, selectVehicleIssueTypesMap} from './selectors';

const types = [{id: 'puncture', name: 'Puncture'}];
const createIssueCategories = (name: string) => [
  {id: 'motor', name, subcategories: [{id: 'motor', name: 'Motor', can_be_vandalized: false}]},
  {
    id: 'wheel_and_tires',
    name: 'Wheels',
    subcategories: [
      {id: 'tire_front', name: 'Tire', can_be_vandalized: false, issue_types: types},
      {id: 'rim_front', name: 'Rim', can_be_vandalized: false},
    ],
  },
];

it('loads the categories of a vehicle once, and never shows those of another vehicle', async () => {
  const calls: {uuid: string; respond: (isFine?: boolean) => Promise<void>}[] = [];
  const flushPromises = () => new Promise<void>(resolve => setTimeout(resolve));
  const vehicleGetVehicleIssueCategoriesAndSubcategories = ({vehicle_uuid: uuid}: {vehicle_uuid: string}) =>
    new Promise<never>((resolve, reject) => {
      const respond = (isFine = true) => {
        if (isFine) resolve({categories: createIssueCategories(uuid)} as never);
        else reject(new Error('DOWN'));
        return flushPromises();
      };
      calls.push({uuid, respond});
    });
  const {store, dispatch} = renderHookInApp(() => null, {
    serverApi: {rentalOrderCharger: {vehicleGetVehicleIssueCategoriesAndSubcategories}},
  });
  const loadCategories = (vehicle_uuid: string, refresh?: boolean) => {
    const before = calls.length;
    dispatch(load({vehicle_uuid, refresh}));
    return calls.slice(before).map(({uuid}) => uuid);
  };
  const shown = () => selectVehicleIssueCategoriesWithSubcategoriesList(store.getState())?.[0]?.name;
  expect(selectVehicleIssueTypesMap(store.getState())).toEqual({});

  expect(loadCategories('A')).toEqual(['A']);
  await calls.at(-1)!.respond();
  expect(shown()).toBe('A');
  expect(selectVehicleIssueTypesMap(store.getState())).toEqual({wheel_and_tires: {tire_front: types}});
  expect(loadCategories('A')).toEqual([]);
  expect(loadCategories('A', true)).toEqual(['A']);
  expect(shown()).toBe('A');
  await calls.at(-1)!.respond();

  expect(loadCategories('B')).toEqual(['B']);
  expect(shown()).toBeUndefined();
  await calls.at(-1)!.respond(false);
  expect(shown()).toBeUndefined();
  expect(loadCategories('B')).toEqual(['B']);
  // Return to the first vehicle before the response for the second one arrives.
  expect(loadCategories('A')).toEqual(['A']);
  await calls.at(-2)!.respond();
  await calls.at(-1)!.respond();
  expect(shown()).toBe('A');
});
