/**
 * How a filter is set: on or off, by several choices, or by a range.
 */
export const FilterCriteriaValueType = {
  BOOLEAN: 'boolean',
  MULTIPLE: 'multiple',
  RANGE: 'range',
} as const;
export type FilterCriteriaValueType = (typeof FilterCriteriaValueType)[keyof typeof FilterCriteriaValueType];
