import {type MessageFormatElement, parse, TYPE} from '@formatjs/icu-messageformat-parser';

import type {MessagesById} from './flattenMessages';

/** The names of a text's placeholders, or undefined for a text that is in none of the catalogue's forms. */
function getPlaceholders(text: string): string[] | undefined {
  const names: string[] = [];
  const collect = (elements: MessageFormatElement[]): boolean =>
    elements.every(element => {
      if (element.type === TYPE.literal || element.type === TYPE.pound) return true;
      if (element.type !== TYPE.argument && element.type !== TYPE.plural) return false;
      names.push(element.value);
      return element.type === TYPE.argument || Object.values(element.options).every(({value}) => collect(value));
    });
  try {
    return collect(parse(text, {ignoreTag: true})) ? names : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Takes from texts of outside those that can stand in for a built-in one: under its id, and formatted
 * with no other values than it. What errors and news say is never theirs to change.
 */
export function filterUsableMessages(received: unknown, builtInMessages: MessagesById): MessagesById {
  if (typeof received !== 'object' || received === null) return {};
  return Object.fromEntries(
    Object.entries(received).filter(([id, text]) => {
      if (!Object.hasOwn(builtInMessages, id) || /^(errors|news)\./.test(id) || typeof text !== 'string') return false;
      const builtInPlaceholders = getPlaceholders(builtInMessages[id]!);
      return getPlaceholders(text)?.every(name => builtInPlaceholders?.includes(name)) ?? false;
    }),
  );
}
