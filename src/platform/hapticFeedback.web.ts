import type {HapticFeedback} from './hapticFeedback.types';

export const hapticFeedback: HapticFeedback = {isSupported: false, trigger: async () => {}};
