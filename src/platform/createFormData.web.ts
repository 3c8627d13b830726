import type {CreateFormData} from './createFormData.types';

export const createFormData: CreateFormData = async parts => {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (typeof value === 'string') {
      form.append(name, value);
    } else if ('text' in value) {
      form.append(name, new File([value.text], value.name, {type: value.type}));
    } else {
      // Photos of the browser's camera are "data:" addresses, which callers treat like a phone's file paths.
      const content = await (await fetch(value.uri.replace(/^file:\/\//, ''))).blob();
      form.append(name, new File([content], value.name, {type: value.type, lastModified: value.lastModified}));
    }
  }
  return form;
};
