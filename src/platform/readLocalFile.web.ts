import type {ReadLocalFile} from './readLocalFile.types';

export const readLocalFile: ReadLocalFile = async ({uri, isText}) => {
  const response = await fetch(uri);
  if (!response.ok) return undefined;
  return isText ? response.text() : new Uint8Array(await response.arrayBuffer());
};
