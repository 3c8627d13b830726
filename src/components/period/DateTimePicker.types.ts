export interface DateTimePickerProps {
  /** The initially selected time, in milliseconds since the epoch. */
  value: number;
  isVisible: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  testID: string;
}
