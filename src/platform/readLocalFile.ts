import {File, Paths} from 'expo-file-system';

import type {ReadLocalFile} from './readLocalFile.types';

export const readLocalFile: ReadLocalFile = async ({uri, name, isText}) => {
  const original = new File(uri);
  // `content://` URIs belong to files shared by another app. Such files must be copied before they can be read.
  const copy = uri.startsWith('content://') ? new File(Paths.document, name || `attachment-${Date.now()}`) : undefined;
  try {
    if (copy) await original.copy(copy);
    const file = copy ?? original;
    if (!file.exists) return undefined;
    return isText ? await file.text() : await file.bytes();
  } finally {
    if (copy?.exists) copy.delete();
  }
};
