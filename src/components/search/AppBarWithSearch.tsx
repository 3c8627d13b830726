import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, FontTypes} from '../../uikit';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {useMount} from '../../utils/hooks/useMount';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {topLayerChangeCounter} from '../../utils/topLayerChangeCounter';
import {ButtonText} from '../buttons/ButtonText';
import {useDismissOnBackPress} from '../screen/useDismissOnBackPress';
import {SearchField} from './SearchField';

interface AppBarWithSearchProps {
  onCancelPress: () => void;
  /**
   * Called with the new text after each change. Called with undefined on mount, on unmount and when the clear button is
   * pressed.
   */
  onSearchInputChange: (text: string | undefined) => void;
}

/** Replaces a list's app bar while the worker searches the list. */
export function AppBarWithSearch({onCancelPress, onSearchInputChange}: AppBarWithSearchProps) {
  const [text, setText] = useState<string>();
  const report = useLatestRef(onSearchInputChange);
  // The cancel button appears in the same place as the button that opens the search, so a double tap could press both.
  // Report a layer change when this bar opens and closes, because that makes `DoubleTapGuard` block the second tap.
  useMount(() => {
    topLayerChangeCounter.add();
    return topLayerChangeCounter.add;
  });
  useDismissOnBackPress(onCancelPress);
  useEffect(() => report.current(text), [text, report]);
  useUnmount(() => report.current(undefined));
  return (
    <View style={styles.bar}>
      <SearchField
        autoFocus
        value={text}
        onChange={setText}
        onClearPress={() => setText(undefined)}
        style={styles.field}
        textInputStyle={styles.text}
      />
      <ButtonText
        intlId={$tk.actions.cancel}
        onPress={onCancelPress}
        style={styles.cancel}
        textStyle={styles.cancelText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    marginTop: 4,
    paddingLeft: 8,
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.layer.floor1,
  },
  field: {flex: 1, backgroundColor: Colors.layer.floor1},
  text: {color: Colors.content.primary},
  cancel: {marginLeft: 8},
  cancelText: FontTypes.BodyMRegular,
});
