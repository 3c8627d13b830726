import type {FormPart} from '../../platform/createFormData.types';
import type {BugReportAttachment} from './BugReportAttachment';

/** An attachment as a part of a form. */
export const toFormPart = ({uri, string = '', name, type}: BugReportAttachment): FormPart => [
  'file',
  uri === undefined ? {text: string, name, type} : {uri, name, type},
];
