import {Children, useState} from 'react';
import {ScrollView, View} from 'react-native';

import type {PagedScrollViewProps} from './PagedScrollView.types';

/** A horizontal scroll view that always comes to rest on a page. */
export function PagedScrollView({pageWidth, page, onScrollEnd, style, children}: PagedScrollViewProps) {
  // A new `contentOffset` scrolls the view. So only change it when the width changes, not each time the worker swipes
  // to another page.
  const [start, setStart] = useState({width: pageWidth, offset: {x: pageWidth * page, y: 0}});
  if (start.width !== pageWidth) setStart({width: pageWidth, offset: {x: pageWidth * page, y: 0}});
  return (
    <ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      contentOffset={start.offset}
      onMomentumScrollEnd={({nativeEvent}) => onScrollEnd(nativeEvent.contentOffset.x)}
      style={style}
    >
      {Children.map(children, child => (
        <View style={{width: pageWidth}}>{child}</View>
      ))}
    </ScrollView>
  );
}
