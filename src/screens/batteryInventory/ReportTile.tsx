import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButteryCounters} from '../../components/battery/ButteryCounters';
import {TouchableArea} from '../../components/buttons/TouchableArea';
import type {ReportStatus} from '../../rdx/batteryInventory/reports/types';
import {Colors, Text} from '../../uikit';
import {formatDateTime} from '../../utils/formatDateTime';
import {ReportTileMedia} from './ReportTileMedia';
import {StatusLabel} from './StatusLabel';

interface ReportTileProps {
  title: string;
  /** Unix timestamp in seconds. */
  timestamp: number;
  status?: ReportStatus;
  photoUrls: readonly string[];
  width: number;
  /** Expected total. Shown with a strikethrough if the other counts don't add up to it. */
  overallBatteries?: number;
  fullBatteries?: number;
  emptyBatteries?: number;
  faultyBatteries?: number;
  onPress: (options: {photoIndex?: number}) => void;
}

export function ReportTile({
  title,
  timestamp,
  status,
  photoUrls,
  width,
  overallBatteries = 0,
  fullBatteries = 0,
  emptyBatteries = 0,
  faultyBatteries = 0,
  onPress,
}: ReportTileProps) {
  const [shownIndex, setShownIndex] = useState(0);
  const press = () => onPress({photoIndex: photoUrls.length > 0 ? shownIndex : undefined});
  const isDifferent = overallBatteries !== 0 && overallBatteries !== fullBatteries + emptyBatteries + faultyBatteries;
  return (
    <View style={{width}}>
      <ReportTileMedia
        photoUrls={photoUrls}
        width={width}
        onChange={setShownIndex}
        onPress={press}
        accessibilityLabel={title}
      />
      <TouchableArea onPress={press}>
        <View style={styles.counters}>
          {isDifferent && (
            <>
              <Text type="BodyMAccent" color={Colors.content.secondary} style={styles.overall}>
                {overallBatteries}
              </Text>
              <View style={styles.separator} />
            </>
          )}
          <ButteryCounters
            fullBatteries={fullBatteries}
            emptyBatteries={emptyBatteries}
            faultyBatteries={faultyBatteries}
          />
        </View>
        <Text type="BodySRegular">{title}</Text>
        <Text type="BodySRegular" color={Colors.content.secondary}>
          {formatDateTime(timestamp * 1000)}
        </Text>
        {status && <StatusLabel status={status} />}
      </TouchableArea>
    </View>
  );
}

const styles = StyleSheet.create({
  counters: {flexDirection: 'row', alignItems: 'center', marginTop: 8},
  overall: {textDecorationLine: 'line-through'},
  separator: {width: 1, height: 16, marginHorizontal: 6, backgroundColor: Colors.border.separator},
});
