import {BottomSheetFlatList} from '@gorhom/bottom-sheet';
import {memo, useCallback} from 'react';
import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Separator} from '../../components/screen/Separator';
import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';
import {Colors, Text} from '../../uikit';

const intlIds = $tk.views.SpotSearch;

interface SpotRowProps {
  spot: DeploymentSpot;
  onSelect: (spot: DeploymentSpot) => void;
}

const SpotRow = memo(function SpotRow({spot, onSelect}: SpotRowProps) {
  const {id, name, description, vehicles_to_deploy: wanted = 0} = spot;
  return (
    <TouchableArea style={styles.row} onPress={() => onSelect(spot)}>
      <View style={styles.heading}>
        <Text
          type="BodyLAccent"
          numberOfLines={1}
          style={styles.name}
          {...(name ? {children: name} : {intlId: intlIds.unnamedSpot, intlValues: {id: String(id)}})}
        />
        {wanted > 0 && (
          <View style={styles.badge}>
            <Text type="BodySAccent" color={Colors.white} intlId={intlIds.toDeploy} intlValues={{count: wanted}} />
          </View>
        )}
      </View>
      {description && (
        <Text type="BodyMRegular" color={Colors.content.secondary} numberOfLines={2}>
          {description}
        </Text>
      )}
      <Text type="BodySRegular" color={Colors.content.secondary}>{`#${id}`}</Text>
    </TouchableArea>
  );
});

const getSpotKey = ({id}: DeploymentSpot) => String(id);

interface SpotSearchListProps {
  spots: readonly DeploymentSpot[];
  onSpotSelect: (spot: DeploymentSpot) => void;
}

export const SpotSearchList = memo(function SpotSearchList({spots, onSpotSelect}: SpotSearchListProps) {
  const renderItem = useCallback(
    ({item}: {item: DeploymentSpot}) => <SpotRow spot={item} onSelect={onSpotSelect} />,
    [onSpotSelect],
  );
  return (
    <BottomSheetFlatList
      data={spots}
      keyExtractor={getSpotKey}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <Text type="BodyMRegular" color={Colors.content.secondary} style={styles.empty} intlId={intlIds.noSpotsFound} />
      }
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
});

const styles = StyleSheet.create({
  // Makes room for the scan button that covers the end of the sheet.
  list: {paddingBottom: 96},
  row: {paddingVertical: 12, paddingHorizontal: 24, gap: 2},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1},
  badge: {borderRadius: 12, paddingVertical: 2, paddingHorizontal: 8, backgroundColor: Colors.bg.promoPrimary},
  empty: {textAlign: 'center', padding: 24},
});
