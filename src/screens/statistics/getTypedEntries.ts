/** The entries in their order, with keys of their own type. */
export const getTypedEntries = <Key extends string, Value>(record: Partial<Record<Key, Value>>) =>
  Object.entries(record) as [Key, Value][];
