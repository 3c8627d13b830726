import type {ActionCreator, AsyncActionCreators} from '../helpers/actions';
import {keepIfEqual, on} from '../helpers/reducers';
import {NetworkRequestState} from '../helpers/requestState';

interface AnswerOptions<State> {
  answer: keyof State;
  requestState: keyof State;
  error: keyof State;
  /** A request and a failure forget the answer of before. */
  dropsAnswer?: boolean;
}

interface EntryOptions<State, Map extends keyof State, Id> {
  /** The slice's field that holds the entries. */
  map: Map;
  /** The field of the payloads by which they are kept. */
  id: Id;
  /** The entry of a new request. */
  begin: (previous?: State[Map][keyof State[Map]]) => object;
}

/** The steps of a slice's requests, of those with one answer and of those with an entry for each id. */
export const createRequestHandlers = <State>() => ({
  answerHandlers: <Request, Success>(
    asyncAction: AsyncActionCreators<Request, Success>,
    /** Null for an answer whose error only the next request clears. */
    dismiss: ActionCreator<void> | null,
    {answer, requestState, error, dropsAnswer}: AnswerOptions<State>,
  ) => {
    const dropped = dropsAnswer ? {[answer]: null} : {};
    return [
      on(asyncAction.request, (state: State) => ({
        ...state,
        ...dropped,
        [requestState]: NetworkRequestState.STARTED,
        [error]: null,
      })),
      on(asyncAction.success, (state: State, reply) => ({
        ...state,
        [requestState]: NetworkRequestState.SUCCESS,
        [answer]: keepIfEqual<unknown>(state[answer], reply),
      })),
      on(asyncAction.failure, (state: State, failure) => ({
        ...state,
        ...dropped,
        [requestState]: NetworkRequestState.ERROR,
        [error]: failure,
      })),
      ...(dismiss
        ? [
            on(dismiss, (state: State) => ({
              ...state,
              [requestState]: NetworkRequestState.NOT_REQUESTED,
              [error]: null,
            })),
          ]
        : []),
    ];
  },

  /** What a success brings beside the id becomes part of the entry. */
  entryHandlers: <
    Map extends keyof State,
    Id extends string,
    Request extends Record<Id, number>,
    Success extends Record<Id, number>,
  >(
    asyncAction: AsyncActionCreators<Request, Success, Record<Id, number> & {error: Error}>,
    dismiss: ActionCreator<number> | ActionCreator<Record<Id, number>>,
    {map, id, begin}: EntryOptions<State, Map, Id>,
  ) => {
    type Previous = State[Map][keyof State[Map]] | undefined;
    const change = (state: State, key: number, toNext: (previous: Previous) => object): State => {
      const entries = state[map] as Record<number, Previous>;
      return {...state, [map]: {...entries, [key]: toNext(entries[key])}};
    };
    return [
      on(asyncAction.request, (state: State, payload) => change(state, payload[id], begin)),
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
      on(dismiss as ActionCreator<number | Record<Id, number>>, (state: State, payload) =>
        change(state, typeof payload === 'number' ? payload : payload[id], previous => ({
          ...previous,
          networkState: NetworkRequestState.NOT_REQUESTED,
          error: null,
        })),
      ),
    ];
  },
});
