import list from './openSourceLicenses.json';

export interface OpenSourceLicense {
  libraryName: string;
  version: string;
  license?: string;
  /** Where the library lies within its repository. */
  repositoryDirectory?: string;
  authorName?: string;
}

/** The libraries of this build; see scripts/fillOpenSourceLicenses.js. */
export const openSourceLicenses = list as unknown as OpenSourceLicense[];
