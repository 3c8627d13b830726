import {createAsyncAction} from '../../rdx/helpers/actions';
import {createCommonActions} from '../createCommonActions';
import type {SessionTokens} from '../sessionState';

export const TokenAuthActions = {
  ...createCommonActions('TOKEN_AUTH'),
  exchangeTokenAsync: createAsyncAction<unknown, SessionTokens>('@quorvel/TOKEN_AUTH'),
};
