import type {MessageCatalogue} from './translations/MessageCatalogue';

export type MessagesById = Readonly<Record<string, string>>;

export function flattenMessages(catalogue: MessageCatalogue): MessagesById {
  const texts: Record<string, string> = {};
  const addGroup = (group: MessageCatalogue, prefix: string) => {
    for (const [key, value] of Object.entries(group)) {
      if (typeof value === 'string') texts[prefix + key] = value;
      else addGroup(value, `${prefix}${key}.`);
    }
  };
  addGroup(catalogue, '');
  return texts;
}
