import {convertFileUriToUri} from './convertFileUriToUri';
import type {PhotoAsset} from './PhotoAsset';

/** As the backend takes a photo. */
export const toUploadFile = ({uri, fileName}: PhotoAsset) => ({
  uri: convertFileUriToUri(uri),
  name: fileName,
  type: 'image/jpeg',
  lastModified: Date.now(),
});

/**
 * Gives what the backend calls the photos, in their order. One is sent after another: on a slow line, several at once
 * would all be cut off by the time limit of a request.
 */
export async function uploadPhotos<Uploaded>(
  photos: readonly PhotoAsset[],
  upload: (payload: {file: ReturnType<typeof toUploadFile>}) => Promise<Uploaded>,
): Promise<Uploaded[]> {
  const uploaded: Uploaded[] = [];
  for (const photo of photos) uploaded.push(await upload({file: toUploadFile(photo)}));
  return uploaded;
}
