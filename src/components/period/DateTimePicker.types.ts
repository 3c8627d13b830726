export interface DateTimePickerProps {
  /** The moment at which it opens, in milliseconds since the epoch. */
  value: number;
  isVisible: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  testID: string;
}
