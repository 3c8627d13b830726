import {useNavigation} from '@react-navigation/native';
import difference from 'lodash/difference';
import sortBy from 'lodash/sortBy';
import uniqBy from 'lodash/uniqBy';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppBarWithActionButton} from '../../components/screen/AppBarWithActionButton';
import {AppScreen} from '../../components/screen/AppScreen';
import {AppBarWithSearch} from '../../components/search/AppBarWithSearch';
import {useShowVehicleIssueReportsDetails} from '../../components/vehicleIssues/useShowVehicleIssueReportsDetails';
import {useVehicleIssueCategories} from '../../components/vehicleIssues/useVehicleIssueCategories';
import type {VehicleInspectionReport} from '../../gen/didodoVazaz/records/VehicleInspectionReport';
import type {VehicleIssueCategory} from '../../gen/didodoVazaz/records/VehicleIssueCategory';
import {
  composeExistingIssuesSelectValues,
  composeRejectedIssues,
  composeReportedIssues,
  type ExistingIssue,
  getCategoryIdsToCheck,
  isInspected,
} from './inspectionSelections';
import {IssueReportForm} from './IssueReportForm';

/**
 * Returns reported categories that are missing from the catalog. They have no subcategories, so the worker can only
 * reject them.
 */
function findUnknownCategories(
  catalogue: readonly VehicleIssueCategory[],
  issues: readonly ExistingIssue[],
): VehicleIssueCategory[] {
  const knownIds = catalogue.map(({id}) => id);
  const unknownIds = difference(getCategoryIdsToCheck(issues), knownIds);
  const unknownIssues = issues.filter(({vehicle_issue_category_id: id}) => unknownIds.includes(id));
  return uniqBy(unknownIssues, 'vehicle_issue_category_id').map(
    ({vehicle_issue_category_id: id, vehicle_issue_category_name: name}) => ({id, name, subcategories: []}),
  );
}

interface VehicleInspectionReportScreenProps {
  vehicleUuid: string;
  existingIssues: readonly ExistingIssue[];
  inProgress: boolean;
  onSubmit: (report: Pick<VehicleInspectionReport, 'vehicle_issues' | 'rejected_vehicle_issues'>) => void;
}

export function VehicleInspectionReportScreen({
  vehicleUuid,
  existingIssues,
  inProgress,
  onSubmit,
}: VehicleInspectionReportScreenProps) {
  const navigation = useNavigation();
  const {categories, isLoaded, isLoading, hasFailed, refresh} = useVehicleIssueCategories({vehicleUuid});
  const {dialog, action: showReporters} = useShowVehicleIssueReportsDetails();
  const [isSearchOn, setIsSearchOn] = useState(false);
  const [searchValue, setSearchValue] = useState<string>();

  const unknownCategories = isLoaded ? findUnknownCategories(categories, existingIssues) : [];
  const sortedCategories = sortBy([...categories, ...unknownCategories], 'name').map(category => ({
    ...category,
    subcategories: sortBy(category.subcategories, 'name'),
  }));

  const showInfo = ({id}: VehicleIssueCategory) => {
    const reportedIssues = existingIssues.filter(issue => !isInspected(issue));
    const issue = reportedIssues.find(({vehicle_issue_category_id: categoryId}) => categoryId === id);
    if (issue) showReporters(issue);
  };

  const appBar = isSearchOn ? (
    <AppBarWithSearch onCancelPress={() => setIsSearchOn(false)} onSearchInputChange={setSearchValue} />
  ) : (
    <AppBarWithActionButton
      headingIntlId={$tk.views.VehicleInspectionReportScreen.title}
      actionButtonIcon="arrow-left"
      onActionButtonPress={() => navigation.goBack()}
      secondaryActionButtonIcon="search"
      onSecondaryActionButtonPress={() => setIsSearchOn(true)}
    />
  );
  return (
    <View style={styles.root} testID={$tid.screens.RepairVehicleInspectionReportScreen.root}>
      <AppScreen appBar={appBar}>
        <IssueReportForm
          categories={sortedCategories}
          preselected={composeExistingIssuesSelectValues(existingIssues)}
          categoriesToCheck={getCategoryIdsToCheck(existingIssues)}
          isLoaded={isLoaded}
          hasFailed={hasFailed}
          isLoading={isLoading}
          onRefresh={refresh}
          isInProgress={inProgress}
          isSearchOn={isSearchOn}
          searchValue={searchValue}
          onPreselectedShowInfo={showInfo}
          onSubmit={(additions, rejections, rejectedCategories) =>
            onSubmit({
              vehicle_issues: composeReportedIssues(additions),
              rejected_vehicle_issues: composeRejectedIssues(rejections, rejectedCategories),
            })
          }
        />
        {dialog}
        {inProgress && <LoadingOverlay />}
      </AppScreen>
    </View>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
