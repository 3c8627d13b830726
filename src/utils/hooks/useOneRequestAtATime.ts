import {useStore} from 'react-redux';

/**
 * Returns a function that sends a request, and ignores further calls while it's in flight. Disabling the button isn't
 * enough, because a second press can come before the next render. For the same reason, `send` receives the latest state.
 */
export function useOneRequestAtATime<State, Args extends unknown[]>(
  selectIsInProgress: (state: State) => boolean,
  send: (state: State, ...args: Args) => void,
) {
  const {getState} = useStore<State>();
  return (...args: Args) => {
    const state = getState();
    if (!selectIsInProgress(state)) send(state, ...args);
  };
}
