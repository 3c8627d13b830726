import {ButtonCounter} from '../../../components/buttons/ButtonCounter';
import {BaseRowComponent} from '../../../components/rows/BaseRowComponent';
import {HighlightedText} from '../../../components/search/HighlightedText';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';
import {Colors, Text} from '../../../uikit';
import {getSparePartLimit, type SparePartLimitOptions} from './getSparePartLimit';

export interface SparePartCountHandlers {
  onIncrement: (id: string) => void;
  onDecrement: (id: string) => void;
}

interface SparePartItemProps extends SparePartLimitOptions, SparePartCountHandlers {
  item: CountedSparePart;
  textToHighlight?: string;
  noBorder?: boolean;
  marginHorizontal?: number;
  textPrimaryColor?: string;
}

const intlIds = $tk.views.SparePartsScreen;

export function SparePartItem({
  item,
  textToHighlight,
  noBorder,
  marginHorizontal,
  textPrimaryColor = Colors.content.primary,
  onIncrement,
  onDecrement,
  ...limitOptions
}: SparePartItemProps) {
  const {id, name, count, quantity = 0} = item;
  const limit = getSparePartLimit(item, limitOptions);
  const isDisabled = limit === 0 && count === 0;
  return (
    <BaseRowComponent
      noBorder={noBorder}
      marginHorizontal={marginHorizontal}
      disabled={isDisabled}
      rightPart={
        <ButtonCounter
          value={count}
          max={limit}
          disabled={isDisabled}
          onIncrement={() => onIncrement(id)}
          onDecrement={() => onDecrement(id)}
        />
      }
    >
      <HighlightedText type="BodyMAccent" color={textPrimaryColor} numberOfLines={2} highlight={textToHighlight}>
        {name}
      </HighlightedText>
      <HighlightedText type="BodySRegular" numberOfLines={2} highlight={textToHighlight}>
        {id}
      </HighlightedText>
      {!limitOptions.ignoreAvailableQuantity && (
        <Text
          type="BodySRegular"
          color={Colors.content.primary}
          intlId={quantity > 0 ? intlIds.sparePartsLeft : intlIds.noSparePartsLeft}
          intlValues={{number: quantity}}
        />
      )}
    </BaseRowComponent>
  );
}
