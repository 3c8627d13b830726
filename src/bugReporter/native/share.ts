import {getShareModule} from './getShareModule';

/** Opens the system's share sheet. */
export const share = (request: object) => getShareModule().present(request);
