import {getShareModule} from './getShareModule';

/** Shows the system's sheet for sharing attachments. */
export const share = (request: object) => getShareModule().present(request);
