import type {UnknownAction} from 'redux';

import {HttpResponseErrorZelvoServer} from '../../http/HttpResponseErrorZelvoServer';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionActions} from '../../session/SessionActions';
import {renderHookInApp} from '../../testing/renderInApp';
import {disableAppAction} from '../appState/actions';
import {nextPositionBySensorAction} from '../position/actions';
import {getUserProfileAsyncAction} from '../profile/actions';
import {useStoreLocation} from './useStoreLocation';

const start = '@chargers/START_STORE_LOCATION';
const stopStoreLocationActionType = '@chargers/STOP_STORE_LOCATION';

const revokedSessionError = new HttpResponseErrorZelvoServer.ServerResponseError({code: 210} as never, '');
const loginAction = CredentialsAuthActions.restoreSessionAsync.success({refreshToken: 'r', accessToken: 'a'});
const createPositionAction = (latitude: number) =>
  nextPositionBySensorAction({coords: {latitude, longitude: 25}, timestamp: 1});
const createProfileLoadedAction = (...pending_agreement_documents: object[]) =>
  getUserProfileAsyncAction.success({profile: {id: 1, pending_agreement_documents}} as never);

it('uploads the position of workers who have agreed to it, and again after each move', () => {
  const {dispatched, dispatch, unmount} = renderHookInApp(useStoreLocation, {
    actions: [SessionActions.setSessionType({type: 'credentials'}), loginAction],
  });
  const takeSent = () =>
    dispatched
      .splice(0)
      .map(({type}) => type)
      .filter(type => type.startsWith('@chargers'));
  const after = (action: UnknownAction) => {
    takeSent();
    dispatch(action);
    return takeSent();
  };

  expect(after(createPositionAction(54))).toEqual([]);
  expect(after(createProfileLoadedAction({id: 1}))).toEqual([]);
  expect(after(createProfileLoadedAction())).toEqual([start]);
  expect(after(createPositionAction(55))).toEqual([stopStoreLocationActionType, start]);
  expect(after(getUserProfileAsyncAction.failure(new Error()))).toEqual([stopStoreLocationActionType]);
  expect(after(createProfileLoadedAction())).toEqual([start]);
  // The upload must stop when the session ends, even though the profile is still stored.
  expect(after(CredentialsAuthActions.updateAccessTokenAsync.failure(revokedSessionError))).toEqual([
    stopStoreLocationActionType,
  ]);
  expect(after(loginAction)).toEqual([start]);
  // The upload must also stop when the app is disabled.
  expect(after(disableAppAction())).toEqual([stopStoreLocationActionType]);
  unmount();
  expect(takeSent()).toEqual([]);
});
