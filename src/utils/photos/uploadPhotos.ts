import {convertFileUriToUri} from './convertFileUriToUri';
import type {PhotoAsset} from './PhotoAsset';

/** Returns the photo as a file reference for the upload request. */
export const toUploadFile = ({uri, fileName}: PhotoAsset) => ({
  uri: convertFileUriToUri(uri),
  name: fileName,
  type: 'image/jpeg',
  lastModified: Date.now(),
});

/**
 * Uploads the photos and returns the responses in the same order. Uploads run one at a time, because on a slow
 * connection, parallel uploads would all time out.
 */
export async function uploadPhotos<Uploaded>(
  photos: readonly PhotoAsset[],
  upload: (payload: {file: ReturnType<typeof toUploadFile>}) => Promise<Uploaded>,
): Promise<Uploaded[]> {
  const uploaded: Uploaded[] = [];
  for (const photo of photos) uploaded.push(await upload({file: toUploadFile(photo)}));
  return uploaded;
}
