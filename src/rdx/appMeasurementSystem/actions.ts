import {type MeasurementSystem} from '../../utils/MeasurementSystem';
import {createAction} from '../helpers/actions';

export const setAppMeasurementSystemAction = createAction<MeasurementSystem>('@distances/SET_APP_MEASUREMENT_SYSTEM');
