import type {RootState} from '../rootState';

export const selectIsFlashLightOn = (state: RootState) => state.camera.isFlashLightOn;
