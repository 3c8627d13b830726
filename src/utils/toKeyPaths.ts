interface Tree {
  [key: string]: string | Tree;
}

export type KeyPaths<T> = {readonly [K in keyof T]: T[K] extends object ? KeyPaths<T[K]> : string};

/** The same tree with each leaf replaced by its own path: `{a: {b: ''}}` gives `{a: {b: 'a.b'}}`. */
export function toKeyPaths<T extends object>(tree: T, prefix = ''): KeyPaths<T> {
  const entries = Object.entries(tree as Tree).map(([key, value]) => {
    const path = prefix + key;
    return [key, typeof value === 'string' ? path : toKeyPaths(value, `${path}.`)];
  });
  return Object.fromEntries(entries) as KeyPaths<T>;
}
