/** The moment itself, or the bound that it lies beyond. */
export function clampDate(date: Date, minimumDate?: Date, maximumDate?: Date): Date {
  if (maximumDate && date > maximumDate) return maximumDate;
  return minimumDate && date < minimumDate ? minimumDate : date;
}
