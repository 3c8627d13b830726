import type {HasBackCamera} from './hasBackCamera.types';

/** A computer's only camera faces the user and serves as well. */
export const hasBackCamera: HasBackCamera = async () =>
  // Browsers offer cameras to secure pages only.
  (await navigator.mediaDevices?.enumerateDevices())?.some(({kind}) => kind === 'videoinput') ?? false;
