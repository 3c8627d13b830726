import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';

/** Blanks alone find everything, but count beside other letters. */
export function filterSpots(spots: DeploymentSpot[], text: string): DeploymentSpot[] {
  if (!text.trim()) return spots;
  const wanted = text.toLowerCase();
  return spots.filter(({id, name = '', description = ''}) =>
    [name.toLowerCase(), description.toLowerCase(), String(id)].some(value => value.includes(wanted)),
  );
}
