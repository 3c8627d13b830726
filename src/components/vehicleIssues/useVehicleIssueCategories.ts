import {useCallback, useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleIssueCategory} from '../../gen/didodoVazaz/records/VehicleIssueCategory';
import {
  dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction,
  loadVehicleIssueCategoriesWithSubcategoriesAction,
} from '../../rdx/service/vehicleIssueCategories/actions';
import {
  selectHasVehicleIssueCategoriesRequestFailed,
  selectIsVehicleIssueCategoriesWithSubcategoriesLoading,
  selectVehicleIssueCategoriesWithSubcategoriesList,
  selectVehicleIssueCategoriesWithSubcategoriesLoadError,
  selectVehicleIssueCategoriesWithSubcategoriesLoadPayload,
} from '../../rdx/service/vehicleIssueCategories/selectors';
import {useErrorDialog} from '../dialogs/useErrorDialog';

const emptyCategoryList: VehicleIssueCategory[] = [];

/** Loads the issue categories for a vehicle, and shows an error dialog if that fails. */
export function useVehicleIssueCategories({vehicleUuid}: {vehicleUuid?: string | null}) {
  const dispatch = useDispatch();
  const {showErrorDialog} = useErrorDialog();
  const list = useSelector(selectVehicleIssueCategoriesWithSubcategoriesList);
  const ownerUuid = useSelector(selectVehicleIssueCategoriesWithSubcategoriesLoadPayload)?.vehicle_uuid;
  const isLoading = useSelector(selectIsVehicleIssueCategoriesWithSubcategoriesLoading);
  const hasFailed = useSelector(selectHasVehicleIssueCategoriesRequestFailed);
  const error = useSelector(selectVehicleIssueCategoriesWithSubcategoriesLoadError);
  // The store may still contain an error from before the screen opened. Remember that error, so that it isn't shown.
  const knownError = useRef(error);

  const load = useCallback(
    (options?: {refresh?: boolean; inBackground?: boolean}) => {
      if (!vehicleUuid) return;
      dispatch(loadVehicleIssueCategoriesWithSubcategoriesAction({vehicle_uuid: vehicleUuid, ...options}));
    },
    [dispatch, vehicleUuid],
  );
  useEffect(() => load(), [load]);
  const refresh = () => load({refresh: true});

  useEffect(() => {
    if (error && error !== knownError.current) {
      showErrorDialog(error, {
        buttonIntl: $tk.actions.dismiss,
        onButtonPress: () => {
          dispatch(dismissLoadVehicleIssueCategoriesWithSubcategoriesErrorAction());
          load({inBackground: true});
        },
      });
    }
    knownError.current = error;
  }, [error, showErrorDialog, dispatch, load]);

  const ownList = ownerUuid === vehicleUuid ? list : null;
  return {categories: ownList ?? emptyCategoryList, isLoaded: ownList !== null, isLoading, hasFailed, refresh};
}
