export type IssueType =
  | 'generic'
  | 'technicalUI'
  | 'uiTranslationTypo'
  | 'menuTranslationTypo'
  | 'productFeedback'
  | 'forCustomerSupport'
  | 'logsForEngineers';

export const categoryTitles: Record<IssueType, string> = {
  generic: 'Report a bug',
  technicalUI: 'Technical/UI',
  uiTranslationTypo: 'UI Translation/Typo',
  menuTranslationTypo: 'Menu Translation/Misconfig',
  productFeedback: 'Product feedback',
  forCustomerSupport: 'For customer support',
  logsForEngineers: 'Logs for engineers',
};

export const categoryPlaceholders: Record<IssueType, string> = {
  generic: 'I see this, but I expected...',
  technicalUI: 'I see this, but I was expecting...',
  uiTranslationTypo: 'My suggested text is...',
  menuTranslationTypo: 'My suggested text is...',
  productFeedback: 'My feedback is...',
  forCustomerSupport: '',
  logsForEngineers: 'Optional comment',
};
