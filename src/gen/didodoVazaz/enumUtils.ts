type WireEnum = Readonly<Record<string, string | number>>;

/** All wire values in the order of declaration. */
export const getEnumValues = <Enum extends WireEnum>(wireEnum: Enum): Enum[keyof Enum][] =>
  Object.values(wireEnum) as Enum[keyof Enum][];

/** The value as a member of the enum, or undefined when the enum lacks it. */
export const getEnumMember = <Enum extends WireEnum>(wireEnum: Enum, value: unknown): Enum[keyof Enum] | undefined =>
  getEnumValues(wireEnum).find(member => member === value);

/** The name of the member with this value; where two share it, the name declared last. */
export const getEnumName = <Enum extends WireEnum>(wireEnum: Enum, value: unknown): (keyof Enum & string) | undefined =>
  Object.keys(wireEnum)
    .reverse()
    .find(name => wireEnum[name] === value);
