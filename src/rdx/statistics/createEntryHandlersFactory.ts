import type {ActionCreator, AsyncActionCreators} from '../helpers/actions';
import {on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';

interface EntryHandlersOptions<State, Map extends keyof State, Id> {
  /** Name of the slice's field that contains the entries. */
  map: Map;
  /** Name of the payload field that contains the entry's ID. */
  id: Id;
  /** Creates the entry when a request starts. */
  createEntry: (previous?: State[Map][keyof State[Map]]) => object;
}

/**
 * Creates the reducer handlers for a request whose results are stored separately for each ID. All fields of the success
 * payload except the ID are copied to the entry.
 */
export const createEntryHandlersFactory =
  <State>() =>
  <Map extends keyof State, Id extends string, Request extends Record<Id, number>, Success extends Record<Id, number>>(
    asyncAction: AsyncActionCreators<Request, Success, Record<Id, number> & {error: Error}>,
    dismiss: ActionCreator<number> | ActionCreator<Record<Id, number>>,
    {map, id, createEntry}: EntryHandlersOptions<State, Map, Id>,
  ) => {
    type Previous = State[Map][keyof State[Map]] | undefined;
    const change = (state: State, key: number, toNext: (previous: Previous) => object): State => {
      const entries = state[map] as Record<number, Previous>;
      return {...state, [map]: {...entries, [key]: toNext(entries[key])}};
    };
    return [
      on(asyncAction.request, (state: State, payload) => change(state, payload[id], createEntry)),
      on(asyncAction.success, (state: State, {[id]: key, ...fields}) =>
        change(state, key, previous => ({
          ...previous,
          ...fields,
          networkState: NetworkRequestState.SUCCESS,
          error: null,
        })),
      ),
      on(asyncAction.failure, (state: State, {[id]: key, error}) =>
        change(state, key, previous => ({...previous, networkState: NetworkRequestState.ERROR, error})),
      ),
      on(dismiss, (state: State, payload) =>
        change(state, typeof payload === 'number' ? payload : payload[id], previous => ({
          ...previous,
          networkState: NetworkRequestState.NOT_REQUESTED,
          error: null,
        })),
      ),
    ];
  };
