import {BottomSheetFlatList} from '@gorhom/bottom-sheet';
import {useCallback, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {selectAvailablePositionData} from '../../rdx/position/selectors';
import {Text} from '../../uikit';
import {Separator} from '../screen/Separator';
import {sortByDistance} from './sortByDistance';
import {VEHICLE_ROW_HEIGHT, VehicleListRow} from './VehicleListRow';

const SEPARATOR_HEIGHT = 1;
/**
 * Kept small, because each change of the worker's position re-renders all mounted rows, including those off the screen.
 */
const LIST_WINDOW_SIZE = 5;

const getVehicleKey = ({vehicle_id: id}: CollectableVehicle) => String(id);
const getItemLayout = (_data: unknown, index: number) => ({
  length: VEHICLE_ROW_HEIGHT,
  offset: (VEHICLE_ROW_HEIGHT + SEPARATOR_HEIGHT) * index,
  index,
});

export function VehicleList({vehicles}: {vehicles: readonly CollectableVehicle[]}) {
  const position = useSelector(selectAvailablePositionData);
  const sorted = useMemo(() => (position ? sortByDistance(vehicles, position) : vehicles), [vehicles, position]);
  const renderItem = useCallback(
    ({item}: {item: CollectableVehicle}) => <VehicleListRow vehicle={item} userPosition={position} />,
    [position],
  );
  return (
    <View style={styles.panel}>
      <Text type="HeadingS" style={styles.heading} intlId={$tk.views.CollectionMapScreen.scooterList} />
      <Separator noPadding />
      <BottomSheetFlatList
        data={sorted}
        keyExtractor={getVehicleKey}
        renderItem={renderItem}
        getItemLayout={getItemLayout}
        windowSize={LIST_WINDOW_SIZE}
        ItemSeparatorComponent={Separator}
      />
    </View>
  );
}

const styles = StyleSheet.create({panel: {flex: 1}, heading: {marginBottom: 16, textAlign: 'center'}});
