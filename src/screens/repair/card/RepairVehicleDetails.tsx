/*
 * Renders an expandable block headed by the vehicle's state and the time spent in it. It joins two
 * records from the store: the reported vehicle supplies the state, its start and the RFID tag, and
 * the details found by the same UUID supply the other rows. A row without a value is left out,
 * except for the last update, which falls back to a fixed text.
 */
import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {Expandable} from '../../../components/rows/Expandable';
import {DetailsRow} from '../../../components/vehicle/DetailsRow';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {RootState} from '../../../rdx/rootState';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {selectVehicleDetailsByUuid} from '../../../rdx/vehicle/details/selectors';
import {getVehicleModelTranslationKey, getVehicleStateIntlId} from '../../../rdx/vehicle/vehicleLabels';
import {formatDaysTimeSince} from '../../../utils/formatDaysTimeSince';

const intlIds = $tk.views.RepairCardScreen;

/**
 * An empty string is treated like null and undefined, so no copyable row appears without a value.
 */
function CopyableRow({intlId, value}: {intlId: string; value?: string | null}) {
  return value ? <DetailsRow intlIdLeft={intlId} textRight={value} isCopyable /> : null;
}

/** Shows the vehicle's identifiers, and when it was last updated, scanned and located. */
export function RepairVehicleDetails() {
  const intl = useIntl();
  const vehicle = useSelector(selectReportedVehicle);
  const details = useSelector((state: RootState) => selectVehicleDetailsByUuid(state, vehicle?.uuid));
  // Both records are required. While either is absent, the whole block is hidden, not just the
  // rows that depend on it.
  if (!vehicle || !details) return null;
  const {last_update: lastUpdate, last_scanned_ts: lastScan, last_location_ts: lastLocation} = details;
  // A missing or zero timestamp gives the "long time ago" text. Only the last update can reach
  // that branch, because the scan and location rows are skipped when they have no timestamp.
  const formatTimeAgo = (seconds?: number) =>
    intl.formatMessage(
      {id: intlIds.lastUpdateTime},
      {
        formattedTime: seconds
          ? formatDaysTimeSince(seconds, intl)
          : intl.formatMessage({id: intlIds.longTimeAgoUpdate}),
      },
    );
  // The block starts collapsed for a COLLECTED vehicle and open in the other states. Without
  // in_state_since, the header keeps its state label but has no time on the right.
  return (
    <Expandable
      isExpandedByDefault={vehicle.state !== VehicleState.COLLECTED}
      titleComponent={
        <DetailsRow
          intlIdLeft={getVehicleStateIntlId(vehicle.state)}
          textRight={
            vehicle.in_state_since
              ? intl.formatMessage(
                  {id: intlIds.stateChangeTime},
                  {formattedTime: formatDaysTimeSince(vehicle.in_state_since, intl)},
                )
              : undefined
          }
        />
      }
    >
      {details.city_name && <DetailsRow intlIdLeft={$tk.global.city} textRight={details.city_name} />}
      <CopyableRow intlId={$tk.global.uuid} value={details.uuid} />
      <CopyableRow intlId={$tk.global.iot} value={details.iot} />
      <CopyableRow intlId={$tk.global.frameVin} value={details.frame_vin} />
      <CopyableRow intlId={$tk.global.rfidTag} value={vehicle.rfid_tag} />
      <CopyableRow intlId={$tk.global.licensePlate} value={details.licence_plate} />
      <CopyableRow
        intlId={$tk.global.vehicleDetails.vehicleModel}
        value={intl.formatMessage({id: getVehicleModelTranslationKey(details.vehicle_model)})}
      />
      <DetailsRow intlIdLeft={$tk.global.vehicleDetails.lastUpdate} textRight={formatTimeAgo(lastUpdate)} />
      {!!lastScan && <DetailsRow intlIdLeft={$tk.global.vehicleDetails.lastScan} textRight={formatTimeAgo(lastScan)} />}
      {!!lastLocation && (
        <DetailsRow intlIdLeft={$tk.global.vehicleDetails.lastIoTLocation} textRight={formatTimeAgo(lastLocation)} />
      )}
    </Expandable>
  );
}
