import {BottomSheetFlatList} from '@gorhom/bottom-sheet';

import {Separator} from '../../components/screen/Separator';
import type {ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {AreaSchedules, type ScheduleHandlers} from './AreaSchedules';

export interface AreasSchedulesListProps extends ScheduleHandlers {
  data: readonly ResponsibilityArea[];
  /** ID of the area selected on the map, which always stays expanded. Null if none is selected. */
  selectedAreaId: number | null;
  /** Called when the worker expands an area. */
  onAreaSelect: (areaId: number) => void;
}

const FullWidthSeparator = () => <Separator noPadding />;

export const AreasSchedulesList = ({data, selectedAreaId, onAreaSelect, ...handlers}: AreasSchedulesListProps) => (
  <BottomSheetFlatList
    data={data}
    keyExtractor={({id}: ResponsibilityArea) => String(id)}
    renderItem={({item}: {item: ResponsibilityArea}) => (
      <AreaSchedules item={item} isExpandedAlways={item.id === selectedAreaId} onSelect={onAreaSelect} {...handlers} />
    )}
    ItemSeparatorComponent={FullWidthSeparator}
  />
);
