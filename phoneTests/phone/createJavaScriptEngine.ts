import vm from 'node:vm';

import {readExpoViewDefinition} from './nativeSources';

/** Makes Node's JavaScript engine behave like Hermes. Runs before the app is loaded. */
const ENGINE_SETUP_SCRIPT = `
  globalThis.global = globalThis;
  // Remove everything that Hermes lacks. The list comes from a build of the same version.
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter', 'supportedValuesOf']) {
    delete Intl[name];
  }
  for (const name of ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly']) delete globalThis[name];
  delete Array.prototype.toSorted;
  // Without this, React Native would install its own Promise, and errors in "then" callbacks would go unnoticed.
  globalThis.HermesInternal = {hasPromise: () => true};
  {
    const rejectFlags = flags => {
      if (String(flags).includes('v')) throw new SyntaxError('Invalid RegExp flags');
    };
    const Original = RegExp;
    globalThis.RegExp = new Proxy(Original, {
      apply: (target, self, args) => (rejectFlags(args[1]), Reflect.apply(target, self, args)),
      construct: (target, args, made) => (rejectFlags(args[1]), Reflect.construct(target, args, made)),
    });
    Original.prototype.constructor = RegExp;
  }
`;

/**
 * Script that creates `toEngineValue`. This function converts a value from Node to one that looks as if the app's
 * JavaScript engine had created it. Without the conversion, checks such as `value instanceof Error` would fail in the
 * app.
 */
const VALUE_CONVERSION_SCRIPT = `(outside => {
  const adopt = value => {
    if (typeof value !== 'object' || value === null) return value;
    if (Array.isArray(value)) return value.map(adopt);
    if (value instanceof outside.Promise) {
      return new Promise((resolve, reject) => value.then(result => resolve(adopt(result)), error => reject(adopt(error))));
    }
    if (value instanceof outside.Error) return Object.assign(new Error(value.message), {code: value.code});
    if (value instanceof outside.Uint8Array) return new Uint8Array(value);
    if (Object.getPrototypeOf(value) !== outside.Object.prototype) return value;
    return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, adopt(field)]));
  };
  return adopt;
})`;

export interface JavaScriptEngine {
  globals: Record<string, unknown>;
  toEngineValue: <Value>(value: Value) => Value;
  run: (script: vm.Script) => void;
}

/**
 * Creates a JavaScript engine with the same language features as Hermes, the engine on a phone. The caller must add the
 * globals for React Native and native modules.
 */
export function createJavaScriptEngine(): JavaScriptEngine {
  const globals = vm.createContext({TextEncoder, atob, btoa}) as Record<string, unknown>;
  vm.runInContext(ENGINE_SETUP_SCRIPT, globals);
  const toEngineValue = vm.runInContext(VALUE_CONVERSION_SCRIPT, globals)({Promise, Error, Uint8Array, Object});
  return {globals, toEngineValue, run: script => void script.runInContext(globals)};
}

export const getExpoViewConfig = (module: string) => {
  const {props, events} = readExpoViewDefinition(module);
  return {
    validAttributes: Object.fromEntries(props.map(name => [name, true])),
    directEventTypes: Object.fromEntries(events.map(name => [`top${name.slice(2)}`, {registrationName: name}])),
  };
};
