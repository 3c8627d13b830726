import type {CreateFormData} from './createFormData.types';

export const createFormData: CreateFormData = async parts => {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (typeof value === 'string') {
      form.append(name, value);
    } else if ('text' in value) {
      form.append(name, new File([value.text], value.name, {type: value.type}));
    } else {
      // Photos taken in the browser are `data:` URLs. Callers treat them like Android file paths and add "file://", so
      // remove that.
      const content = await (await fetch(value.uri.replace(/^file:\/\//, ''))).blob();
      form.append(name, new File([content], value.name, {type: value.type, lastModified: value.lastModified}));
    }
  }
  return form;
};
