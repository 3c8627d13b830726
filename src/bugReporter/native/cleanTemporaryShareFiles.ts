import {getShareModule} from './getShareModule';

export const cleanTemporaryShareFiles = () => getShareModule().clean();
