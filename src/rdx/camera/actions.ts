import {createAction} from '../helpers/actions';

export const toggleFlashLightAction = createAction('@camera/FLASH_LIGHT_TOGGLE');
