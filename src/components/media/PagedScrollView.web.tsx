import {Children, useEffect, useRef} from 'react';
import {ScrollView, View, type ViewStyle} from 'react-native';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import type {PagedScrollViewProps} from './PagedScrollView.types';

/**
 * In a browser, React Native's scroll view supports neither an initial offset nor an event for the end of a scroll. So
 * this component uses the DOM directly.
 */
export function PagedScrollView({pageWidth, page, onScrollEnd, style, children}: PagedScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  const latest = useLatestRef({pageWidth, page, onScrollEnd});

  useEffect(() => {
    const node = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node?.firstElementChild) return;
    // Set the scroll position whenever the content's size changes. Before the screen is shown, the content has no size
    // and can't be scrolled.
    const observer = new ResizeObserver(() => {
      node.scrollLeft = latest.current.pageWidth * latest.current.page;
    });
    observer.observe(node.firstElementChild);
    const handleEnd = () => latest.current.onScrollEnd(Math.round(node.scrollLeft));
    node.addEventListener('scrollend', handleEnd);
    return () => {
      observer.disconnect();
      node.removeEventListener('scrollend', handleEnd);
    };
  }, [latest]);

  return (
    <ScrollView
      ref={scrollView}
      tabIndex={0}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[scrollSnapStyle, style]}
    >
      {Children.map(children, child => (
        <View style={[snapPointStyle, {width: pageWidth}]}>{child}</View>
      ))}
    </ScrollView>
  );
}

const scrollSnapStyle = {scrollSnapType: 'x mandatory'} as ViewStyle;
const snapPointStyle = {scrollSnapAlign: 'start', scrollSnapStop: 'always'} as ViewStyle;
