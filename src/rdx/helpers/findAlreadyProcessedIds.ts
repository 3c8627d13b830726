import {returnIfRejected} from '../../http/isResponseLost';

/**
 * After a lost answer the backend refuses what it had done by then. Of the refused, finds those that were asked for
 * before and are where they should go. Without a lost answer that would be another worker's deed.
 */
export async function findAlreadyProcessedIds(
  rejectedIds: string[],
  lost: string[] = [],
  isProcessed: (id: string) => Promise<boolean>,
): Promise<string[]> {
  const candidates = rejectedIds.filter(id => lost.includes(id));
  // Without a connection the whole fails, and the next try finds out.
  const areProcessed = await Promise.all(candidates.map(id => isProcessed(id).catch(returnIfRejected(false))));
  return candidates.filter((_id, index) => areProcessed[index]);
}
