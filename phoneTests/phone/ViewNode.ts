export type ViewProps = Record<string, unknown>;

/** A view in the tree of React Native's renderer. */
export interface ViewNode {
  tag: number;
  name: string;
  props: ViewProps;
  /** React's own reference to the view. Pass it back to React to dispatch an event to this view. */
  handle: unknown;
  children: ViewNode[];
}

export function* walkViews(nodes: readonly ViewNode[]): Generator<ViewNode> {
  for (const node of nodes) {
    yield node;
    yield* walkViews(node.children);
  }
}

export const getTextContent = ({name, props, children}: ViewNode): string =>
  name === 'RCTRawText' ? String(props.text ?? '') : children.map(getTextContent).join('');
