import {createSynchronousStorage} from '../../platform/synchronousStorage';

export const bugReporterStorage = createSynchronousStorage('bug-reporter');
