export {allTranslations as builtInTranslations} from './allTranslations';
export const isTranslationLoaded = (_locale: string): boolean => true;
export const loadTranslations = async (_locale: string): Promise<void> => {};
