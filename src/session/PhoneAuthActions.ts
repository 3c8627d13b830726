import {createCommonActions} from './createCommonActions';

export const PhoneAuthActions = createCommonActions('PHONE_AUTH');
