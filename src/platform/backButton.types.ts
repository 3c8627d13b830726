/** Returns true if it has handled the press. In that case, no other handler runs. */
export type BackPressHandler = () => boolean;

export interface BackButton {
  /** Adds a handler and returns a function that removes it. The handler added last runs first. */
  addHandler(handler: BackPressHandler): () => void;
}
