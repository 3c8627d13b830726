import {Children, useState} from 'react';
import {ScrollView, View} from 'react-native';

import type {PagedScrollViewProps} from './PagedScrollView.types';

/** Pages side by side, of which one is in view when the scroll comes to rest. */
export function PagedScrollView({pageWidth, page, onScrollEnd, style, children}: PagedScrollViewProps) {
  // A new offset moves the view, so it must not follow every change of the page.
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
