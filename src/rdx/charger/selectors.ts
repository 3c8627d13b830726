import {selectFeatureFlags} from '../flags/flagsService';
import type {RootState} from '../rootState';

export const selectIsPasswordResetEnabled = (state: RootState) =>
  Boolean(selectFeatureFlags(state).passwordReset.enabled);
