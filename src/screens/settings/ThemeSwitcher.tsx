import {StyleSheet, View} from 'react-native';
import {useSelector, useStore} from 'react-redux';

import {reloadApp} from '../../app/reloadApp';
import {useDialog} from '../../components/dialogs/useDialog';
import {setUserPreferredAppearanceAction} from '../../rdx/appTheme/actions';
import type {AppearancePreference} from '../../rdx/appTheme/reducer';
import {selectAppColorTheme} from '../../rdx/appTheme/selectors';
import {waitForWrites} from '../../rdx/helpers/pendingWrites';
import {flushStore} from '../../rdx/store/flushStore';
import {ThemeSwitcherButton} from './ThemeSwitcherButton';

const appearanceModes: AppearancePreference[] = ['system', 'light', 'dark'];

/** Restarts the app after a choice, because colors can't change while it's running. */
export function ThemeSwitcher() {
  const store = useStore();
  const {show} = useDialog();
  const selectedMode = useSelector(selectAppColorTheme);

  const restartWith = (mode: AppearancePreference) => {
    store.dispatch(setUserPreferredAppearanceAction(mode));
    // Before reloading, wait until `UIKitProvider` has applied the choice and everything has been saved. Otherwise, the
    // old theme would come back.
    setTimeout(() => void flushStore(store).then(reloadApp));
  };
  const askToRestart = (mode: AppearancePreference) => {
    const intlIds = $tk.views.Profile.theme;
    show({
      titleIntlId: intlIds.androidDialogTitle,
      messageIntlId: intlIds.androidDialogMessage,
      primaryButtonIntl: intlIds.androidDialogContinue,
      onPrimaryButtonPress: () => void waitForWrites(intlIds.androidDialogTitle).subscribe(() => restartWith(mode)),
      buttonIntl: intlIds.androidDialogCancel,
    });
  };

  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {appearanceModes.map(mode => (
        <ThemeSwitcherButton
          key={mode}
          mode={mode}
          isActive={mode === selectedMode}
          onPress={askToRestart}
          labelIntlId={$tk.views.Profile.theme[mode]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'space-around', paddingVertical: 8}});
