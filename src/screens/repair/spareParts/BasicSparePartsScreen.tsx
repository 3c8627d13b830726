import {useNavigation} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {appConfig} from '../../../app/config/appConfig';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import {Footer} from '../../../components/screen/Footer';
import {Button, type ButtonProps, Spinner} from '../../../uikit';
import {SearchableSparePartList} from './SearchableSparePartList';
import type {SparePartGroupedListProps} from './SparePartGroupedList';
import {useQRScannerOverlay} from './useQRScannerOverlay';

interface BasicSparePartsScreenProps extends Pick<
  SparePartGroupedListProps,
  'spareParts' | 'onIncrement' | 'onDecrement' | 'variant' | 'ignoreAvailableQuantity'
> {
  titleIntlId: string;
  isLoading: boolean;
  /** True while a request is in flight. A loading overlay then covers the list. */
  isBusy: boolean;
  submitButtonProps: Pick<ButtonProps, 'intlId' | 'intlValues' | 'onPress' | 'disabled'>;
  /** Dialogs of the screen that uses this layout. */
  children?: ReactNode;
}

/** Lets the worker count several spare parts and submit all counts together. */
export function BasicSparePartsScreen({
  titleIntlId,
  isLoading,
  isBusy,
  submitButtonProps,
  children,
  ...listProps
}: BasicSparePartsScreenProps) {
  const navigation = useNavigation();
  const {scanQRCode, QRScannerOverlay} = useQRScannerOverlay();
  return (
    <AppScreen navigation={navigation} headingIntlId={titleIntlId} overlay={QRScannerOverlay}>
      {isLoading ? (
        <View style={styles.loading}>
          <Spinner size={36} />
        </View>
      ) : (
        <>
          <View style={styles.list}>
            {listProps.spareParts.length > 0 && (
              <SearchableSparePartList
                {...listProps}
                scanQRCode={scanQRCode}
                defaultMaxCount={appConfig.defaultSparePartsMaxCount}
              />
            )}
          </View>
          <Footer>
            <Button {...submitButtonProps} />
          </Footer>
        </>
      )}
      {isBusy && <LoadingOverlay />}
      {children}
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  list: {flex: 1},
});
