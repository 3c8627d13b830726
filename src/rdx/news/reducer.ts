import {createReducer, on} from '../helpers/reducers';
import {markLastViewedNewsAction} from './actions';

interface NewsState {
  latestViewed: string | null;
}

export const newsReducer = createReducer<NewsState>({latestViewed: null}, [
  on(markLastViewedNewsAction, (_state, latestViewed) => ({latestViewed})),
]);
