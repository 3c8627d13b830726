import {useIntl} from 'react-intl';

import {ButtonCounter} from '../../../components/buttons/ButtonCounter';
import {BaseRowTextComponent} from '../../../components/rows/BaseRowTextComponent';
import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import {Colors} from '../../../uikit';

const intlIds = $tk.views.BatteryMaintenanceRepairUsedSparePartsScreen;

interface BatteryRepairSparePartRowProps {
  item: SparePart;
  count: number;
  onIncrement?: (partId: string) => void;
  onDecrement?: (partId: string) => void;
  isLocked?: boolean;
  noBorder?: boolean;
}

export function BatteryRepairSparePartRow({
  item: {id, name, code, quantity = 0, max_repair_usage = Infinity},
  count,
  onIncrement,
  onDecrement,
  isLocked = false,
  noBorder,
}: BatteryRepairSparePartRowProps) {
  const {formatMessage} = useIntl();
  const max = Math.min(quantity, max_repair_usage);
  const isDisabled = max <= 0;
  return (
    <BaseRowTextComponent
      textPrimary={name}
      textPrimaryLines={2}
      textExtra={code}
      textExtraLines={2}
      textSecondary={
        quantity > 0
          ? formatMessage({id: intlIds.numberPcsAvailable}, {number: quantity})
          : formatMessage({id: intlIds.outOfStock})
      }
      textSecondaryLines={1}
      textSecondaryColor={Colors.content.secondary}
      disabled={isDisabled}
      noBorder={noBorder}
      rightPart={
        onIncrement &&
        onDecrement && (
          <ButtonCounter
            value={count}
            min={0}
            max={max}
            disabled={isDisabled || isLocked}
            onIncrement={() => onIncrement(id)}
            onDecrement={() => onDecrement(id)}
          />
        )
      }
    />
  );
}
