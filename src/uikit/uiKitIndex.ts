/** Exports the whole kit. The app itself only loads `index.ts`, so unused components don't slow down startup. */
export * from './index';
export {Dialog, type DialogProps} from './dialog/Dialog';
export {DialogButtonDirection, DialogButtons, type DialogButtonsProps} from './dialog/DialogButtons';
export {DialogChildrenPosition, MessageDialog, type MessageDialogProps} from './dialog/MessageDialog';
export {NavigationBackButton} from './navigationHeader/NavigationBackButton';
export {getNavigationIconButtonSizeWithMarginHorizontal} from './navigationHeader/navigationHeaderSizes';
export {NavigationIconButton} from './navigationHeader/NavigationIconButton';
export {NavigationTextButton} from './navigationHeader/NavigationTextButton';
export {SearchInput, type SearchInputProps, type SearchInputRef} from './searchInput/SearchInput';
export {SlidingButton, type SlidingButtonRef} from './slidingButton/SlidingButton';
export {slidingButtonTestIDs} from './slidingButton/slidingButtonTestIDs';
export {StickyHeader} from './stickyHeader/StickyHeader';
export {STICKY_HEADER_HEIGHT} from './stickyHeader/stickyHeaderHeight';
export {StickyHeaderTitle} from './stickyHeader/StickyHeaderTitle';
export {useHidableComponentAnimation} from './stickyHeader/useHidableComponentAnimation';
export {useStickyHeaderAnimations} from './stickyHeader/useStickyHeaderAnimations';
export {typed} from './typed/typed';
