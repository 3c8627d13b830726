import {getStateFromPath, type LinkingOptions} from '@react-navigation/native';

import {appConfig} from '../config/appConfig';
import {isPreliveStage} from '../config/stage';
import type {AppParamList} from './AppParamList';

const prefix = isPreliveStage()
  ? appConfig.appSchemePrefix.replace('://', 'prelive://')
  : appConfig.appSchemePrefix;

/** The links that open a screen. Anyone can write one, so a route takes only the parameters named here. */
export const linking: LinkingOptions<AppParamList> = {
  prefixes: [prefix],
  config: {screens: {ResetPasswordScreen: 'reset-password'}},
  getStateFromPath(path, options) {
    const state = getStateFromPath(path, options);
    if (!state) return undefined;
    const [route] = state.routes;
    const token = (route?.params as {token?: unknown} | undefined)?.token;
    return {routes: [{name: 'ResetPasswordScreen', params: typeof token === 'string' ? {token} : undefined}]};
  },
  // A browser's address bar and history must not keep what a route was given, such as a reset token.
  getPathFromState: () => '/',
};
