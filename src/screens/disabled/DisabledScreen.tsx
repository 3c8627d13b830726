import {StyleSheet, View} from 'react-native';

import {appConfig} from '../../app/config/appConfig';
import {ErrorDialog} from '../../components/dialogs/ErrorDialog';
import {Colors} from '../../uikit';
import {openInStore} from './openInStore';

/** All that a refused version of the app shows: the way to a new one. */
export const DisabledScreen = () => (
  <View style={styles.root} testID={$tid.screens.DisabledScreen.root}>
    <ErrorDialog
      isVisible
      errorTitleIntl={$tk.views.Disabled.title}
      errorMessageIntl={$tk.views.Disabled.message}
      primaryButtonIntl={$tk.views.Disabled.downloadNewVersion}
      onPrimaryButtonPress={() => openInStore({...appConfig, ...appConfig.appDetails})}
    />
  </View>
);

const styles = StyleSheet.create({root: {flex: 1, backgroundColor: Colors.white}});
