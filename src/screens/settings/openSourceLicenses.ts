import list from './openSourceLicenses.json';

export interface OpenSourceLibrary {
  libraryName: string;
  version: string;
  license?: string;
  /** Path of the library within its repository. */
  repositoryDirectory?: string;
  authorName?: string;
}

/** The libraries in this build. The list is filled in by scripts/fillOpenSourceLicenses.js. */
export const openSourceLicenses = list as unknown as OpenSourceLibrary[];
