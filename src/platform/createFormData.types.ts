/** A local file to be uploaded. */
export interface FileReference {
  uri: string;
  name: string;
  type: string;
  lastModified?: number;
}

/** A text to be uploaded as a file. */
export interface TextFile {
  text: string;
  name: string;
  type: string;
}

export type FormPart = [name: string, value: string | FileReference | TextFile];

/** Makes the multipart form that `fetch` of this platform can send. */
export type CreateFormData = (parts: readonly FormPart[]) => Promise<FormData>;
