import {ifRefused} from '../../http/isAnswerLost';

/**
 * After a lost answer the backend refuses what it had done by then. Of the refused, finds those that were asked for
 * before and are where they should go. Without a lost answer that would be another worker's deed.
 */
export async function findDoneBefore(
  refused: string[],
  lost: string[] = [],
  getIsDone: (id: string) => Promise<boolean>,
): Promise<string[]> {
  const candidates = refused.filter(id => lost.includes(id));
  // Without a connection the whole fails, and the next try finds out.
  const areDone = await Promise.all(candidates.map(id => getIsDone(id).catch(ifRefused(false))));
  return candidates.filter((_id, index) => areDone[index]);
}
