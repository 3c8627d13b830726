import {createCommonActions} from './createCommonActions';

export const TokenAuthActions = createCommonActions('TOKEN_AUTH');
