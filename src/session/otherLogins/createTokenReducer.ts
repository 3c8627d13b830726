import {createTokenPairReducer} from '../createTokenPairReducer';
import {TokenAuthActions} from './TokenAuthActions';

export const createTokenReducer = () => createTokenPairReducer(TokenAuthActions.exchangeTokenAsync, TokenAuthActions);
