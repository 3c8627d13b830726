/** The parts of an error that the dialogs use. Any of them can be missing. */
export interface DisplayableError {
  message?: string;
  response?: {
    message?: string | null;
    error_data?: {title?: string | null; text?: string | null; type?: string | null} | null;
  } | null;
  validatorResults?: ReadonlyArray<{property: string; error: string}>;
}

export type ErrorCatalogue = {readonly [key: string]: string | ErrorCatalogue};

/**
 * Returns the text for a key. The key can be any message from the server, so ignore it if it happens to match a nested
 * group or an inherited property.
 */
function findErrorText(group: ErrorCatalogue[string] | undefined, key?: string | null): string | undefined {
  if (typeof group !== 'object' || !key || !Object.hasOwn(group, key)) return undefined;
  const text = group[key];
  return typeof text === 'string' ? text : undefined;
}

const getErrorTextKey = (error: DisplayableError) => error.response?.message || error.message;

export function getErrorTitle(error: DisplayableError | null | undefined, catalogue: ErrorCatalogue): string {
  if (!error) return '';
  return (
    error.response?.error_data?.title ||
    findErrorText(catalogue.titles, getErrorTextKey(error)) ||
    findErrorText(catalogue, 'errorTitle') ||
    ''
  );
}

export function getErrorMessage(error: DisplayableError | null | undefined, catalogue: ErrorCatalogue): string {
  if (!error) return '';
  return (
    error.validatorResults?.map(result => `${result.property}: ${result.error}`).join('\n') ||
    error.response?.error_data?.text ||
    findErrorText(catalogue, getErrorTextKey(error)) ||
    error.message ||
    findErrorText(catalogue, 'errorTitle') ||
    ''
  );
}
