/** Styles that only browsers support, such as `cursor`. */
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
