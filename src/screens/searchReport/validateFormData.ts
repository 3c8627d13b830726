import {SearchReportReason} from '../../gen/didodoVazaz/enums/SearchReportReason';
import type {SearchReportFormValues} from '../../rdx/searchReport/actions';

const intlIds = $tk.views.SearchReportScreen.validationErrors;

export type SearchReportFormData = Partial<Omit<SearchReportFormValues, 'photo'>> &
  Pick<SearchReportFormValues, 'photo'>;

/** Returns the message ID of the error for each invalid field, or null if all fields are valid. */
export function validateFormData({reason, comment, photo}: SearchReportFormData) {
  const errors: Partial<Record<keyof SearchReportFormValues, string>> = {
    ...(!reason && {reason: intlIds.emptyReason}),
    ...(!comment?.trim() && {comment: intlIds.emptyComment}),
    ...(reason === SearchReportReason.VEHICLE_UNREACHABLE && photo.length === 0 && {photo: intlIds.emptyPhoto}),
  };
  return Object.keys(errors).length > 0 ? errors : null;
}
