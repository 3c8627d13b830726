import type {UnknownAction} from 'redux';

import {renderHookInApp} from '../../testing/renderInApp';
import {nextPositionBySensorAction} from '../position/actions';
import {getUserProfileAsyncAction} from '../profile/actions';
import {useStoreLocation} from './useStoreLocation';

const start = '@chargers/START_STORE_LOCATION';
const stop = '@chargers/STOP_STORE_LOCATION';

const moveTo = (latitude: number) => nextPositionBySensorAction({coords: {latitude, longitude: 25}, timestamp: 1});
const load = (...pending_agreement_documents: object[]) =>
  getUserProfileAsyncAction.success({profile: {id: 1, pending_agreement_documents}} as never);

it('sends the place of a worker who has agreed to it, afresh after each move', () => {
  const {dispatched, dispatch, unmount} = renderHookInApp(useStoreLocation);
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

  expect(after(moveTo(54))).toEqual([]);
  expect(after(load({id: 1}))).toEqual([]);
  expect(after(load())).toEqual([start]);
  expect(after(moveTo(55))).toEqual([stop, start]);
  expect(after(getUserProfileAsyncAction.failure(new Error()))).toEqual([stop]);
  expect(after(load())).toEqual([start]);
  unmount();
  expect(takeSent()).toEqual([stop]);
});
