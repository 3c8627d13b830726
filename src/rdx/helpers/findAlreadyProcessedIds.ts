import {returnIfServerRejected} from '../../http/isResponseLost';

/**
 * After a lost response, the server rejects a retry for the items that it has already processed. Returns the IDs of
 * these items: they were part of the lost request and are in the target state.
 *
 * If an item wasn't part of a lost request, another worker must have processed it, so it stays rejected.
 */
export async function findAlreadyProcessedIds(
  rejectedIds: string[],
  lost: string[] = [],
  isProcessed: (id: string) => Promise<boolean>,
): Promise<string[]> {
  const candidates = rejectedIds.filter(id => lost.includes(id));
  // If the connection fails here, fail the whole request. The next retry checks the items again.
  const areProcessed = await Promise.all(candidates.map(id => isProcessed(id).catch(returnIfServerRejected(false))));
  return candidates.filter((_id, index) => areProcessed[index]);
}
