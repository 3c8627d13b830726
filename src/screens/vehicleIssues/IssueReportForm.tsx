import xor from 'lodash/xor';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {InfoLabel} from '../../components/rows/InfoLabel';
import {Footer} from '../../components/screen/Footer';
import {Placeholder} from '../../components/screen/Placeholder';
import {matchesSearch} from '../../components/search/matchesSearch';
import type {VehicleIssueCategoryId} from '../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import type {VehicleIssueCategory, VehicleIssueSubcategory} from '../../gen/didodoVazaz/records/VehicleIssueCategory';
import {Button, Spinner} from '../../uikit';
import {
  type AddedIssues,
  addToSelection,
  excludeFromSelection,
  getInspectionProgress,
  getReportStates,
  hasSubcategory,
  mergeSelections,
  type PreselectedIssues,
  type RejectedIssues,
  removeFromSelection,
} from './inspectionSelections';
import {IssueCategoryAndSubcategorySelect} from './IssueCategoryAndSubcategorySelect';
import {useIsVandalisedModal} from './useIsVandalisedModal';

const intlIds = $tk.views.VehicleInspectionReportScreen;

function filterCategoriesBySubcategory(categories: readonly VehicleIssueCategory[], searchValue?: string) {
  if (!searchValue) return categories;
  return categories
    .map(category => ({
      ...category,
      subcategories: category.subcategories.filter(({name}) => matchesSearch(searchValue, name)),
    }))
    .filter(({subcategories}) => subcategories.length > 0);
}

interface IssueReportFormProps {
  categories: readonly VehicleIssueCategory[];
  preselected: PreselectedIssues;
  categoriesToCheck: readonly VehicleIssueCategoryId[];
  onSubmit: (
    additions: AddedIssues,
    rejections: RejectedIssues,
    rejectedCategories: readonly VehicleIssueCategoryId[],
  ) => void;
  onRefresh: () => void;
  isLoaded: boolean;
  /** True if the last request for the categories failed. */
  hasFailed: boolean;
  isLoading: boolean;
  isInProgress: boolean;
  isSearchOn: boolean;
  searchValue?: string;
  onPreselectedShowInfo: (category: VehicleIssueCategory) => void;
}

/** Lets the worker confirm or reject the reported issues, and add new ones. */
export function IssueReportForm({
  categories,
  preselected,
  categoriesToCheck,
  onSubmit,
  onRefresh,
  isLoaded,
  hasFailed,
  isLoading,
  isInProgress,
  isSearchOn,
  searchValue,
  onPreselectedShowInfo,
}: IssueReportFormProps) {
  const [allAdditions, setAdditions] = useState<AddedIssues>({});
  // If an earlier response was lost, the server may already have saved some of the added issues.
  const additions = excludeFromSelection(allAdditions, preselected);
  const [rejections, setRejections] = useState<RejectedIssues>({});
  const [rejectedCategories, setRejectedCategories] = useState<readonly VehicleIssueCategoryId[]>([]);
  const addIssue = (category: VehicleIssueCategory, {id}: VehicleIssueSubcategory, is_vandalized: boolean) =>
    setAdditions(current => addToSelection(current, category.id, {vehicle_issue_subcategory_id: id, is_vandalized}));
  const {dialog, showDialog} = useIsVandalisedModal({onDialogConfirm: addIssue});
  const shownCategories = filterCategoriesBySubcategory(categories, searchValue);
  const reportStates = getReportStates(categoriesToCheck, additions, rejectedCategories);
  const {openCount, addedCount, canSubmit} = getInspectionProgress(reportStates, additions, rejections);

  const selectSubcategory = (category: VehicleIssueCategory, subcategory: VehicleIssueSubcategory) => {
    if (hasSubcategory(preselected, category.id, subcategory.id)) {
      setRejections(current => removeFromSelection(current, category.id, subcategory.id));
    } else if (subcategory.can_be_vandalized) {
      showDialog(category, subcategory);
    } else {
      addIssue(category, subcategory, false);
    }
  };
  const deselectSubcategory = (category: VehicleIssueCategory, {id}: VehicleIssueSubcategory) => {
    if (hasSubcategory(preselected, category.id, id)) {
      setRejections(current => addToSelection(current, category.id, {vehicle_issue_subcategory_id: id}));
    } else {
      setAdditions(current => removeFromSelection(current, category.id, id));
    }
  };

  if (!isLoaded) {
    return (
      <View style={styles.placeholder}>
        {hasFailed ? <Button intlId={$tk.actions.tryAgain} onPress={onRefresh} /> : <Spinner size={24} />}
      </View>
    );
  }
  if (shownCategories.length === 0) {
    return (
      <View style={styles.placeholder}>
        {isSearchOn ? (
          <Placeholder
            isSmall
            intlId={intlIds.noCategoriesPlaceholderWithSearch}
            intlValues={{searchValue: searchValue ?? ''}}
          />
        ) : (
          <Placeholder isSmall intlId={intlIds.noCategoriesPlaceholder} />
        )}
        {isLoading && <Spinner size={24} />}
      </View>
    );
  }
  return (
    <>
      {!isSearchOn && openCount > 0 && (
        <InfoLabel style={styles.info} intlId={intlIds.issueToInspectLeft} intlValues={{count: openCount}} />
      )}
      <IssueCategoryAndSubcategorySelect
        categories={shownCategories}
        reportStates={reportStates}
        selected={mergeSelections(preselected, additions, rejections)}
        subcategoryHighlightText={searchValue}
        refreshing={isLoading}
        onRefresh={onRefresh}
        onCategoryShowInfo={onPreselectedShowInfo}
        onCategoryRejectionToggle={({id}) => setRejectedCategories(current => xor(current, [id]))}
        onSubcategoryAdd={selectSubcategory}
        onSubcategoryRemove={deselectSubcategory}
      />
      {canSubmit && (
        <Footer>
          <Button
            disabled={isInProgress}
            intlId={addedCount > 0 ? $tk.actions.submitNumber : $tk.actions.submit}
            intlValues={{number: addedCount}}
            onPress={() => onSubmit(additions, rejections, rejectedCategories)}
            testID={$tid.screens.RepairVehicleInspectionReportScreen.submitButton}
          />
        </Footer>
      )}
      {dialog}
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24},
  info: {marginHorizontal: 24, marginVertical: 8},
});
