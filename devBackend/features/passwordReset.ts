import {randomUUID} from 'node:crypto';

import {z} from 'zod';

import {endpoints} from '../../src/gen/didodoVazaz/rentalOperationUserNoAuth/endpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createPublicEndpointHandler} from '../feature';
import {BACKEND_ORIGIN} from '../origin';

const RESET_LINK_LIFETIME_MS = 60 * 60 * 1000;

export const passwordReset: BackendFeature = {
  seed: () => ({password_reset_requests: {}}),
  handlers: [
    createPublicEndpointHandler(endpoints.chargerRequestPasswordReset, {
      body: z.object({email: z.string()}),
      handle: ({state, body, sendMail}) => {
        const address = body.email.trim().toLowerCase();
        const user = Object.values(state.users).find(({email}) => email.toLowerCase() === address);
        // Don't return an error for unknown addresses. Otherwise, anyone could find out which addresses are registered.
        if (!user) return;
        const token = randomUUID();
        const expires_at = new Date(Date.now() + RESET_LINK_LIFETIME_MS).toISOString();
        state.password_reset_requests[token] = {charger_id: user.id, expires_at, is_used: false};
        sendMail(user.email, `Choose a new password: ${BACKEND_ORIGIN}/reset-password?token=${token}`);
      },
    }),
    createPublicEndpointHandler(endpoints.chargerResetPassword, {
      body: z.object({password: z.string(), token: z.string()}),
      handle: ({state, body: {password, token}}) => {
        const request = state.password_reset_requests[token];
        const user = request && state.users[request.charger_id];
        if (!user) throwApiError(220, 'CHARGER_PASSWORD_RESET_REQUEST_NOT_FOUND');
        if (request.is_used) throwApiError(221, 'CHARGER_PASSWORD_RESET_REQUEST_IS_USED');
        if (Date.parse(request.expires_at) <= Date.now())
          throwApiError(222, 'CHARGER_PASSWORD_RESET_REQUEST_IS_EXPIRED');
        if (password.length < 8) throwApiError(223, 'CHARGER_PASSWORD_PASSWORD_TOO_SHORT');
        const isStrong = [/\p{Lu}/u, /\p{Ll}/u, /\d/].every(kind => kind.test(password));
        if (!isStrong) throwApiError(224, 'CHARGER_PASSWORD_TOO_WEAK');
        user.password = password;
        request.is_used = true;
      },
    }),
  ],
};
