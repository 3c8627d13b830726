import {endpoint, type Feature} from '../feature';

export const appVersion: Feature = {
  seed: () => ({app_version_state: 'ok'}),
  endpoints: [
    endpoint('/charger/appOpened', {
      auth: 'none',
      handle: ({state}) => ({app_version_state: state.app_version_state}),
    }),
  ],
};
