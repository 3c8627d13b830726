/** A local file to be uploaded. */
export interface FileReference {
  uri: string;
  name: string;
  type: string;
  lastModified?: number;
}

export type FormPart = [name: string, value: string | FileReference];

/** Makes the multipart form that `fetch` of this platform can send. */
export type CreateFormData = (parts: readonly FormPart[]) => Promise<FormData>;
