import merge from 'lodash/merge';

import {olderEnglish} from './olderEnglish';

type PartOf<Group> = {[Key in keyof Group]?: Group[Key] extends string ? string : PartOf<Group[Key]>};

/** A language's own texts over the older English, which stands for all that the language leaves out. */
export function translateOlderEnglish(texts: PartOf<typeof olderEnglish>): typeof olderEnglish {
  return merge({}, olderEnglish, texts);
}
