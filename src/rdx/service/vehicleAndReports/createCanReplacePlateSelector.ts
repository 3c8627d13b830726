import type {VehicleIssueCategoryId} from '../../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {isUserManagerOrMechanic} from '../../profile/selectors';
import type {RootState} from '../../rootState';
import {selectVehicleIssueReports} from './selectors';

/**
 * True if the worker may replace the plate. Only managers and mechanics may do this, and only if an issue in the
 * plate's category has to be resolved.
 */
export const createCanReplacePlateSelector = (category: VehicleIssueCategoryId) => (state: RootState) =>
  isUserManagerOrMechanic(state) &&
  selectVehicleIssueReports(state).vehicle_issues_to_resolve.some(
    issue => issue.vehicle_issue_category_id === category,
  );
