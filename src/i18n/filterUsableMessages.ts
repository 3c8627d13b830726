import {type MessageFormatElement, parse, TYPE} from '@formatjs/icu-messageformat-parser';

import type {MessagesById} from './flattenMessages';

/**
 * Returns the names of a message's placeholders, or undefined if the message is invalid or contains anything other than
 * simple placeholders and plurals.
 */
function getPlaceholderNames(text: string): string[] | undefined {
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
 * Returns the messages from the server that can safely replace a built-in message. They must have the same ID and must
 * not use additional placeholders. Error messages and news can't be replaced.
 */
export function filterUsableMessages(received: unknown, builtInMessages: MessagesById): MessagesById {
  if (typeof received !== 'object' || received === null) return {};
  return Object.fromEntries(
    Object.entries(received).filter(([id, text]) => {
      if (!Object.hasOwn(builtInMessages, id) || /^(errors|news)\./.test(id) || typeof text !== 'string') return false;
      const builtInPlaceholders = getPlaceholderNames(builtInMessages[id]!);
      return getPlaceholderNames(text)?.every(name => builtInPlaceholders?.includes(name)) ?? false;
    }),
  );
}
