export interface DateTimePickerProps {
  /** The initially selected time, as a Unix timestamp in milliseconds. */
  value: number;
  isVisible: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  testID: string;
}
