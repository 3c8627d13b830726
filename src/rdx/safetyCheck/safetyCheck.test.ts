import {HttpClientError} from '../../http/HttpClientError';
import {renderHookInApp} from '../../testing/renderInApp';
import {collectVehicleAsyncAction} from '../collection/collectVehicle/actions';
import {selectFirstFailure} from '../failures/selectors';
import {
  clearSafetyCheckError,
  clearSafetyCheckState,
  lockAndCancelSafetyCheckAsyncAction,
  lockAndCompleteSafetyCheckAsyncAction,
  lockVehicleAsyncAction,
  unlockAndStartSafetyCheckAsyncAction,
  unlockForSafetyCheckAsyncAction,
} from './actions';
import {initialSafetyCheckState} from './reducer';
import {getSafetyCheckStartStatus, getUnlockedUntil, selectUnfinishedSafetyCheckStep} from './selectors';

const vehicle_uuid = '123-456';
const vehicle_model = 'es-max';
const vehicle_issues = [{vehicle_issue_category_id: 'motor' as const}];
const flushPromises = () => new Promise(resolve => setTimeout(resolve));
const createUnlockResponse = () => ({unlocked_for_test_until: Math.floor(Date.now() / 1000) + 120});

/** Renders the app with a fake API. The test resolves or rejects the responses manually. */
function start() {
  const waiting: Record<string, {resolve: (value?: unknown) => void; reject: (error: Error) => void}> = {};
  const call = (name: string) => () =>
    new Promise<unknown>((resolve, reject) => {
      waiting[name] = {resolve, reject};
    }) as Promise<never>;
  const app = renderHookInApp(() => null, {
    serverApi: {
      rentalOrderCharger: {
        safetyCheckUnlockVehicle: call('unlock'),
        safetyCheckStart: call('start'),
        safetyCheckCompleteV2: call('complete'),
        safetyCheckCancel: call('cancel'),
        safetyCheckLockVehicle: call('lock'),
        serviceGetVehicleIssuesToReport: call('tiles'),
      },
    },
  });
  return {
    ...app,
    waiting,
    types: () => app.dispatched.map(({type}) => type),
    respond: async (name: string, value?: unknown) => {
      if (value instanceof Error) waiting[name]!.reject(value);
      else waiting[name]!.resolve(value);
      await flushPromises();
    },
  };
}

it('unlocks the vehicle, starts the check, and counts as started when the issue tiles have loaded', async () => {
  const {store, dispatch, respond, waiting} = start();
  dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_model}));
  expect(waiting).not.toHaveProperty('start');
  await respond('unlock', createUnlockResponse());
  expect(getUnlockedUntil(store.getState())).toBeDefined();
  await respond('start');
  expect(getSafetyCheckStartStatus(store.getState())).toMatchObject({
    isSafetyCheckStarting: true,
    isSafetyCheckStarted: false,
  });
  await respond('tiles', {issues: []});
  expect(getSafetyCheckStartStatus(store.getState())).toMatchObject({
    isSafetyCheckStarting: false,
    isSafetyCheckStarted: true,
  });
});

it('keeps the vehicle unlocked and loads no issue tiles if the check fails to start', async () => {
  const {store, dispatch, respond, waiting} = start();
  dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_model}));
  await respond('unlock', createUnlockResponse());
  const error = new Error('NO');
  await respond('start', error);
  expect(getSafetyCheckStartStatus(store.getState()).safetyCheckStartError).toBe(error);
  expect(getUnlockedUntil(store.getState())).toBeDefined();
  expect(waiting).not.toHaveProperty('tiles');
});

it.each([
  ['unlock', createUnlockResponse(), ['unlock', 'lock']],
  ['unlock', new HttpClientError.RequestError('LOST'), ['unlock', 'lock']],
  ['unlock', new Error('REJECTED'), ['unlock']],
  ['start', undefined, ['unlock', 'start', 'cancel', 'lock']],
  ['start', new HttpClientError.RequestError('LOST'), ['unlock', 'start', 'cancel', 'lock']],
  ['start', new Error('REJECTED'), ['unlock', 'start', 'lock']],
])(
  'after the worker has left during "%s", locks the vehicle only if it may be unlocked',
  async (pending, response, expected) => {
    const {store, dispatch, respond, waiting} = start();
    dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_model}));
    if (pending === 'start') await respond('unlock', createUnlockResponse());
    dispatch(clearSafetyCheckState());
    expect(waiting).not.toHaveProperty('lock');
    await respond(pending, response);
    expect(Object.keys(waiting)).toEqual(expected);
    expect(store.getState().safetyCheck).toEqual(initialSafetyCheckState);
  },
);

