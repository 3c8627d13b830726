import type {CreateFormData} from './createFormData.types';

export const createFormData: CreateFormData = async parts => {
  const form = new FormData();
  // React Native reads the file itself when it is given the reference.
  for (const [name, value] of parts) form.append(name, value as string);
  return form;
};
