import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';
import {applyMiddleware, legacy_createStore as createStore} from 'redux';

import {nextPositionBySensorAction} from '../position/actions';
import {getUserProfileAsyncAction} from '../profile/actions';
import {rootReducer} from '../rootReducer';
import {useStoreLocation} from './useStoreLocation';

const start = '@chargers/START_STORE_LOCATION';
const stop = '@chargers/STOP_STORE_LOCATION';

const moveTo = (latitude: number) => nextPositionBySensorAction({coords: {latitude, longitude: 25}, timestamp: 1});
const load = (...pending_agreement_documents: object[]) =>
  getUserProfileAsyncAction.success({profile: {id: 1, pending_agreement_documents}} as never);

it('sends the place of a worker who has agreed to it, afresh after each move', () => {
  const sent: string[] = [];
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    const {type} = action as {type: string};
    if (type.startsWith('@chargers')) sent.push(type);
    return next(action);
  };
  const store = createStore(rootReducer, applyMiddleware(record));
  const wrapper = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
  const {unmount} = renderHook(useStoreLocation, {wrapper});
  const after = (action: object) => {
    sent.length = 0;
    act(() => void store.dispatch(action as never));
    return [...sent];
  };

  expect(after(moveTo(54))).toEqual([]);
  expect(after(load({id: 1}))).toEqual([]);
  expect(after(load())).toEqual([start]);
  expect(after(moveTo(55))).toEqual([stop, start]);
  expect(after(getUserProfileAsyncAction.failure(new Error()))).toEqual([stop]);
  expect(after(load())).toEqual([start]);
  unmount();
  expect(sent).toEqual([start, stop]);
});
