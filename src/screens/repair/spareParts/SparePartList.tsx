import {View, type ViewProps} from 'react-native';

import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';
import type {SparePartLimitOptions} from './getSparePartLimit';
import {type SparePartCountHandlers, SparePartItem} from './SparePartItem';

interface SparePartListProps extends SparePartLimitOptions, SparePartCountHandlers, ViewProps {
  spareParts: readonly CountedSparePart[];
  textToHighlight?: string;
}

/** Short list of spare parts for use inside a scroll view. */
export const SparePartList = ({
  spareParts,
  onIncrement,
  onDecrement,
  ignoreAvailableQuantity,
  defaultMaxCount,
  textToHighlight,
  ...viewProps
}: SparePartListProps) => (
  <View {...viewProps}>
    {spareParts.map((item, index) => (
      <SparePartItem
        key={item.id}
        item={item}
        noBorder={index === spareParts.length - 1}
        onIncrement={onIncrement}
        onDecrement={onDecrement}
        ignoreAvailableQuantity={ignoreAvailableQuantity}
        defaultMaxCount={defaultMaxCount}
        textToHighlight={textToHighlight}
      />
    ))}
  </View>
);
