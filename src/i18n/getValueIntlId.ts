import {snakeCaseToWords} from '../utils/snakeCaseToWords';

/** The text of a backend's value in a group of the catalogue. A value without one reads as its words. */
export const getValueIntlId = (messageIdByValue: object, value: string): string =>
  (messageIdByValue as Partial<Record<string, string>>)[value] ?? snakeCaseToWords(value);
