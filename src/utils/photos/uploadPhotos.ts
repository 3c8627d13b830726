import {convertFileUriToUri} from './convertFileUriToUri';
import type {PhotoAsset} from './PhotoAsset';

/** As the backend takes a photo. */
export const toPhotoFile = ({uri, fileName}: PhotoAsset) => ({
  uri: convertFileUriToUri(uri),
  name: fileName,
  type: 'image/jpeg',
  lastModified: Date.now(),
});

/** Gives what the backend calls the photos, in their order. */
export const uploadPhotos = <Uploaded>(
  photos: readonly PhotoAsset[],
  upload: (payload: {file: ReturnType<typeof toPhotoFile>}) => Promise<Uploaded>,
): Promise<Uploaded[]> => Promise.all(photos.map(async photo => upload({file: toPhotoFile(photo)})));
