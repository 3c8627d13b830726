import {z} from 'zod';

import {defineEndpoint} from '../../src/gen/didodoVazaz/endpoint';
import type {UnspecifiedPayload} from '../../src/gen/didodoVazaz/records/freeForm';
import {type BackendFeature, createPublicEndpointHandler} from '../feature';

// Fake for the analytics service. It stores nothing, because tests can read the app's events from the request log.
export const analytics: BackendFeature = {
  handlers: [
    createPublicEndpointHandler(defineEndpoint<{body: UnspecifiedPayload}>('POST', '/analytics', 'none', 'body'), {
      body: z.record(z.string(), z.unknown()),
      handle: () => undefined,
    }),
  ],
};
