import {type ReactNode, useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Text, type TextProps} from '../../uikit';
import {BottomSheetWithHandle} from '../sheets/BottomSheetWithHandle';
import {CLOSED, useSheetIndex} from '../sheets/useSheetIndex';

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
  const [hadEntriesAtStart] = useState(count > 0);
  const isRaised = useRef(false);
  const {moveTo, onContentHeight, firstIndex, sheetProps} = useSheetIndex(hadEntriesAtStart ? PEEK : CLOSED, index => {
    isRaised.current = index > PEEK;
    onRaisedChange(isRaised.current);
  });
  useLayoutEffect(() => {
    if (count === 0) moveTo(CLOSED);
    else if (!staysRaised || !isRaised.current) moveTo(PEEK);
  }, [count, staysRaised, moveTo]);

  // Before the first entry there is nothing to draw.
  if (firstIndex === CLOSED) return null;
  return (
    <BottomSheetWithHandle key={firstIndex} {...sheetProps} animateOnMount={!hadEntriesAtStart} snapPoints={snapPoints}>
      <View style={styles.header}>
        <Text type="HeadingS" intlId={titleIntlId} />
        <Text type="BodyMRegular" intlId={counterIntlId} intlValues={counterIntlValues} />
      </View>
      <View style={styles.content} onLayout={({nativeEvent}) => onContentHeight(nativeEvent.layout.height)}>
        {children}
      </View>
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
