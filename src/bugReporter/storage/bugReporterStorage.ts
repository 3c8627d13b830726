import {createSyncStorage} from '../../platform/syncStorage';

export const bugReporterStorage = createSyncStorage('bug-reporter');
