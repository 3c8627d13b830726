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
  const counted = spareParts.filter(({count}) => count > 0).map(({name, count}) => `${name} (${count})`);
  return (
    <RepairOverviewItem {...rowProps}>
      {counted.join(',') || (rowProps.textExtra ? '' : isLoaded ? none : '–')}
    </RepairOverviewItem>
  );
}

export const UsedSparePartsOverview = () => (
  <SparePartsOverview
    spareParts={useSelector(selectSparePartsWithUsage)}
    isLoaded={useSelector(selectUsedSparePartsLoadState).isLoaded}
    titleIntlId={intlIds.usedSpareParts}
    noBorder
  />
);

export const MissingSparePartsOverview = () => (
  <SparePartsOverview
    spareParts={useSelector(selectMissingSparePartsWithMissingCount)}
    isLoaded={useSelector(selectMissingSparePartsLoadState).isLoaded}
    titleIntlId={intlIds.missingSpareParts}
    noBorder
    variant="missing"
  />
);
