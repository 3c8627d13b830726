import {toWords} from '../utils/toWords';

/** The text of a backend's value in a group of the catalogue. A value without one reads as its words. */
export const getValueTextId = (texts: object, value: string): string =>
  (texts as Partial<Record<string, string>>)[value] ?? toWords(value);
