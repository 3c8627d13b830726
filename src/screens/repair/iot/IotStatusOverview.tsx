import {useSelector} from 'react-redux';

import {Expandable} from '../../../components/rows/Expandable';
import type {IotStatus} from '../../../gen/didodoVazaz/records/IotStatus';
import {selectIsFreshUpdate} from '../../../rdx/service/iotLogs/selectors';
import {Colors, Text} from '../../../uikit';

interface IotStatusOverviewProps {
  iotId: string | null;
  status: IotStatus;
}

const intlIds = $tk.views.IotLogs;
/** Values that aren't listed. The IMEI is confidential, and the header already shows the others. */
const hiddenStatusKeys = ['imei', 'iotFw', 'ts', 'scooterError'];

export function IotStatusOverview({iotId, status}: IotStatusOverviewProps) {
  const isFresh = useSelector(selectIsFreshUpdate);
  const {iotFw, ts, scooterError} = status;
  return (
    <Expandable
      titleComponent={
        <>
          {iotId && <Text type="BodySRegular" intlId={intlIds.iot} intlValues={{value: iotId}} />}
          {iotFw && <Text type="BodySRegular" intlId={intlIds.iotFirmware} intlValues={{value: iotFw}} />}
          {ts && (
            <Text
              type="BodySRegular"
              color={isFresh ? Colors.content.actionSecondary : Colors.content.warningPrimary}
              intlId={intlIds.lastUpdate}
              intlValues={{value: ts}}
            />
          )}
          {scooterError ? (
            <Text
              type="BodySRegular"
              color={Colors.content.dangerPrimary}
              intlId={intlIds.activeError}
              intlValues={{value: scooterError}}
            />
          ) : (
            <Text type="BodySRegular" color={Colors.content.actionSecondary} intlId={intlIds.noActiveError} />
          )}
        </>
      }
    >
      {Object.entries(status)
        .filter(([key]) => !hiddenStatusKeys.includes(key))
        .map(([key, value]) => (
          <Text key={key} type="BodySRegular">
            {`${key}: ${value ?? null}`}
          </Text>
        ))}
    </Expandable>
  );
}
