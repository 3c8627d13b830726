interface StringTree {
  [key: string]: string | StringTree;
}

export type KeyPaths<T> = {readonly [K in keyof T]: T[K] extends object ? KeyPaths<T[K]> : string};

/**
 * Returns the same tree with each leaf replaced by its path: `{a: {b: ''}}` becomes `{a: {b: 'a.b'}}`. Nested groups
 * are only created when they're first read. This saves time at startup, because most translations belong to screens
 * that aren't open yet.
 */
export function toKeyPaths<T extends object>(tree: T, prefix = ''): KeyPaths<T> {
  const paths: StringTree = {};
  for (const [key, value] of Object.entries(tree as StringTree)) {
    const path = prefix + key;
    if (typeof value === 'string') {
      paths[key] = path;
      continue;
    }
    let group: object | undefined;
    Object.defineProperty(paths, key, {enumerable: true, get: () => (group ??= toKeyPaths(value, `${path}.`))});
  }
  return paths as KeyPaths<T>;
}
