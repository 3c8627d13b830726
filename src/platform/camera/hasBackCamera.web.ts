import type {HasBackCamera} from './hasBackCamera.types';

/** Accepts any camera, because a computer's only camera usually faces the user. */
export const hasBackCamera: HasBackCamera = async () =>
  // `mediaDevices` is undefined if the page was loaded over an insecure connection.
  (await navigator.mediaDevices?.enumerateDevices())?.some(({kind}) => kind === 'videoinput') ?? false;
