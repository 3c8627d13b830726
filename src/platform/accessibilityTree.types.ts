/** A rendered view. These properties have the same names in browsers and in React Native. */
export interface ViewNode {
  readonly parentElement: ViewNode | null;
  readonly children: ArrayLike<ViewNode>;
  compareDocumentPosition(other: ViewNode): number;
}

export interface AccessibilityTree {
  /** True for the view that contains everything a modal layer can cover. Views outside of it stay reachable. */
  isOutermost(view: ViewNode): boolean;
  isReachable(view: ViewNode): boolean;
  /** Sets whether a view and its children can be focused and read by screen readers. */
  setReachable(view: ViewNode, isReachable: boolean): void;
  /** Moves the focus into a view, unless it's already there. Returns a function that restores the previous focus. */
  moveFocusInto(view: ViewNode): () => void;
  /**
   * Calls `onChange` when children are added to or removed from one of the views. Returns a function that stops
   * watching.
   */
  watchChildren(views: readonly ViewNode[], onChange: () => void): () => void;
}
