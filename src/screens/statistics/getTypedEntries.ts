/** Like `Object.entries`, but keeps the type of the keys. */
export const getTypedEntries = <Key extends string, Value>(record: Partial<Record<Key, Value>>) =>
  Object.entries(record) as [Key, Value][];
