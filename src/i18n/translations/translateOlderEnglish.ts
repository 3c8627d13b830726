import merge from 'lodash/merge';

import {olderEnglish} from './olderEnglish';

type PartOf<Group> = {[Key in keyof Group]?: Group[Key] extends string ? string : PartOf<Group[Key]>};

/** Combines a translation with `olderEnglish`, which is used for all missing messages. */
export function translateOlderEnglish(texts: PartOf<typeof olderEnglish>): typeof olderEnglish {
  return merge({}, olderEnglish, texts);
}
