/** Returns the date itself, or the nearest limit if the date is out of range. */
export function clampDate(date: Date, minimumDate?: Date, maximumDate?: Date): Date {
  if (maximumDate && date > maximumDate) return maximumDate;
  return minimumDate && date < minimumDate ? minimumDate : date;
}
