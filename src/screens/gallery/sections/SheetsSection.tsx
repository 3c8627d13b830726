import type BottomSheet from '@gorhom/bottom-sheet';
import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {BottomModal} from '../../../components/modals/BottomModal';
import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';
import {ErrorCard} from '../../../components/modals/ErrorCard';
import {HintModal} from '../../../components/modals/HintModal';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {SuccessCard} from '../../../components/modals/SuccessCard';
import {BottomSheetWithHandle} from '../../../components/sheets/BottomSheetWithHandle';
import {MapBottomSheet, type MapBottomSheetControls} from '../../../components/sheets/MapBottomSheet';
import {Button, Colors, Text} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const sampleLines = Array.from({length: 40}, (_, index) => `Line ${index + 1}`);

interface SheetContentProps extends MapBottomSheetControls {
  isOpen: boolean;
}

function SheetContent({isOpen, isBottomSheetScrollable, ...controls}: SheetContentProps) {
  const {showBottomSheet, hideBottomSheet, minimizeBottomSheet} = controls;
  const [minimized, setMinimized] = useState(0);
  useEffect(() => (isOpen ? showBottomSheet() : hideBottomSheet()), [isOpen, showBottomSheet, hideBottomSheet]);
  return (
    <BottomSheetScrollView testID="gallery.sheet.scroll" scrollEnabled={isBottomSheetScrollable}>
      <View style={styles.sheetContent}>
        <Text type="HeadingS" testID="gallery.sheet.state">
          {isBottomSheetScrollable ? 'Expanded' : 'Collapsed'}, minimised {minimized} times
        </Text>
        <Button
          type="Secondary"
          testID="gallery.sheet.minimize"
          onPress={() => minimizeBottomSheet().then(() => setMinimized(count => count + 1))}
        >
          Minimise
        </Button>
        {sampleLines.map(line => (
          <Text key={line}>{line}</Text>
        ))}
      </View>
    </BottomSheetScrollView>
  );
}

type SheetName = 'map' | 'expanded' | 'banner' | 'modal' | 'confirmation' | 'loading';

export function SheetsSection() {
  const [shown, setShown] = useState<SheetName>();
  const [presses, setPresses] = useState(0);
  const sheet = useRef<BottomSheet>(null);
  const close = () => setShown(undefined);
  const isMapSheet = shown === 'map' || shown === 'expanded' || shown === 'banner';
  return (
    <View style={styles.screen}>
      <ScrollView testID="gallery.sheets.page" contentContainerStyle={styles.page}>
        {(['map', 'expanded', 'banner', 'modal', 'confirmation', 'loading'] as const).map(name => (
          <Button key={name} testID={`gallery.sheets.${name}`} onPress={() => setShown(name)}>
            {name}
          </Button>
        ))}
        <Button testID="gallery.sheets.plain" onPress={() => sheet.current?.snapToIndex(0)}>
          plain sheet
        </Button>
        <Button type="Secondary" testID="gallery.sheets.behind" onPress={() => setPresses(presses + 1)}>
          {`pressed ${presses} times`}
        </Button>
        <GallerySample title="HintModal: on its glyph, and on all of it">
          <HintModal title="Hours worked" text="The time between the first and the last task of each day.">
            <Text>Hours</Text>
          </HintModal>
          <HintModal isWholeClickable text="Park upright, on hard ground, and leave the pavement free.">
            <Text testID="gallery.sheets.hint">How to park</Text>
          </HintModal>
        </GallerySample>
        <GallerySample title="ErrorCard and SuccessCard">
          <View style={styles.cards}>
            <ErrorCard cardTitle="Not skipped" cardMessage="The vehicle is still reserved." />
            <SuccessCard titleIntl={$tk.global.confirm} messageIntl={$tk.views.SpotDetails.markSpotAsFull} />
          </View>
        </GallerySample>
      </ScrollView>
      <MapBottomSheet
        isExpanded={shown === 'expanded'}
        enableStickyStatusBar={shown === 'banner'}
        onClosePress={close}
        renderContent={controls => <SheetContent {...controls} isOpen={isMapSheet} />}
      />
      <BottomSheetWithHandle
        ref={sheet}
        index={-1}
        snapPoints={[95, '93.5%']}
        onClosePress={() => sheet.current?.close()}
      >
        <View style={styles.sheetContent}>
          <Text type="HeadingS">Scanned vehicles</Text>
        </View>
      </BottomSheetWithHandle>
      <BottomModal isVisible={shown === 'modal'} titleText="Choose a reason" onClosePress={close}>
        <Text>Pressing next to the panel does not close it.</Text>
      </BottomModal>
      <BottomModalWithButton
        isVisible={shown === 'confirmation'}
        title="Battery swapped"
        description="The vehicle is ready to ride again."
        iconName="check"
        buttonPrimaryTitleIntl={$tk.global.confirm}
        onButtonPrimaryPress={close}
        buttonSecondaryTitleIntl={$tk.global.hide}
        onButtonSecondaryPress={close}
      />
      {shown === 'loading' && <LoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  page: {gap: 12, padding: 16, paddingBottom: 400},
  sheetContent: {gap: 12, padding: 24},
  cards: {gap: 12, padding: 12, backgroundColor: Colors.bg.neutralSecondaryHard},
});
