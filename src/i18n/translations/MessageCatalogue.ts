/**
 * Nested groups of messages in ICU format. A message ID consists of all keys on the path to the message, joined by ".".
 */
export interface MessageCatalogue {
  readonly [key: string]: string | MessageCatalogue;
}
