import {returnIfRejected} from '../../http/isResponseLost';

/**
 * After a lost response, a retry is rejected for the items that the server has already processed. Returns the rejected
 * IDs that were part of the lost request and are in the target state. Without a lost response, another worker must have
 * processed them, so they stay rejected.
 */
export async function findAlreadyProcessedIds(
  rejectedIds: string[],
  lost: string[] = [],
  isProcessed: (id: string) => Promise<boolean>,
): Promise<string[]> {
  const candidates = rejectedIds.filter(id => lost.includes(id));
  // If the connection fails here, the whole request fails. The next retry checks the items again.
  const areProcessed = await Promise.all(candidates.map(id => isProcessed(id).catch(returnIfRejected(false))));
  return candidates.filter((_id, index) => areProcessed[index]);
}
