import merge from 'lodash/merge';

import {olderEnglish} from './olderEnglish';

type PartOf<Group> = {[Key in keyof Group]?: Group[Key] extends string ? string : PartOf<Group[Key]>};

/** Adds the messages from `olderEnglish` that a translation lacks. */
export function translateOlderEnglish(texts: PartOf<typeof olderEnglish>): typeof olderEnglish {
  return merge({}, olderEnglish, texts);
}
