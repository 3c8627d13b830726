import {useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {appConfig} from '../../app/config/appConfig';
import {Section} from '../../components/screen/Section';
import {getBuildNumber} from '../../platform/appInfo';
import {logoutAction} from '../../rdx/auth/actions';
import {selectIsPasswordResetEnabled} from '../../rdx/charger/selectors';
import {Button, Colors, Text} from '../../uikit';
import {getCurrentUpdateVersionForDisplay} from '../../utils/updateVersion';

export function AboutAndAccountSection() {
  const {navigate} = useNavigation();
  const dispatch = useDispatch();
  const isPasswordResetEnabled = useSelector(selectIsPasswordResetEnabled);
  const intlIds = $tk.views.Profile;
  const ids = $tid.screens.SettingsScreen;
  return (
    <Section isLast style={styles.card}>
      <Text
        type="BodyMRegular"
        intlId={intlIds.versionMessage}
        intlValues={{version: appConfig.version}}
        testID={ids.versionName}
      />
      <Text
        type="BodySRegular"
        color={Colors.content.secondary}
        intlId={intlIds.buildNumber}
        intlValues={{buildNumber: getBuildNumber()}}
        testID={ids.buildName}
      />
      <Text type="BodySRegular" color={Colors.content.secondary}>
        {getCurrentUpdateVersionForDisplay()}
      </Text>
      <Text
        type="BodyMAccent"
        color={Colors.content.positivePrimary}
        accessibilityRole="link"
        intlId={intlIds.licenses}
        onPress={() => navigate('OpenSourceLicensesScreen')}
        style={styles.link}
      />
      {isPasswordResetEnabled && (
        <Button
          type="Secondary"
          intlId={intlIds.resetPassword}
          onPress={() => navigate('RequestPasswordResetScreen')}
          testID={ids.resetPasswordButton}
        />
      )}
      <Button
        type="Danger"
        intlId={intlIds.signOut}
        onPress={() => dispatch(logoutAction())}
        testID={ids.logoutButton}
      />
    </Section>
  );
}

const styles = StyleSheet.create({card: {gap: 8}, link: {paddingVertical: 12}});
