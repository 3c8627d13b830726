import {createReducer, on} from '../helpers/reducers';
import {markLastViewedNewsAction} from './actions';

interface ViewedNewsSlice {
  latestViewed: string | null;
}

export const newsReducer = createReducer<ViewedNewsSlice>({latestViewed: null}, [
  on(markLastViewedNewsAction, (_state, latestViewed) => ({latestViewed})),
]);
