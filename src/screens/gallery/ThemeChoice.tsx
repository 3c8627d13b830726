import {Pressable, StyleSheet, View} from 'react-native';
import {useSelector, useStore} from 'react-redux';

import {reloadApp} from '../../app/reloadApp';
import {setUserPreferredAppearanceAction} from '../../rdx/appTheme/actions';
import {selectAppColorTheme} from '../../rdx/appTheme/selectors';
import {flushStore} from '../../rdx/store/flushStore';
import {Colors, Text} from '../../uikit';

/** Colours are fixed for a run, so that a choice starts the app again. */
export function ThemeChoice() {
  const chosen = useSelector(selectAppColorTheme);
  const store = useStore();
  const choose = async (appearance: 'light' | 'dark') => {
    store.dispatch(setUserPreferredAppearanceAction(appearance));
    await flushStore(store);
    await reloadApp();
  };
  return (
    <View style={styles.row}>
      {(['light', 'dark'] as const).map(appearance => (
        <Pressable
          key={appearance}
          testID={`gallery.theme.${appearance}`}
          role="radio"
          aria-checked={chosen === appearance}
          onPress={() => choose(appearance)}
          style={[styles.choice, chosen === appearance && styles.chosen]}>
          <Text type="BodySAccent">{appearance}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8},
  choice: {borderRadius: 12, paddingHorizontal: 16, paddingVertical: 10, backgroundColor: Colors.bg.neutralSecondary},
  chosen: {backgroundColor: Colors.bgActive.actionSecondary},
});
