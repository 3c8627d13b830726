import {act, fireEvent, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import type {ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {getAreasWithSchedulesAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {selectAreasList} from '../../rdx/responsibilityAreas/selectors';
import {createDeferred, type Deferred} from '../../testing/createDeferred';
import {renderInApp} from '../../testing/renderInApp';
import {useRemoveScheduleAction} from './useRemoveScheduleAction';

function RemoveScheduleButtons() {
  const {action, dialog} = useRemoveScheduleAction();
  return (
    <>
      {[1, 2].map(id => (
        <Text key={id} onPress={() => action(id)}>{`remove ${id}`}</Text>
      ))}
      {dialog}
    </>
  );
}

const pressText = (text: string) => fireEvent.press(screen.getByText(text));

it.each([
  ['success', 1],
  ['failure', 0],
])('a late %s of a canceled removal does not affect the next one', async (outcome, refreshes) => {
  const responses: Deferred<unknown>[] = [];
  const chargerResponsibilityAreaScheduleDeactivate = jest.fn((_body: object) => {
    responses.push(createDeferred());
    return responses.at(-1)!.promise;
  });
  const chargerResponsibilityAreaGetList = jest.fn(async () => ({area_list: []}));
  renderInApp(<RemoveScheduleButtons />, {
    serverApi: {
      rentalOperationUser: {chargerResponsibilityAreaScheduleDeactivate},
      rentalOrderCharger: {chargerResponsibilityAreaGetList},
    },
  });
  pressText('remove 1');
  pressText('Confirm');
  pressText('Cancel');
  expect(screen.queryByText('Remove driver')).toBeNull();
  pressText('remove 2');
  await act(async () =>
    outcome === 'success' ? responses[0]!.resolve({}) : responses[0]!.reject(new Error('too late')),
  );
  expect(screen.getByText('Remove driver')).toBeTruthy();
  expect(chargerResponsibilityAreaGetList).toHaveBeenCalledTimes(refreshes);

  pressText('Confirm');
  expect(chargerResponsibilityAreaScheduleDeactivate.mock.calls).toEqual([[{schedule_id: 1}], [{schedule_id: 2}]]);
  await act(async () => responses[1]!.resolve({}));
  expect(screen.queryByText('Remove driver')).toBeNull();
  expect(chargerResponsibilityAreaGetList).toHaveBeenCalledTimes(refreshes + 1);
});

it('reloads the areas if the driver was already removed', async () => {
  jest.useFakeTimers({doNotFake: ['queueMicrotask', 'nextTick']});
  const response = {code: 400, message: 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_NOT_FOUND'};
  const chargerResponsibilityAreaGetList = jest.fn(async () => ({area_list: []}));
  renderInApp(<RemoveScheduleButtons />, {
    serverApi: {
      rentalOperationUser: {
        chargerResponsibilityAreaScheduleDeactivate: () => Promise.reject(Object.assign(new Error(), {response})),
      },
      rentalOrderCharger: {chargerResponsibilityAreaGetList},
    },
  });
  pressText('remove 1');
  await act(async () => pressText('Confirm'));
  expect(screen.getByText('Area schedule for this user not found')).toBeTruthy();
  await act(async () => pressText('Dismiss'));
  expect(chargerResponsibilityAreaGetList).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

it('removes the driver from the list even if the areas cannot be reloaded', async () => {
  const area_list = [{id: 4, area_schedules: [{id: 1}, {id: 2}]}] as ResponsibilityArea[];
  const {store} = renderInApp(<RemoveScheduleButtons />, {
    actions: [getAreasWithSchedulesAsyncAction.success({area_list})],
    serverApi: {
      rentalOperationUser: {chargerResponsibilityAreaScheduleDeactivate: async () => ({})},
      rentalOrderCharger: {chargerResponsibilityAreaGetList: () => Promise.reject(new Error('No signal'))},
    },
  });
  pressText('remove 1');
  await act(async () => pressText('Confirm'));
  expect(selectAreasList(store.getState())).toEqual([{id: 4, area_schedules: [{id: 2}]}]);
});
