/** Returns undefined, so that selected text has the platform's default color. */
export function getTextSelectionColor(): string | undefined {
  return undefined;
}
