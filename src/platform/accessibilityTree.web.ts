import type {AccessibilityTree} from './accessibilityTree.types';

export const accessibilityTree: AccessibilityTree = {
  isOutermost: view => (view as unknown) === document.body,
  isReachable: view => !(view as unknown as HTMLElement).inert,
  setReachable(view, isReachable) {
    (view as unknown as HTMLElement).inert = !isReachable;
  },
  moveFocusInto(view) {
    const element = view as unknown as HTMLElement;
    const previous = document.activeElement;
    if (!element.contains(previous)) {
      element.tabIndex = -1;
      element.style.outline = 'none';
      element.focus({preventScroll: true});
    }
    return () => {
      // Don't restore the focus if the worker has already moved it somewhere else.
      const isFocusLost = document.activeElement === document.body || element.contains(document.activeElement);
      if (isFocusLost && previous instanceof HTMLElement) previous.focus({preventScroll: true});
    };
  },
  watchChildren(views, onChange) {
    const observer = new MutationObserver(onChange);
    for (const view of views) observer.observe(view as unknown as HTMLElement, {childList: true});
    return () => observer.disconnect();
  },
};
