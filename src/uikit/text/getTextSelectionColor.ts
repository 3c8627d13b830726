/** Selected text keeps the platform's own colour. */
export function getTextSelectionColor(): string | undefined {
  return undefined;
}
