import type {CreateFormData} from './createFormData.types';

export const createFormData: CreateFormData = async parts => {
  const form = new FormData();
  for (const [name, value] of parts) {
    if (typeof value === 'string') {
      form.append(name, value);
    } else {
      const content = await (await fetch(value.uri)).blob();
      form.append(name, new File([content], value.name, {type: value.type, lastModified: value.lastModified}));
    }
  }
  return form;
};
