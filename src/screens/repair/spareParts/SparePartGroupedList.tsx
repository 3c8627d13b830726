import {BottomSheetScrollView, useBottomSheetInternal} from '@gorhom/bottom-sheet';
import {memo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Expandable} from '../../../components/rows/Expandable';
import {Tag} from '../../../components/rows/Tag';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';
import {Colors, Text} from '../../../uikit';
import {getSparePartLimit, type SparePartLimitOptions} from './getSparePartLimit';
import {type SparePartCountHandlers, SparePartItem} from './SparePartItem';

export interface SparePartGroupedListProps extends SparePartLimitOptions, SparePartCountHandlers {
  spareParts: readonly CountedSparePart[];
  textToHighlight?: string;
  variant?: 'missing';
  isExpandedAll?: boolean;
}

/**
 * Renders all groups at once. A virtualized list would unmount groups that scroll out of view, and they would collapse.
 */
export const SparePartGroupedList = memo(function SparePartGroupedList({
  spareParts,
  variant,
  isExpandedAll,
  ...itemProps
}: SparePartGroupedListProps) {
  // In a bottom sheet, use the sheet's own scroll view. Others can't tell scrolling the list from dragging the sheet.
  const isInSheet = useBottomSheetInternal(true) !== null;
  const List = isInSheet ? BottomSheetScrollView : ScrollView;
  const tags = [...new Set(spareParts.map(({tag}) => tag))];
  const isMissing = variant === 'missing';
  return (
    <List
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      tabIndex={0}
      contentContainerStyle={styles.content}
    >
      {tags.map(tag => {
        const parts = spareParts.filter(part => part.tag === tag);
        return (
          <Expandable
            key={tag}
            isExpandedByDefault={parts.some(({count}) => count > 0)}
            isExpandedAlways={isExpandedAll}
            style={styles.header}
            titleComponent={
              <View style={styles.title}>
                <Text type="HeadingXS" style={styles.tag}>
                  {tag}
                </Text>
                {isMissing && <Tag intlId={$tk.views.SparePartsScreen.missingTag} />}
              </View>
            }
          >
            {parts.map(item => (
              <SparePartItem
                key={item.id}
                {...itemProps}
                item={item}
                noBorder={tag === tags.at(-1) && item === parts.at(-1)}
                textPrimaryColor={
                  isMissing && getSparePartLimit(item, itemProps) > 0 ? Colors.content.dangerPrimary : undefined
                }
              />
            ))}
          </Expandable>
        );
      })}
    </List>
  );
});

const styles = StyleSheet.create({
  content: {paddingHorizontal: 24, paddingBottom: 24},
  header: {minHeight: 56},
  title: {flexDirection: 'row', alignItems: 'center', gap: 8},
  tag: {flexShrink: 1},
});
