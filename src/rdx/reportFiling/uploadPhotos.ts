import {convertFileUriToUri} from '../../utils/photos/convertFileUriToUri';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';

const toFile = ({uri, fileName}: PhotoAsset) => ({
  uri: convertFileUriToUri(uri),
  name: fileName,
  type: 'image/jpeg',
  lastModified: Date.now(),
});

/** Gives what the backend calls the photos, in their order. */
export const uploadPhotos = <Uploaded>(
  photos: readonly PhotoAsset[],
  upload: (payload: {file: ReturnType<typeof toFile>}) => Promise<Uploaded>,
): Promise<Uploaded[]> => Promise.all(photos.map(async photo => upload({file: toFile(photo)})));
