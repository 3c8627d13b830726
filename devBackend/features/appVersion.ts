import {z} from 'zod';

import {AppVersionState} from '../../src/gen/didodoVazaz/enums/AppVersionState';
import {endpoints} from '../../src/gen/didodoVazaz/rentalOperationUserNoAuth/endpoints';
import {type BackendFeature, createPublicEndpointHandler} from '../feature';

export const appVersion: BackendFeature = {
  seed: () => ({app_version_state: AppVersionState.OK}),
  handlers: [
    createPublicEndpointHandler(endpoints.chargerAppOpened, {
      body: z.object({}),
      handle: ({state}) => ({app_version_state: state.app_version_state}),
    }),
  ],
};
