export const Disabled = {
  title: 'Uh-oh',
  message: 'It looks like you are using an outdated version of the Lumora app',
  downloadNewVersion: 'Download new version',
};
