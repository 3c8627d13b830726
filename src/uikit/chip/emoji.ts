import createEmojiPattern from 'emoji-regex';

/** Returns a new pattern on each call, because a global pattern remembers where its last match ended. */
export const emojiRegex = (): RegExp => createEmojiPattern();

export function getStartsOrEndsWithEmoji(text?: string | null): {hasEmojiStart: boolean; hasEmojiEnd: boolean} {
  const codePoints = [...(text ?? '')];
  const isEmoji = (codePoint: string | undefined) => codePoint !== undefined && emojiRegex().test(codePoint);
  return {hasEmojiStart: isEmoji(codePoints[0]), hasEmojiEnd: isEmoji(codePoints[codePoints.length - 1])};
}

export const removeEmojis = (text: string): string => text.replace(emojiRegex(), '').trim();
