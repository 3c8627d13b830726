/** Styles that only a browser understands, such as the kind of cursor. */
export interface WebOnlyStyle {
  cursor?: 'auto' | 'pointer' | 'wait' | 'not-allowed' | 'text' | 'default';
  fieldSizing?: 'content' | 'fixed';
  minWidth?: number;
  outlineOffset?: number;
  outlineStyle?: 'none' | 'solid';
  outlineWidth?: number;
  overflowX?: 'clip';
  overflowY?: 'clip';
}
