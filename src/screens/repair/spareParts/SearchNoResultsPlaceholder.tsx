import {Image, StyleSheet, View} from 'react-native';

import nothingFound from '../../../assets/images/nothing-found.png';
import {Colors, Text} from '../../../uikit';
import {SearchQRScanButton} from './SearchQRScanButton';

const intlIds = $tk.views.SparePartsScreen;

export const SearchNoResultsPlaceholder = ({onQRScanPress}: {onQRScanPress: () => void}) => (
  <View style={styles.column}>
    <Image source={nothingFound} style={styles.picture} />
    <Text type="HeadingXS" intlId={intlIds.searchNoResultsTitle} />
    <Text type="BodyMRegular" color={Colors.content.secondary} intlId={intlIds.searchNoResultsBody} />
    <Text type="BodyMRegular" color={Colors.content.secondary} intlId={$tk.global.or} />
    <SearchQRScanButton variant="primary" label={intlIds.searchQRScanButton} onPress={onQRScanPress} />
  </View>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: 8, paddingTop: 24, paddingHorizontal: 24},
  picture: {width: 120, height: 120},
});
