import {createTokensReducer} from './createTokensReducer';
import {TokenAuthActions} from './TokenAuthActions';

export const createTokenReducer = () => createTokensReducer(TokenAuthActions.exchangeTokenAsync, TokenAuthActions);
