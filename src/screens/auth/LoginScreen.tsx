import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {isPreliveStage} from '../../app/config/stage';
import {useStoredErrorDialog} from '../../components/dialogs/useStoredErrorDialog';
import {AppScreen} from '../../components/screen/AppScreen';
import {selectIsPasswordResetEnabled} from '../../rdx/charger/selectors';
import {selectIsUserProfileLoading, selectUserProfileError} from '../../rdx/profile/selectors';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {CredentialsAuthSelectors} from '../../session/CredentialsAuthSelectors';
import {SessionRequestState} from '../../session/SessionRequestState';
import {SessionSelectors} from '../../session/SessionSelectors';
import {Button, TextInput, type TextInputRef} from '../../uikit';
import {usePreventReload} from '../../utils/hooks/usePreventReload';

export function LoginScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const passwordInput = useRef<TextInputRef>(null);
  const isLoggingIn = useSelector(CredentialsAuthSelectors.selectAuthRequestState) === SessionRequestState.waiting;
  const isProfileLoading = useSelector(selectIsUserProfileLoading);
  const isPasswordResetEnabled = useSelector(selectIsPasswordResetEnabled);
  const profileError = useSelector(selectUserProfileError);
  const loginError = useSelector(SessionSelectors.selectAuthError);
  useStoredErrorDialog(profileError, {buttonIntl: $tk.actions.dismiss});
  useStoredErrorDialog(loginError, {buttonIntl: $tk.actions.dismiss});
  usePreventReload(username !== '' || password !== '');

  const isPending = isLoggingIn || isProfileLoading;
  const isIncomplete = !username.trim() || !password;
  const signIn = () => {
    // Trim the username, because phone keyboards add a space after a suggested word.
    dispatch(CredentialsAuthActions.authenticateAsync.request({username: username.trim(), password}));
    Keyboard.dismiss();
  };

  const {LoginScreen: ids} = $tid.screens;
  return (
    <AppScreen headingIntlId={isPreliveStage() ? $tk.appNamePrelive : $tk.appName}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content} testID={ids.view}>
        <TextInput
          value={username}
          onChangeText={setUsername}
          placeholderIntlId={$tk.views.Login.username}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordInput.current?.focus()}
          testID={ids.usernameInput}
        />
        <TextInput
          ref={passwordInput}
          value={password}
          onChangeText={setPassword}
          placeholderIntlId={$tk.views.Login.password}
          secureTextEntry
          autoCapitalize="none"
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={signIn}
          testID={ids.passwordInput}
        />
        <Button
          intlId={$tk.views.Login.buttonText}
          disabled={isIncomplete}
          pending={isPending}
          onPress={signIn}
          testID={isIncomplete ? ids.loginButton.disabled : ids.loginButton.enabled}
        />
        {isPasswordResetEnabled && !isPending && (
          <Button
            type="GhostSmall"
            intlId={$tk.views.Login.resetPassword}
            onPress={() => navigation.navigate('RequestPasswordResetScreen')}
            testID={ids.resetPasswordButton}
          />
        )}
      </ScrollView>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {padding: 24, gap: 16}});
