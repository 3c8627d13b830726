export type ViewProps = Record<string, unknown>;

/** A view as React Native's renderer keeps it. */
export interface ViewNode {
  tag: number;
  name: string;
  props: ViewProps;
  /** What React knows the view by. */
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
