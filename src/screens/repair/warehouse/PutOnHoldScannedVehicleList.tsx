import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {Fragment} from 'react';

import {Separator} from '../../../components/screen/Separator';
import type {ScannedVehicle} from '../../../rdx/service/vehicleOnHold/actions';
import {getVehicleStateIntlId} from '../../../rdx/vehicle/vehicleLabels';
import {Colors} from '../../../uikit';
import {ScannedVehicleRow} from './ScannedVehicleRow';

interface PutOnHoldScannedVehicleListProps {
  scannedVehicles: readonly ScannedVehicle[];
  /** If true, the color of each state shows whether the vehicle was moved. */
  highlightState: boolean;
  failedIds: readonly string[];
  removeEnabled: boolean;
  onRemove: (uuid: string) => void;
}

const ids = $tid.screens.OnHolQrScannerScreen;

export function PutOnHoldScannedVehicleList({
  scannedVehicles,
  highlightState,
  failedIds,
  removeEnabled,
  onRemove,
}: PutOnHoldScannedVehicleListProps) {
  const getColor = (uuid: string) => {
    if (!highlightState) return Colors.content.secondary;
    return failedIds.includes(uuid) ? Colors.bg.dangerPrimary : Colors.content.actionPrimary;
  };
  return (
    <BottomSheetScrollView>
      {scannedVehicles.map(({uuid, state}, index) => (
        <Fragment key={uuid}>
          {index > 0 && <Separator />}
          <ScannedVehicleRow
            iconName="scooter"
            uuid={uuid}
            subtitle={getVehicleStateIntlId(state)}
            subtitleColor={getColor(uuid)}
            subtitleTestID={ids.vehicleState}
            onRemove={removeEnabled ? () => onRemove(uuid) : undefined}
            removeTestID={ids.removeVehicleButton}
          />
        </Fragment>
      ))}
    </BottomSheetScrollView>
  );
}
