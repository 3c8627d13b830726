/** Groups of ICU message texts. The path of keys to a text, joined by ".", is its message id. */
export interface MessageCatalogue {
  readonly [key: string]: string | MessageCatalogue;
}
