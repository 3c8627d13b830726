import {Fragment} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {RefreshControl} from '../../components/screen/RefreshControl';
import {Separator} from '../../components/screen/Separator';
import type {VehicleIssueCategory} from '../../gen/didodoVazaz/records/VehicleIssueCategory';
import type {PreselectedIssues, ReportStates} from './inspectionSelections';
import {type IssueCategoryHandlers, IssueCategoryItem} from './IssueCategoryItem';

interface IssueCategoryAndSubcategorySelectProps extends IssueCategoryHandlers {
  categories: readonly VehicleIssueCategory[];
  reportStates: ReportStates;
  selected: PreselectedIssues;
  subcategoryHighlightText?: string;
  refreshing: boolean;
  onRefresh: () => void;
}

/**
 * Uses a plain scroll view, because in a virtualized list, expanded categories would collapse when they scroll out of
 * view.
 */
export const IssueCategoryAndSubcategorySelect = ({
  categories,
  reportStates,
  selected,
  subcategoryHighlightText,
  refreshing,
  onRefresh,
  ...handlers
}: IssueCategoryAndSubcategorySelectProps) => (
  <ScrollView
    style={styles.list}
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
    refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
  >
    {categories.map((category, index) => (
      <Fragment key={category.id}>
        {index > 0 && <Separator noPadding />}
        <IssueCategoryItem
          category={category}
          reportState={reportStates[category.id]}
          selectedSubcategories={selected[category.id] ?? []}
          highlightText={subcategoryHighlightText}
          {...handlers}
        />
      </Fragment>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({list: {flex: 1}, content: {paddingHorizontal: 24, paddingBottom: 24}});
