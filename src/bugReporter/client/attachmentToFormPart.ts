import type {FormPart} from '../../platform/createFormData.types';
import type {BugReportAttachment} from './BugReportAttachment';

export const attachmentToFormPart = ({uri, string = '', name, type}: BugReportAttachment): FormPart => [
  'file',
  uri === undefined ? {text: string, name, type} : {uri, name, type},
];
