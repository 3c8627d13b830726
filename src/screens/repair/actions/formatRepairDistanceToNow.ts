const HOUR = 3600;
const units = [
  {name: 'year', seconds: 365 * 24 * HOUR},
  {name: 'day', seconds: 24 * HOUR},
  {name: 'hour', seconds: HOUR},
];

const pad = (count: number) => String(count).padStart(2, '0');

/** How long a repair has lasted: "07:05" within the first hour, then whole hours, days or years. */
export function formatRepairDistanceToNow(date: Date): string {
  // The server's clock may run a little ahead of the phone's.
  const elapsed = Math.max(0, Math.floor((Date.now() - date.getTime()) / 1000));
  const unit = units.find(({seconds}) => elapsed >= seconds);
  if (!unit) return `${pad(Math.floor(elapsed / 60))}:${pad(elapsed % 60)}`;
  const count = Math.floor(elapsed / unit.seconds);
  return `${count} ${unit.name}${count === 1 ? '' : 's'}`;
}
