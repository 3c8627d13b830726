import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {Fragment} from 'react';

import {useFormattedError} from '../../../components/dialogs/useFormattedError';
import {Separator} from '../../../components/screen/Separator';
import type {TransitResult} from '../../../gen/didodoVazaz/records/TransitVehicle';
import {instantiateErrorResponse} from '../../../rdx/api/ErrorResponse';
import type {VehicleForTransit} from '../../../rdx/service/transit/actions';
import {getVehicleIconName, getVehicleStateIntlId} from '../../../rdx/vehicle/vehicleLabels';
import {Colors} from '../../../uikit';
import {ScannedVehicleRow} from './ScannedVehicleRow';

interface TransitScannedVehicleListProps {
  scannedVehicles: readonly VehicleForTransit[];
  transitResults: Partial<Record<string, TransitResult>>;
  removeEnabled: boolean;
  onRemove: (vehicle: VehicleForTransit) => void;
}

const ids = $tid.screens.InTransitQrScannerScreen;

export function TransitScannedVehicleList({
  scannedVehicles,
  transitResults,
  removeEnabled,
  onRemove,
}: TransitScannedVehicleListProps) {
  const {formatError} = useFormattedError();
  return (
    <BottomSheetScrollView>
      {scannedVehicles.map((vehicle, index) => {
        const {uuid, model, state} = vehicle;
        const result = transitResults[uuid];
        const error = result?.error;
        const outcomeColor = error ? Colors.bg.dangerPrimary : Colors.content.positiveSecondary;
        return (
          <Fragment key={uuid}>
            {index > 0 && <Separator />}
            <ScannedVehicleRow
              iconName={getVehicleIconName(model)}
              uuid={uuid}
              subtitle={error ? formatError(instantiateErrorResponse(error)) : getVehicleStateIntlId(state)}
              subtitleColor={result ? outcomeColor : Colors.content.secondary}
              subtitleTestID={ids.vehicleState}
              onRemove={removeEnabled && (!result || error) ? () => onRemove(vehicle) : undefined}
              removeTestID={ids.removeVehicleButton}
            />
          </Fragment>
        );
      })}
    </BottomSheetScrollView>
  );
}
