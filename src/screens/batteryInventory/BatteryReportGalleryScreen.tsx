import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {ButteryCounters} from '../../components/battery/ButteryCounters';
import {MediaCarousel} from '../../components/media/MediaCarousel';
import {AppScreen} from '../../components/screen/AppScreen';
import {Colors, Text} from '../../uikit';
import {formatDateTime} from '../../utils/formatDateTime';
import {useUserFullName} from '../../utils/hooks/useUserFullName';
import {useReportDetails} from './ReportDetailsSections';

export function BatteryReportGalleryScreen() {
  const navigation = useNavigation();
  const {width} = useWindowDimensions();
  const {photoIndex, ...key} = useRoute<RouteProp<AppParamList, 'BatteryInventoryReportGalleryScreen'>>().params;
  const details = useReportDetails(key);
  const fullName = useUserFullName({...details?.initiator, id: details?.initiator_id});
  if (!details) return null;
  return (
    <AppScreen
      headingIntlId={$tk.views.BatteryInventoryReportGalleryScreen[key.reportType].screenTitle}
      headingIntlValues={{id: String(key.reportId)}}
      actionButtonIcon="close"
      onActionButtonPress={navigation.goBack}
    >
      <View style={styles.page}>
        <MediaCarousel
          media={(details.image_urls ?? []).map(mediaUri => ({mediaUri}))}
          width={width}
          initialIndex={photoIndex}
          isGesturesEnabled
        />
        <View style={styles.caption}>
          <View style={styles.row}>
            <ButteryCounters
              fullBatteries={details.charged_batteries}
              emptyBatteries={details.discharged_batteries}
              faultyBatteries={details.damaged_batteries ?? 0}
              color={Colors.white}
            />
            <Text type="BodyMRegular" color={Colors.white}>
              {formatDateTime(details.created * 1000)}
            </Text>
          </View>
          <Text type="BodyMRegular" color={Colors.white}>
            {fullName}
          </Text>
        </View>
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  // Black in both themes, like the background of the photos.
  page: {flex: 1, backgroundColor: Colors.black},
  caption: {gap: 8, paddingHorizontal: 24, paddingVertical: 16},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16},
});
