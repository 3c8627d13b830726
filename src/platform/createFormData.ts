import type {CreateFormData, FileReference, TextFile} from './createFormData.types';

/**
 * Saves the text as a file, because React Native can only upload files that exist on disk. The system cleans up the
 * cache folder, so the file doesn't have to be deleted.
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
    // The type only allows strings, but React Native also accepts a file reference and uploads that file.
    form.append(name, part as string);
  }
  return form;
};
