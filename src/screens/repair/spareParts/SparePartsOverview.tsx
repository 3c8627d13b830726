import {useSelector} from 'react-redux';

import {
  selectMissingSparePartsWithMissingCount,
  selectSparePartsWithUsage,
} from '../../../rdx/service/spareParts/selectors';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';
import {useIntlMessage} from '../../../uikit';
import {RepairOverviewItem, type RepairOverviewItemProps} from '../card/RepairOverviewItem';

interface SparePartsOverviewProps extends Omit<RepairOverviewItemProps, 'children'> {
  spareParts: readonly CountedSparePart[];
}

const intlIds = $tk.views.ReviewRepairLogScreen;

export function SparePartsOverview({spareParts, ...rowProps}: SparePartsOverviewProps) {
  const none = useIntlMessage($tk.global.none);
  const counted = spareParts.filter(({count}) => count > 0).map(({name, count}) => `${name} (${count})`);
  return <RepairOverviewItem {...rowProps}>{counted.join(',') || (rowProps.textExtra ? '' : none)}</RepairOverviewItem>;
}

export const UsedSparePartsOverview = () => (
  <SparePartsOverview
    spareParts={useSelector(selectSparePartsWithUsage)}
    titleIntlId={intlIds.usedSpareParts}
    noBorder
  />
);

export const MissingSparePartsOverview = () => (
  <SparePartsOverview
    spareParts={useSelector(selectMissingSparePartsWithMissingCount)}
    titleIntlId={intlIds.missingSpareParts}
    noBorder
    variant="missing"
  />
);
