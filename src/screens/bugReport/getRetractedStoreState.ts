import isPlainObject from 'lodash/isPlainObject';
import mapValues from 'lodash/mapValues';

import type {RootState} from '../../rdx/rootState';

const RETRACTED = '<retracted>';

const isSecretKey = (key: string) =>
  /(token|password)$/i.test(key) || ['lockCode', 'helmet_lock_code', 'imei'].includes(key);

/**
 * Returns a copy without secrets. Objects that contain no secret are reused instead of copied. The live state is never
 * modified.
 */
function redactSecrets<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const copy = value.map(redactSecrets);
    return copy.some((item, index) => item !== value[index]) ? (copy as Value) : value;
  }
  if (!isPlainObject(value)) return value;
  const fields = value as Record<string, unknown>;
  const copy = mapValues(fields, (field, key) => (isSecretKey(key) ? RETRACTED : redactSecrets(field)));
  return Object.keys(copy).some(key => copy[key] !== fields[key]) ? (copy as Value) : value;
}

/**
 * Returns a copy of the store for the service desk. Removes everything that could unlock an account, a vehicle or a
 * helmet.
 */
export function getRetractedStoreState(state: RootState) {
  const copy = redactSecrets(state);
  return {
    ...copy,
    session: {
      ...copy.session,
      credentials: {...copy.session.credentials, accessToken: RETRACTED, refreshToken: RETRACTED},
    },
    flags: {...copy.flags, bugReporter: {...copy.flags.bugReporter, service_desk_token: RETRACTED}},
  };
}
