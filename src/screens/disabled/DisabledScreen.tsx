import {StyleSheet, View} from 'react-native';

import {appConfig} from '../../app/config/appConfig';
import {ErrorDialog} from '../../components/dialogs/ErrorDialog';
import {Colors} from '../../uikit';
import {openInStore} from './openInStore';

/** Shown if the server no longer supports this version of the app. Links to the store. */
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
