import {clientEnv} from './clientEnv';

export const isPreliveStage = (): boolean => clientEnv.APP_STAGE === 'prelive';

export const IS_E2E_ENV = Boolean(clientEnv.IS_E2E) && !['0', 'false'].includes(String(clientEnv.IS_E2E));

export const isDevelopmentEnvironment = (): boolean => false;
