import type {EpicDependencies} from '../rdx/epicDependencies';
import type {SessionAdapters} from './SessionAdapters';

/** A login type may be mounted without its adapter; its requests then fail with a text that says so. */
export function getSessionAdapter<Name extends keyof SessionAdapters>(
  {sessionAdapters}: EpicDependencies,
  name: Name,
): NonNullable<SessionAdapters[Name]> {
  const adapter = sessionAdapters[name];
  if (!adapter) throw new Error(`The app supplies no ${name} adapter`);
  return adapter;
}
