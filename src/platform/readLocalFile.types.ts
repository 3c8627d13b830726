interface LocalFile {
  uri: string;
  name: string;
  isText: boolean;
}

/** The content of a local file: a text or bytes, and nothing when there is no such file. */
export type ReadLocalFile = (file: LocalFile) => Promise<string | Uint8Array | undefined>;
