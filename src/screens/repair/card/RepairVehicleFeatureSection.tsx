/*
 * Shows the reported vehicle's features in their own section, or nothing when the details are
 * absent or the list is empty.
 */
import {useSelector} from 'react-redux';

import {Section} from '../../../components/screen/Section';
import {VehicleFeatureList} from '../../../components/vehicle/VehicleFeatureList';
import type {RootState} from '../../../rdx/rootState';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {selectVehicleDetailsByUuid} from '../../../rdx/vehicle/details/selectors';

export function RepairVehicleFeatureSection() {
  // Selects just the list, so changes to other details don't cause a render while the list keeps
  // its reference.
  const features = useSelector(
    (state: RootState) => selectVehicleDetailsByUuid(state, selectReportedVehicle(state)?.uuid)?.features,
  );
  return features?.length ? (
    <Section>
      <VehicleFeatureList features={features} />
    </Section>
  ) : null;
}
