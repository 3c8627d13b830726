import type {HasBackCamera} from './hasBackCamera.types';

/** Accepts any camera, because the only camera of a computer usually faces the user. */
export const hasBackCamera: HasBackCamera = async () =>
  // `mediaDevices` is only available on secure pages.
  (await navigator.mediaDevices?.enumerateDevices())?.some(({kind}) => kind === 'videoinput') ?? false;
