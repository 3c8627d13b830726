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

function IssueSubcategoryItem({subcategory, selected, highlightText, onButtonPress}: IssueSubcategoryItemProps) {
  const {formatMessage} = useIntl();
  const isResolved = selected?.is_resolved;
  const [state, labelId] = !selected
    ? (['notSelected', $tk.actions.add] as const)
    : isResolved
      ? (['confirmed', $tk.global.resolved] as const)
      : (['selected', $tk.global.added] as const);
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
        label={formatMessage({id: labelId})}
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

const buttonByReportState = {
  open: ['selected', $tk.global.reported],
  confirmed: ['confirmed', $tk.global.confirmed],
  rejected: ['notSelected', $tk.global.rejected],
} as const;

export function IssueCategoryItem({category, highlightText, ...rest}: IssueCategoryItemProps) {
  const {formatMessage} = useIntl();
  const {reportState, selectedSubcategories, onCategoryRejectionToggle, onCategoryShowInfo} = rest;
  const inspectedState = selectedSubcategories.length > 0 && (['confirmed', $tk.global.reported] as const);
  const state = reportState ? buttonByReportState[reportState] : inspectedState;
  const findSelected = ({id}: VehicleIssueSubcategory) =>
    selectedSubcategories.find(({vehicle_issue_subcategory_id: selectedId}) => selectedId === id);
  const toggle = (subcategory: VehicleIssueSubcategory) =>
    (findSelected(subcategory) ? rest.onSubcategoryRemove : rest.onSubcategoryAdd)(category, subcategory);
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
        state && (
          <View style={styles.title}>
            <SelectStateButton
              state={state[0]}
              label={formatMessage({id: state[1]})}
              disabled={state[0] === 'confirmed'}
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
