/** The groups and keys of a tree, each leaf being its own path of keys joined by ".". */
export type PathTree<T> = {readonly [K in keyof T]: T[K] extends object ? PathTree<T[K]> : string};

/** Names the leaves of a tree, so that a misspelt name is a type error. */
export function createPathTree<T extends object>(tree: T, prefix = ''): PathTree<T> {
  return Object.fromEntries(
    Object.entries(tree).map(([key, value]) => {
      const path = prefix + key;
      return [key, typeof value === 'object' && value !== null ? createPathTree(value, `${path}.`) : path];
    }),
  ) as PathTree<T>;
}
