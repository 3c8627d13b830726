import type {EpicDependencies} from '../../rdx/epicDependencies';
import type {SessionAdapters} from '../SessionAdapters';

/** Returns the server calls for a login type. Throws an error if the app doesn't provide them. */
export function getSessionAdapter<Name extends keyof SessionAdapters>(
  {sessionAdapters}: EpicDependencies,
  name: Name,
): NonNullable<SessionAdapters[Name]> {
  const adapter = sessionAdapters[name];
  if (!adapter) throw new Error(`The app supplies no ${name} adapter`);
  return adapter;
}
