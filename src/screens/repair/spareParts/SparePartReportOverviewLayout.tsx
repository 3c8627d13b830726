import {StyleSheet, View} from 'react-native';

import {appConfig} from '../../../app/config/appConfig';
import {ButtonRoundIconCompact} from '../../../components/buttons/ButtonRoundIconCompact';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import type {SparePartsLoadState} from '../../../rdx/service/spareParts/selectors';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';
import {Colors, Icon, Spinner, Text, useIntlMessage} from '../../../uikit';
import {NoSparePartsIllustration} from './NoSparePartsIllustration';
import type {SparePartCountHandlers} from './SparePartItem';
import {SparePartList} from './SparePartList';
import {TextInputTouchable} from './TextInputTouchable';

interface SparePartReportOverviewLayoutProps extends SparePartCountHandlers {
  intlIds: {title: string; hint: string; noResults: string};
  /**
   * Accessibility label of the scan button. The screen has one scan button for used parts and one for missing parts, so
   * their labels must differ.
   */
  scanLabelIntlId: string;
  isMissing?: boolean;
  spareParts: readonly CountedSparePart[];
  isLogging: boolean;
  load: SparePartsLoadState;
  onSearchPress: () => void;
  onScanPress: () => void;
}

/**
 * Layout shared by the used and missing parts sections: the parts counted so far, and buttons to search or scan for
 * more.
 */
export function SparePartReportOverviewLayout({
  intlIds,
  scanLabelIntlId,
  isMissing = false,
  spareParts,
  isLogging,
  load: {isLoaded, isLoading},
  onSearchPress,
  onScanPress,
  ...handlers
}: SparePartReportOverviewLayoutProps) {
  const scanLabel = useIntlMessage(scanLabelIntlId);
  const counted = spareParts.filter(({count}) => count > 0);
  return (
    <View>
      <Text type="HeadingS" intlId={intlIds.title} intlValues={{count: counted.length}} />
      <View style={styles.entry}>
        <TextInputTouchable
          icon={<Icon name="search" size={24} color={Colors.content.secondary} />}
          hintIntl={intlIds.hint}
          onPress={onSearchPress}
        />
        <ButtonRoundIconCompact
          iconName="qr-code"
          accessibilityLabel={scanLabel}
          onPress={onScanPress}
          {...(isMissing && {iconTint: Colors.white, iconBackgroundColor: Colors.bg.dangerPrimary})}
        />
      </View>
      {counted.length > 0 ? (
        <SparePartList
          {...handlers}
          spareParts={counted}
          ignoreAvailableQuantity={isMissing}
          defaultMaxCount={appConfig.defaultSparePartsMaxCount}
        />
      ) : (
        <View style={styles.empty}>
          {isLoading ? <Spinner size={64} /> : <NoSparePartsIllustration />}
          {isLoaded && (
            <Text
              type="BodyMRegular"
              color={Colors.content.secondary}
              intlId={intlIds.noResults}
              style={styles.centred}
            />
          )}
        </View>
      )}
      {isLogging && <LoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: {flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16},
  empty: {alignItems: 'center', gap: 12, paddingVertical: 8},
  centred: {textAlign: 'center'},
});
