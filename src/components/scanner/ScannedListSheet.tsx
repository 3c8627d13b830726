import type BottomSheet from '@gorhom/bottom-sheet';
import {type ReactNode, useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text, type TextProps} from '../../uikit';
import {useLatest} from '../../utils/hooks/useLatest';
import {BottomSheetWithHandle} from '../sheets/BottomSheetWithHandle';

interface ScannedListSheetProps {
  count: number;
  titleIntlId: string;
  counterIntlId: string;
  counterIntlValues: TextProps['intlValues'];
  onRaisedChange: (isRaised: boolean) => void;
  /** A change of the count does not lower the raised sheet. */
  staysRaised?: boolean;
  children?: ReactNode;
}

const PEEK_HEIGHT = 95;
const CLOSED = -1;
const PEEK = 0;
const snapPoints = [PEEK_HEIGHT, '93.5%'];

/** Holds what a scanner has gathered. It looks out below from the first entry on and is gone without any. */
export function ScannedListSheet({
  count,
  titleIntlId,
  counterIntlId,
  counterIntlValues,
  onRaisedChange,
  staysRaised = false,
  children,
}: ScannedListSheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const index = useRef(CLOSED);
  const hasEntries = count > 0;
  const latestHasEntries = useLatest(hasEntries);
  const [hadEntriesAtStart] = useState(hasEntries);
  // The sheet ignores requests until it is laid out, but never its first position.
  const [isSheetNeeded, setIsSheetNeeded] = useState(hasEntries);
  if (hasEntries && !isSheetNeeded) setIsSheetNeeded(true);
  useLayoutEffect(() => {
    if (count === 0) sheet.current?.close();
    else if (!staysRaised || index.current <= PEEK) sheet.current?.snapToIndex(PEEK);
  }, [count, staysRaised]);

  if (!isSheetNeeded) return null;
  return (
    <BottomSheetWithHandle
      ref={sheet}
      index={hasEntries ? PEEK : CLOSED}
      animateOnMount={!hadEntriesAtStart}
      snapPoints={snapPoints}
      onChange={newIndex => {
        index.current = newIndex;
        onRaisedChange(newIndex > PEEK);
        // A change of its content while it closes makes the library settle it at the next stop instead.
        if (newIndex !== CLOSED && !latestHasEntries.current) sheet.current?.close();
      }}
    >
      <View style={styles.header}>
        <Text type="HeadingS" intlId={titleIntlId} />
        <Text type="BodyMRegular" intlId={counterIntlId} intlValues={counterIntlValues} />
      </View>
      <View style={styles.content}>{children}</View>
    </BottomSheetWithHandle>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 24,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.border.separator,
    backgroundColor: Colors.layer.floor1,
  },
  content: {flex: 1},
});
