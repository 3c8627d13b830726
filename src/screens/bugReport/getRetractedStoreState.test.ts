import cloneDeep from 'lodash/cloneDeep';

import {rootReducer} from '../../rdx/rootReducer';
import type {RootState} from '../../rdx/rootState';
import {getRetractedStoreState} from './getRetractedStoreState';

it('redacts secrets without modifying the live state', () => {
  const secrets = {push_Token: 'a', lockCode: 'b', list: [{imei: 1, code: 2}], oldPassword: null, passwordReset: 3};
  const state = {...rootReducer(undefined, {type: 'none'}), searchReport: secrets} as unknown as RootState;
  const before = cloneDeep(state);
  const copy = getRetractedStoreState(state);
  expect(copy.searchReport).toEqual({
    push_Token: '<retracted>',
    lockCode: '<retracted>',
    list: [{imei: '<retracted>', code: 2}],
    oldPassword: '<retracted>',
    passwordReset: 3,
  });
  expect(copy.session.credentials).toMatchObject({accessToken: '<retracted>', refreshToken: '<retracted>'});
  expect(copy.flags.bugReporter.service_desk_token).toBe('<retracted>');
  expect(state).toEqual(before);
  expect(copy.vehicle).toBe(state.vehicle);
});
