const padToTwoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Formats a countdown, for example as "04:59". Includes the hours only if at least one hour is left, as in "1:04:59".
 */
export function formatTimeout(milliseconds: number): string {
  const hours = Math.floor(milliseconds / 3_600_000);
  const minutes = Math.floor(milliseconds / 60_000) % 60;
  const seconds = Math.floor(milliseconds / 1000) % 60;
  return `${hours ? `${hours}:` : ''}${padToTwoDigits(minutes)}:${padToTwoDigits(seconds)}`;
}
