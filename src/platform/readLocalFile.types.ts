interface ReadLocalFileOptions {
  uri: string;
  name: string;
  isText: boolean;
}

/** Returns the content of a local file as text or bytes, or undefined if the file doesn't exist. */
export type ReadLocalFile = (file: ReadLocalFileOptions) => Promise<string | Uint8Array | undefined>;
