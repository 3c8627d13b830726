export interface CodeInputProps {
  onSubmit: (text: string) => void;
  testID: string;
  /** Distance from the top of the camera view. */
  top: number;
}
