import {useSelector} from 'react-redux';

import {
  selectMissingSparePartsLoadState,
  selectMissingSparePartsWithMissingCount,
  selectSparePartsWithUsage,
  selectUsedSparePartsLoadState,
} from '../../../rdx/service/spareParts/selectors';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';
import {useIntlMessage} from '../../../uikit';
import {RepairOverviewItem, type RepairOverviewItemProps} from '../card/RepairOverviewItem';

interface SparePartsOverviewProps extends Omit<RepairOverviewItemProps, 'children'> {
  spareParts: readonly CountedSparePart[];
  isLoaded: boolean;
}

const intlIds = $tk.views.ReviewRepairLogScreen;

export function SparePartsOverview({spareParts, isLoaded, ...rowProps}: SparePartsOverviewProps) {
  const none = useIntlMessage($tk.global.none);
  const countedParts = spareParts.filter(({count}) => count > 0).map(({name, count}) => `${name} (${count})`);
  const placeholder = isLoaded ? none : '–';
  return (
    <RepairOverviewItem {...rowProps}>
      {countedParts.join(',') || (rowProps.textExtra ? undefined : placeholder)}
    </RepairOverviewItem>
  );
}

export function UsedSparePartsOverview() {
  const spareParts = useSelector(selectSparePartsWithUsage);
  const {isLoaded} = useSelector(selectUsedSparePartsLoadState);
  return (
    <SparePartsOverview spareParts={spareParts} isLoaded={isLoaded} titleIntlId={intlIds.usedSpareParts} noBorder />
  );
}

export function MissingSparePartsOverview() {
  const spareParts = useSelector(selectMissingSparePartsWithMissingCount);
  const {isLoaded} = useSelector(selectMissingSparePartsLoadState);
  return (
    <SparePartsOverview
      spareParts={spareParts}
      isLoaded={isLoaded}
      titleIntlId={intlIds.missingSpareParts}
      noBorder
      variant="missing"
    />
  );
}
