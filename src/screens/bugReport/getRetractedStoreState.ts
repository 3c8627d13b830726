import isPlainObject from 'lodash/isPlainObject';
import mapValues from 'lodash/mapValues';

import type {RootState} from '../../rdx/rootState';

const RETRACTED = '<retracted>';

const isSecretKey = (key: string) =>
  /(token|password)$/i.test(key) || ['lockCode', 'helmet_lock_code', 'imei'].includes(key);

/** Gives the value itself when it holds no secret: the copy shares most with the live state, which must not change. */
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

/** A copy of the store for the service desk, without what would open an account, a vehicle or a helmet's lock. */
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
