import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');
const callApi = (username: string, path: string, body: object) =>
  backend.callApi(username, `/charger/responsibilityArea/${path}`, body);

const createScheduleRule = (start_datetime: number, end_datetime: number | null) => ({
  schedule_rule_dto: {start_datetime, end_datetime, type: 'one_off', timezone: 'Europe/Vilnius'},
});

it('rejects overlapping periods of the same driver in an area', async () => {
  const place = {area_id: 1005, charger_id: 101};
  const create = async (start: number, end: number | null, where: object = place) =>
    (await callApi('admin', 'schedule/create', {...where, ...createScheduleRule(start, end)})).message ?? 'kept';
  const overlap = 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_OVERLAP';
  expect(await create(100, 200)).toBe('kept');
  expect(await create(200, 300)).toBe('kept');
  expect(await create(150, null)).toBe(overlap);
  expect(await create(0, 101)).toBe(overlap);
  expect(await create(300, 300)).toBe('INVALID_PERIOD');
  expect(await create(150, null, {...place, charger_id: 107})).toBe('kept');
  expect(await create(150, null, {...place, area_id: 1021})).toBe('NOT_EXISTS');
  expect(await create(150, null, {...place, charger_id: 105})).toBe('NOT_EXISTS');

  const list = async () => {
    const {data} = await callApi('admin', 'getList', {});
    return data.area_list.find(({id}: {id: number}) => id === 1005).area_schedules;
  };
  const [first] = await list();
  expect(first).toMatchObject({charger_first_name: 'Milda', state: 'inactive'});
  const update = (start: number, end: number | null) =>
    callApi('admin', 'schedule/update', {schedule_id: first.id, ...createScheduleRule(start, end)});
  expect(await update(100, 150)).toMatchObject({code: 0});
  expect(await update(100, 250)).toMatchObject({message: overlap});
  expect(await callApi('admin', 'schedule/deactivate', {schedule_id: first.id})).toMatchObject({code: 0});
  expect(await list()).toHaveLength(2);
  expect(await update(100, 150)).toMatchObject({message: 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_NOT_FOUND'});
  expect(await callApi('contractor', 'getList', {})).toMatchObject({code: 1006});
});
