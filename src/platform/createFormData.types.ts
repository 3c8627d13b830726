/** A local file to upload. */
export interface FileReference {
  uri: string;
  name: string;
  type: string;
  lastModified?: number;
}

/** Text to upload as a file. */
export interface TextFile {
  text: string;
  name: string;
  type: string;
}

export type FormPart = [name: string, value: string | FileReference | TextFile];

/** Creates a multipart form that this platform's `fetch` can send. */
export type CreateFormData = (parts: readonly FormPart[]) => Promise<FormData>;
