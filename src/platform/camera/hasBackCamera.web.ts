import type {HasBackCamera} from './hasBackCamera.types';

/** Accepts any camera, because a computer's only camera usually faces the user. */
export const hasBackCamera: HasBackCamera = async () =>
  // `mediaDevices` is only available on secure pages.
  (await navigator.mediaDevices?.enumerateDevices())?.some(({kind}) => kind === 'videoinput') ?? false;
