export const OpenSourceLicensesScreen = {
  version: 'Version: {value}',
  license: 'License: {value}',
  directory: 'Directory: {value}',
  author: 'Author: {value}',
};
