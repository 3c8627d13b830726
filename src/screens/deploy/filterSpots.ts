/*
 * Keeps the spots whose name, description or ID matches the search text, in their original order.
 */
import {matchesSearch} from '../../components/search/matchesSearch';
import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';

export const filterSpots = (spots: DeploymentSpot[], text: string): DeploymentSpot[] =>
  spots.filter(({id, name = '', description = ''}) => matchesSearch(text, name, description, String(id)));
