import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {
  DEFAULT_NAVIGATION_HEADER_MARGIN_HORIZONTAL,
  getNavigationIconButtonSize,
  NAVIGATION_BUTTON_MARGIN_HORIZONTAL,
  NAVIGATION_ICON_BUTTON_GAP_SIZE,
} from '../navigationHeader/navigationHeaderSizes';
import {Text} from '../text/Text';
import {STICKY_HEADER_HEIGHT} from './stickyHeaderHeight';

export interface StickyHeaderTitleProps {
  title?: string;
  titleIntlId?: string;
  testID?: string;
  /** Overrides the space that a centered title leaves for the buttons on each side. */
  paddingHorizontal?: number;
  numberOfIconsLeft?: number;
  numberOfIconsRight?: number;
  hasFloatingIcons?: boolean;
  align?: 'center' | 'left';
}

const getIconsWidth = (numberOfIcons: number, hasFloatingIcons?: boolean) =>
  NAVIGATION_BUTTON_MARGIN_HORIZONTAL +
  numberOfIcons * (getNavigationIconButtonSize(hasFloatingIcons) + NAVIGATION_ICON_BUTTON_GAP_SIZE);

function getTitleMargins({
  align = 'center',
  paddingHorizontal,
  numberOfIconsLeft = 1,
  numberOfIconsRight = 1,
  hasFloatingIcons,
}: StickyHeaderTitleProps) {
  if (align === 'left') {
    const [marginLeft, marginRight] = [numberOfIconsLeft, numberOfIconsRight].map(count =>
      count ? getIconsWidth(count, hasFloatingIcons) : DEFAULT_NAVIGATION_HEADER_MARGIN_HORIZONTAL,
    );
    return {marginLeft, marginRight};
  }
  const margin = paddingHorizontal || getIconsWidth(Math.max(numberOfIconsLeft, numberOfIconsRight), hasFloatingIcons);
  return {marginLeft: margin, marginRight: margin};
}

export function StickyHeaderTitle(props: StickyHeaderTitleProps): ReactNode {
  const {title, titleIntlId, testID, align = 'center'} = props;
  return (
    <View style={[styles.row, getTitleMargins(props)]}>
      <Text
        type="BodyLAccent"
        ellipsizeMode="tail"
        numberOfLines={1}
        intlId={titleIntlId}
        testID={testID}
        style={[styles.title, {textAlign: align}]}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {height: STICKY_HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1},
});
