import {type ReactNode, useLayoutEffect, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, Text, type TextProps} from '../../uikit';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useDismissOnBackPress} from '../screen/useDismissOnBackPress';
import {BottomSheetWithHandle} from '../sheets/BottomSheetWithHandle';
import {CLOSED, useSheetControls} from '../sheets/useSheetControls';

interface ScannedItemListSheetProps {
  count: number;
  titleIntlId: string;
  counterIntlId: string;
  counterIntlValues: TextProps['intlValues'];
  onExpandedChange: (isExpanded: boolean) => void;
  /** Keeps an expanded sheet open when an item is added or removed. By default, the sheet collapses. */
  staysExpanded?: boolean;
  children?: ReactNode;
}

const COLLAPSED_HEIGHT = 95;
const COLLAPSED_SNAP_POINT_INDEX = 0;

/**
 * Bottom sheet with the scanned items. Appears collapsed when the first item is scanned, and closes when the list is
 * empty.
 */
export function ScannedItemListSheet({
  count,
  titleIntlId,
  counterIntlId,
  counterIntlValues,
  onExpandedChange,
  staysExpanded = false,
  children,
}: ScannedItemListSheetProps) {
  const {bottom} = useSafeAreaInsets();
  const snapPoints = useMemo(() => [COLLAPSED_HEIGHT + bottom, '93.5%'], [bottom]);
  const [hadEntriesAtStart] = useState(count > 0);
  const [isExpanded, setIsExpanded] = useState(false);
  const latestIsExpanded = useLatestRef(isExpanded);
  const {moveToIndex, onContentLayout, mountIndex, sheetProps} = useSheetControls(
    hadEntriesAtStart ? COLLAPSED_SNAP_POINT_INDEX : CLOSED,
    index => {
      setIsExpanded(index > COLLAPSED_SNAP_POINT_INDEX);
      onExpandedChange(index > COLLAPSED_SNAP_POINT_INDEX);
    },
  );
  useDismissOnBackPress(isExpanded && (() => moveToIndex(COLLAPSED_SNAP_POINT_INDEX)));
  useLayoutEffect(() => {
    if (count === 0) moveToIndex(CLOSED);
    else if (!staysExpanded || !latestIsExpanded.current) moveToIndex(COLLAPSED_SNAP_POINT_INDEX);
  }, [count, staysExpanded, latestIsExpanded, moveToIndex]);

  if (mountIndex === CLOSED) return null;
  return (
    <BottomSheetWithHandle key={mountIndex} {...sheetProps} animateOnMount={!hadEntriesAtStart} snapPoints={snapPoints}>
      <View style={styles.header}>
        <Text type="HeadingS" intlId={titleIntlId} />
        <Text type="BodyMRegular" intlId={counterIntlId} intlValues={counterIntlValues} />
      </View>
      <View style={styles.content} onLayout={({nativeEvent}) => onContentLayout(nativeEvent.layout.height)}>
        {children}
      </View>
    </BottomSheetWithHandle>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 24,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.border.separator,
    backgroundColor: Colors.layer.floor1,
  },
  content: {flex: 1},
});
