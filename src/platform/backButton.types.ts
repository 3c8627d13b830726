/** Gives true when it has handled the press. */
export type BackPressHandler = () => boolean;

export interface BackButton {
  /** The newest handler is asked first. Gives the function that removes it. */
  addHandler(handler: BackPressHandler): () => void;
}
