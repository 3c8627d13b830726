/** A drawn view among its relatives. Browsers and React Native name them alike. */
export interface ViewNode {
  readonly parentElement: ViewNode | null;
  readonly children: ArrayLike<ViewNode>;
  compareDocumentPosition(other: ViewNode): number;
}

export interface ViewTree {
  /** The outermost view whose relatives a layer inside it covers. */
  isOutermost(view: ViewNode): boolean;
  isReachable(view: ViewNode): boolean;
  /** Opens or closes a view, with all that it holds, to the focus and to screen readers. */
  setReachable(view: ViewNode, isReachable: boolean): void;
  /** Moves the focus into a view, unless it is there already. Gives the function that puts it back. */
  moveFocusInto(view: ViewNode): () => void;
  /** Calls back when one of the views gets other children. Gives the function that ends it. */
  watchChildren(views: readonly ViewNode[], onChange: () => void): () => void;
}
