import {createReducer, on} from '../helpers/reducers';
import {toggleFlashLightAction} from './actions';

export interface CameraSlice {
  isFlashLightOn: boolean;
}

export const cameraReducer = createReducer<CameraSlice>({isFlashLightOn: false}, [
  on(toggleFlashLightAction, state => ({...state, isFlashLightOn: !state.isFlashLightOn})),
]);
