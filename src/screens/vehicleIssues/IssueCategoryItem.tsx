import {Fragment} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {ButtonInfo} from '../../components/buttons/ButtonInfo';
import {Expandable} from '../../components/rows/Expandable';
import {SelectStateButton} from '../../components/rows/SelectStateButton';
import {Tag} from '../../components/rows/Tag';
import {Separator} from '../../components/screen/Separator';
import {HighlightedText} from '../../components/search/HighlightedText';
import type {VehicleIssueCategory, VehicleIssueSubcategory} from '../../gen/didodoVazaz/records/VehicleIssueCategory';
import {Text} from '../../uikit';
import type {ReportState, SelectedSubcategory} from './inspectionSelections';

interface IssueSubcategoryItemProps {
  subcategory: VehicleIssueSubcategory;
  selected?: SelectedSubcategory;
  highlightText?: string;
  onButtonPress: (subcategory: VehicleIssueSubcategory) => void;
}

const labelIdBySubcategoryState = {
  notSelected: $tk.actions.add,
  selected: $tk.global.added,
  confirmed: $tk.global.resolved,
};

function IssueSubcategoryItem({subcategory, selected, highlightText, onButtonPress}: IssueSubcategoryItemProps) {
  const {formatMessage} = useIntl();
  const isResolved = selected?.is_resolved;
  const selectedState = isResolved ? 'confirmed' : 'selected';
  const state = selected ? selectedState : 'notSelected';
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <HighlightedText type="BodyMRegular" highlight={highlightText} style={isResolved && styles.resolved}>
          {subcategory.name}
        </HighlightedText>
        {selected?.is_vandalized && <Tag variant="warning" icon="alert" intlId={$tk.global.vandalism} />}
      </View>
      <SelectStateButton
        state={state}
        label={formatMessage({id: labelIdBySubcategoryState[state]})}
        disabled={isResolved}
        onPress={() => onButtonPress(subcategory)}
        testID={$tid.screens.RepairVehicleInspectionReportScreen.addButton}
      />
    </View>
  );
}

export interface IssueCategoryHandlers {
  /** Rejects the report of a category, or undoes the rejection. */
  onCategoryRejectionToggle: (category: VehicleIssueCategory) => void;
  onCategoryShowInfo: (category: VehicleIssueCategory) => void;
  onSubcategoryAdd: (category: VehicleIssueCategory, subcategory: VehicleIssueSubcategory) => void;
  onSubcategoryRemove: (category: VehicleIssueCategory, subcategory: VehicleIssueSubcategory) => void;
}

interface IssueCategoryItemProps extends IssueCategoryHandlers {
  category: VehicleIssueCategory;
  /** Only set if the category has a report that hasn't been inspected yet. */
  reportState?: ReportState;
  selectedSubcategories: readonly SelectedSubcategory[];
  /** Text to highlight. While it's set, the category stays expanded. */
  highlightText?: string;
}

const buttonByCategoryState = {
  open: {state: 'selected', labelId: $tk.global.reported},
  confirmed: {state: 'confirmed', labelId: $tk.global.confirmed},
  rejected: {state: 'notSelected', labelId: $tk.global.rejected},
  /** Selected issues, but no report that has to be inspected. */
  hasIssues: {state: 'confirmed', labelId: $tk.global.reported},
} as const;

export function IssueCategoryItem({
  category,
  reportState,
  selectedSubcategories,
  highlightText,
  onCategoryRejectionToggle,
  onCategoryShowInfo,
  onSubcategoryAdd,
  onSubcategoryRemove,
}: IssueCategoryItemProps) {
  const {formatMessage} = useIntl();
  const categoryState = reportState ?? (selectedSubcategories.length > 0 ? 'hasIssues' : undefined);
  const button = categoryState && buttonByCategoryState[categoryState];
  const findSelected = ({id}: VehicleIssueSubcategory) =>
    selectedSubcategories.find(({vehicle_issue_subcategory_id: selectedId}) => selectedId === id);
  const toggle = (subcategory: VehicleIssueSubcategory) => {
    if (findSelected(subcategory)) onSubcategoryRemove(category, subcategory);
    else onSubcategoryAdd(category, subcategory);
  };
  return (
    <Expandable
      isExpandedAlways={Boolean(highlightText)}
      style={styles.header}
      titleComponent={
        <Text type="BodyMAccent" style={styles.name}>
          {category.name}
        </Text>
      }
      titleAction={
        button && (
          <View style={styles.title}>
            <SelectStateButton
              state={button.state}
              label={formatMessage({id: button.labelId})}
              disabled={button.state === 'confirmed'}
              onPress={() => onCategoryRejectionToggle(category)}
            />
            {reportState && <ButtonInfo onPress={() => onCategoryShowInfo(category)} />}
          </View>
        )
      }
    >
      {category.subcategories.map(subcategory => (
        <Fragment key={subcategory.id}>
          <Separator noPadding />
          <IssueSubcategoryItem
            subcategory={subcategory}
            selected={findSelected(subcategory)}
            highlightText={highlightText}
            onButtonPress={toggle}
          />
        </Fragment>
      ))}
    </Expandable>
  );
}

const styles = StyleSheet.create({
  header: {minHeight: 60, gap: 8, paddingVertical: 12},
  title: {flexDirection: 'row', alignItems: 'center', gap: 12},
  name: {flexShrink: 1},
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10, paddingLeft: 12},
  texts: {flex: 1, gap: 4},
  resolved: {textDecorationLine: 'line-through'},
});
