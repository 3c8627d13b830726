import type {CreateFormData, FileReference, TextFile} from './createFormData.types';

/** The phone's forms take files alone. The system clears its folder of temporary files by itself. */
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
    // React Native reads the file itself when it is given the reference.
    form.append(name, part as string);
  }
  return form;
};
