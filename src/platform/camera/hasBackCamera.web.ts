/** Accepts any camera, because a computer's only camera usually faces the user. */
export const hasBackCamera = async (): Promise<boolean> =>
  // `mediaDevices` is undefined if the page was loaded over an insecure connection.
  (await navigator.mediaDevices?.enumerateDevices())?.some(({kind}) => kind === 'videoinput') ?? false;