it.each([
  ['another vehicle', '654-321', true],
  ['the same vehicle', vehicle_uuid, false],
])('when the worker has left and started a check of %s, locks the first vehicle: %s', async (_what, next, isLocked) => {
  const {dispatch, waiting} = start();
  dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_model}));
  const first = waiting.unlock!;
  dispatch(clearSafetyCheckState());
  dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid: next, vehicle_model}));
  first.resolve(createUnlockResponse());
  await flushPromises();
  expect('lock' in waiting).toBe(isLocked);
});

it.each([
  ['unlock', new HttpClientError.RequestError('LOST'), 'unlock'],
  ['unlock', new Error('REJECTED'), undefined],
  ['start', new HttpClientError.RequestError('LOST'), 'start'],
  ['start', new Error('REJECTED'), 'unlock'],
])('if "%s" fails with %s, the step to undo is %s', async (name, error, expected) => {
  const {store, dispatch, respond} = start();
  dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_model}));
  if (name === 'start') await respond('unlock', createUnlockResponse());
  await respond(name, error);
  dispatch(clearSafetyCheckError());
  expect(selectUnfinishedSafetyCheckStep(store.getState())).toBe(expected);
});

it.each([
  ['unlock', unlockForSafetyCheckAsyncAction.request({vehicle_uuid}), createUnlockResponse()],
  ['unlock', unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_model}), createUnlockResponse()],
  ['lock', lockVehicleAsyncAction.request({vehicle_uuid}), undefined],
  ['cancel', lockAndCancelSafetyCheckAsyncAction.request({vehicle_uuid}), undefined],
  ['complete', lockAndCompleteSafetyCheckAsyncAction.request({vehicle_uuid}), undefined],
  ['complete', lockAndCompleteSafetyCheckAsyncAction.request({vehicle_uuid}), new Error('LATE')],
])('a late response to "%s" does not affect the next check', async (name, request, response) => {
  const {store, dispatch, respond} = start();
  dispatch(request);
  dispatch(clearSafetyCheckState());
  await respond(name, response);
  expect(store.getState().safetyCheck).toEqual(initialSafetyCheckState);
});

it.each([
  [true, false],
  [true, true],
  [false, false],
])('with to_collect %s, handles the collected vehicle correctly (worker has left: %s)', async (to_collect, hasLeft) => {
  const {store, dispatch, respond, types} = start();
  dispatch(lockAndCompleteSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_issues, to_collect}));
  expect(types()).toContain(lockVehicleAsyncAction.request.type);
  if (hasLeft) dispatch(clearSafetyCheckState());
  await respond('complete');
  expect(Boolean(store.getState().safetyCheck.complete.isSuccessful)).toBe(!hasLeft);
  expect(types().includes(collectVehicleAsyncAction.success.type)).toBe(to_collect);
});

it('counts a check as completed if only the response was lost and the server rejects the retry', async () => {
  const {store, dispatch, respond, types} = start();
  for (const error of [new HttpClientError.RequestError('LOST'), new Error('ACTION_IN_WRONG_STATE_FOR_THIS_ACTION')]) {
    dispatch(clearSafetyCheckError());
    dispatch(lockAndCompleteSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_issues, to_collect: true}));
    await respond('complete', error);
  }
  expect(store.getState().safetyCheck.complete).toMatchObject({isSuccessful: true, error: undefined});
  expect(types()).toContain(collectVehicleAsyncAction.success.type);
});

it('shows that the vehicle could not be locked, even if the worker has left', async () => {
  const {store, dispatch, respond} = start();
  dispatch(lockAndCompleteSafetyCheckAsyncAction.request({vehicle_uuid}));
  await respond('complete');
  dispatch(clearSafetyCheckState());
  const error = new Error('NO');
  await respond('lock', error);
  expect(selectFirstFailure(store.getState())).toMatchObject({names: [vehicle_uuid], error});
});

it.each([
  ['unlock', []],
  ['start', [$tk.actions.lock]],
])(
  'if the connection breaks during "%s", reports a failed lock only if the vehicle is known to be unlocked',
  async (pending, expected) => {
    const {store, dispatch, respond} = start();
    dispatch(unlockAndStartSafetyCheckAsyncAction.request({vehicle_uuid, vehicle_model}));
    if (pending === 'start') await respond('unlock', createUnlockResponse());
    dispatch(clearSafetyCheckState());
    for (const name of pending === 'start' ? ['start', 'cancel', 'lock'] : ['unlock', 'lock']) {
      await respond(name, new HttpClientError.RequestError('LOST'));
    }
    expect(store.getState().failures.map(({titleIntlId}) => titleIntlId)).toEqual(expected);
  },
);
