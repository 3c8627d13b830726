import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {AppScreen} from '../../components/screen/AppScreen';
import {logoutAction} from '../../rdx/auth/actions';
import {getProfileFullName} from '../../rdx/profile/selectors';
import {Button, Text} from '../../uikit';

export function SettingsScreen() {
  const dispatch = useDispatch();
  const ids = $tid.screens.SettingsScreen;
  return (
    <AppScreen navigation={useNavigation()} headingIntlId={$tk.views.Profile.title}>
      <View style={styles.content} testID={ids.view}>
        <Text type="BodyMRegular" testID={ids.name}>
          {useSelector(getProfileFullName)}
        </Text>
        <Button
          type="Danger"
          intlId={$tk.views.Profile.signOut}
          onPress={() => dispatch(logoutAction())}
          testID={ids.logoutButton}
        />
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {padding: 24, gap: 24}});
