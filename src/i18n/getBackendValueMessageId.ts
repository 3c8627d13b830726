import {snakeCaseToWords} from '../utils/snakeCaseToWords';

/** Returns the message ID for a backend value. If there is none, returns the value itself as readable words. */
export const getBackendValueMessageId = (messageIdByValue: object, value: string): string =>
  (messageIdByValue as Partial<Record<string, string>>)[value] ?? snakeCaseToWords(value);
