import {act, fireEvent, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {type Answer, makeAnswer} from '../../testing/makeAnswer';
import {renderInApp} from '../../testing/renderInApp';
import {useRemoveScheduleAction} from './useRemoveScheduleAction';

function Removals() {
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

const press = (text: string) => fireEvent.press(screen.getByText(text));

it.each([
  ['success', 1],
  ['failure', 0],
])('the late %s of a cancelled removal does not answer for the next one', async (outcome, refreshes) => {
  const answers: Answer<unknown>[] = [];
  const chargerResponsibilityAreaScheduleDeactivate = jest.fn((_body: object) => {
    answers.push(makeAnswer());
    return answers.at(-1)!.promise;
  });
  const chargerResponsibilityAreaGetList = jest.fn(async () => ({area_list: []}));
  renderInApp(<Removals />, {
    serverApi: {
      rentalOperationUser: {chargerResponsibilityAreaScheduleDeactivate},
      rentalOrderCharger: {chargerResponsibilityAreaGetList},
    },
  });
  press('remove 1');
  press('Confirm');
  press('Cancel');
  expect(screen.queryByText('Remove driver')).toBeNull();
  press('remove 2');
  await act(async () => (outcome === 'success' ? answers[0]!.resolve({}) : answers[0]!.reject(new Error('too late'))));
  expect(screen.getByText('Remove driver')).toBeTruthy();
  expect(chargerResponsibilityAreaGetList).toHaveBeenCalledTimes(refreshes);

  press('Confirm');
  expect(chargerResponsibilityAreaScheduleDeactivate.mock.calls).toEqual([[{schedule_id: 1}], [{schedule_id: 2}]]);
  await act(async () => answers[1]!.resolve({}));
  expect(screen.queryByText('Remove driver')).toBeNull();
  expect(chargerResponsibilityAreaGetList).toHaveBeenCalledTimes(refreshes + 1);
});

it('loads the areas anew when the driver was already removed', async () => {
  jest.useFakeTimers({doNotFake: ['queueMicrotask', 'nextTick']});
  const response = {code: 400, message: 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_NOT_FOUND'};
  const chargerResponsibilityAreaGetList = jest.fn(async () => ({area_list: []}));
  renderInApp(<Removals />, {
    serverApi: {
      rentalOperationUser: {
        chargerResponsibilityAreaScheduleDeactivate: () => Promise.reject(Object.assign(new Error(), {response})),
      },
      rentalOrderCharger: {chargerResponsibilityAreaGetList},
    },
  });
  press('remove 1');
  await act(async () => press('Confirm'));
  expect(screen.getByText('Area schedule for this user not found')).toBeTruthy();
  await act(async () => press('Dismiss'));
  expect(chargerResponsibilityAreaGetList).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
