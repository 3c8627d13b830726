import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {CopyToClipboard} from '../../../components/notices/CopyToClipboard';
import {CopyWithLongPress} from '../../../components/notices/CopyWithLongPress';
import {ErrorTopOverlay} from '../../../components/notices/ErrorTopOverlay';
import {MultiScanNotificationConsumer} from '../../../components/notices/MultiScanNotificationConsumer';
import {TopOverlayNotification} from '../../../components/notices/TopOverlayNotification';
import {useSnackBarContext} from '../../../components/notices/useSnackBarContext';
import {useToast} from '../../../components/notices/useToast';
import {withSnackBarProvider} from '../../../components/notices/withSnackBarProvider';
import {Button, Colors, Text} from '../../../uikit';
import {GallerySample} from '../GallerySample';

type BannerName = 'success' | 'countdown' | 'action' | 'pending';

export const NoticesSection = withSnackBarProvider(function NoticesSection() {
  const [banner, setBanner] = useState<BannerName>();
  const [endTime, setEndTime] = useState(0);
  const [expiries, setExpiries] = useState(0);
  const [error, setError] = useState<Error>();
  const [scanned, setScanned] = useState<string>();
  const {showSnackBar} = useSnackBarContext();
  const {showToast} = useToast();
  const showBanner = (name: BannerName) => () => {
    setEndTime(Math.round(Date.now() / 1000) + 120);
    setBanner(name);
  };
  const onExpired = () => {
    setExpiries(count => count + 1);
    setBanner(undefined);
  };
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.page}>
        {(['success', 'countdown', 'action', 'pending'] as const).map(name => (
          <Button key={name} testID={`gallery.notices.${name}`} onPress={showBanner(name)}>
            {`banner: ${name}`}
          </Button>
        ))}
        <Button testID="gallery.notices.error" onPress={() => setError(new Error('The vehicle did not answer'))}>
          banner: error
        </Button>
        <Text testID="gallery.notices.expiries">{`Slid out ${expiries} times`}</Text>
        <Button testID="gallery.notices.snackBar" onPress={() => showSnackBar({message: 'Saved for later'})}>
          snack bar
        </Button>
        <Button testID="gallery.notices.toast" onPress={() => showToast({message: 'Vehicle locked'})}>
          toast
        </Button>
        <Button testID="gallery.notices.scan" onPress={() => setScanned('ABC-123')}>
          second scan
        </Button>
        <GallerySample title="CopyToClipboard, and CopyWithLongPress">
          <CopyToClipboard value={42}>
            <Text testID="gallery.notices.copy">42</Text>
          </CopyToClipboard>
          <CopyWithLongPress value="LM-0042" snackBarMessage="Copied">
            <Text testID="gallery.notices.copyLongPress">LM-0042</Text>
          </CopyWithLongPress>
        </GallerySample>
      </ScrollView>
      <MultiScanNotificationConsumer alreadyScannedIdentifier={scanned} onClose={() => setScanned(undefined)} />
      <ErrorTopOverlay error={error} dismiss={() => setError(undefined)} />
      <TopOverlayNotification
        isVisible={!!banner}
        variant={banner === 'action' || banner === 'pending' ? 'action' : 'success'}
        titleText="The vehicle is unlocked for a test"
        openTillTimestamp={banner === 'countdown' ? endTime : undefined}
        buttonTextIntlId={$tk.global.cancel}
        onButtonPress={banner === 'action' || banner === 'pending' ? () => setBanner(undefined) : undefined}
        buttonPending={banner === 'pending'}
        onTimerExpired={onExpired}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  page: {gap: 12, padding: 16, paddingTop: 80},
});
