import type {CreateFormData, FileReference, TextFile} from './createFormData.types';

/**
 * React Native can only upload files that exist on disk. The file doesn't have to be deleted, because the system cleans
 * up the cache folder.
 */
async function writeTemporaryFile({text, name, type}: TextFile): Promise<FileReference> {
  const {File, Paths} = await import('expo-file-system');
  const file = new File(Paths.cache, name);
  file.create({overwrite: true});
  file.write(text);
  return {uri: file.uri, name, type};
}

export const createFormData: CreateFormData = async parts => {
  const form = new FormData();
  for (const [name, value] of parts) {
    const part = typeof value === 'object' && 'text' in value ? await writeTemporaryFile(value) : value;
    // React Native accepts a file reference here, and reads the file itself.
    form.append(name, part as string);
  }
  return form;
};
