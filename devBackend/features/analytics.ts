import {z} from 'zod';

import {endpoint} from '../../src/gen/didodoVazaz/endpoint';
import type {UnspecifiedPayload} from '../../src/gen/didodoVazaz/records/freeForm';
import {createPublicHandler, type Feature} from '../feature';

// Replaces the analytics service. The request log shows the events that the app has sent.
export const analytics: Feature = {
  handlers: [
    createPublicHandler(endpoint<{body: UnspecifiedPayload}>('POST', '/analytics', 'none', 'body'), {
      body: z.record(z.string(), z.unknown()),
      handle: () => undefined,
    }),
  ],
};
