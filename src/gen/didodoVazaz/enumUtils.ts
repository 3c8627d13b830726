type WireEnum = Readonly<Record<string, string | number>>;

/** Returns all values in declaration order. */
export const getEnumValues = <Enum extends WireEnum>(wireEnum: Enum): Enum[keyof Enum][] =>
  Object.values(wireEnum) as Enum[keyof Enum][];

/** Returns the value typed as an enum member, or undefined if the enum doesn't contain it. */
export const getEnumMember = <Enum extends WireEnum>(wireEnum: Enum, value: unknown): Enum[keyof Enum] | undefined =>
  getEnumValues(wireEnum).find(member => member === value);

/** Returns the name of the member with this value. If several members have the same value, the last one wins. */
export const getEnumName = <Enum extends WireEnum>(wireEnum: Enum, value: unknown): (keyof Enum & string) | undefined =>
  Object.keys(wireEnum)
    .reverse()
    .find(name => wireEnum[name] === value);
