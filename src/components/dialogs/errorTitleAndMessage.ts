/** What the dialogs read of an error; every part may be absent. */
export interface DisplayableError {
  message?: string;
  response?: {
    message?: string | null;
    error_data?: {title?: string | null; text?: string | null; type?: string | null} | null;
  } | null;
  validatorResults?: ReadonlyArray<{property: string; error: string}>;
}

export type ErrorCatalogue = {readonly [key: string]: string | ErrorCatalogue};

/** The server's message may name a group of the catalogue or an inherited member: neither is a text. */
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
