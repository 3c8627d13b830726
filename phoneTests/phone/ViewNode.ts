export type Props = Record<string, unknown>;

/** A view as React Native's renderer keeps it. */
export interface ViewNode {
  tag: number;
  name: string;
  props: Props;
  /** What React knows the view by. */
  handle: unknown;
  children: ViewNode[];
}

export function* walk(nodes: readonly ViewNode[]): Generator<ViewNode> {
  for (const node of nodes) {
    yield node;
    yield* walk(node.children);
  }
}

export const textOf = ({name, props, children}: ViewNode): string =>
  name === 'RCTRawText' ? String(props.text ?? '') : children.map(textOf).join('');
