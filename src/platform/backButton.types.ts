/** Returns true if it has handled the press. */
export type BackPressHandler = () => boolean;

export interface BackButton {
  /** Adds a handler and returns a function that removes it. The handler added last runs first. */
  addHandler(handler: BackPressHandler): () => void;
}
