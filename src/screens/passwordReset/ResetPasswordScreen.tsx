import type {StackScreenProps} from '@react-navigation/stack';
import {useEffect, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../components/screen/AppScreen';
import {logoutAction} from '../../rdx/auth/actions';
import {clearResetPasswordAction, resetPasswordAsyncAction} from '../../rdx/passwordReset/actions';
import {
  selectIsPasswordResetInProgress,
  selectIsPasswordResetSucceed,
  selectPasswordResetError,
} from '../../rdx/passwordReset/selectors';
import {Button, InfoBox, TextInput} from '../../uikit';

export function ResetPasswordScreen({
  navigation,
  route: {params},
}: StackScreenProps<AppParamList, 'ResetPasswordScreen'>) {
  const dispatch = useDispatch();
  const [password, setPassword] = useState('');
  const [repeatedPassword, setRepeatedPassword] = useState('');
  const isInProgress = useSelector(selectIsPasswordResetInProgress);
  const isSucceeded = useSelector(selectIsPasswordResetSucceed);
  const error = useSelector(selectPasswordResetError);

  useEffect(() => {
    dispatch(clearResetPasswordAction());
  }, [dispatch]);

  const submit = () => {
    if (isInProgress) return;
    // Send the request even if the link has no token, so that the worker sees the server's error.
    dispatch(resetPasswordAsyncAction.request({password, token: params?.token ?? ''}));
    Keyboard.dismiss();
  };

  const goToLogin = () => {
    dispatch(logoutAction());
    // Only needed if the worker wasn't logged in. Otherwise, logging out already opens the login screen.
    if (navigation.getState().routeNames.includes('LoginScreen')) navigation.popTo('LoginScreen');
  };

  // If the worker opens the link while logged in, this screen is on top of the app and needs a back button.
  const isAboveApp = navigation.getState().routes.some(({name}) => name === 'MainStack');
  const ids = $tid.screens.ResetPasswordScreen;
  const inputProps = {
    secureTextEntry: true,
    autoCapitalize: 'none',
    autoComplete: 'new-password',
    editable: !isInProgress,
  } as const;
  return (
    <AppScreen
      headingIntlId={$tk.views.ResetPasswordScreen.title}
      actionButtonIcon={isAboveApp ? 'arrow-left' : undefined}
      onActionButtonPress={navigation.goBack}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content} testID={ids.view}>
        <TextInput
          {...inputProps}
          value={password}
          onChangeText={setPassword}
          placeholderIntlId={$tk.views.ResetPasswordScreen.passwordInputPlaceholder}
          testID={ids.passwordInput}
        />
        <TextInput
          {...inputProps}
          value={repeatedPassword}
          onChangeText={setRepeatedPassword}
          placeholderIntlId={$tk.views.ResetPasswordScreen.passwordRepeatInputPlaceholder}
          testID={ids.passwordRepeatInput}
        />
        {isSucceeded ? (
          <>
            <InfoBox
              type="success"
              messageIntlId={$tk.views.ResetPasswordScreen.successMessage}
              testID={ids.successMessage}
            />
            <Button
              type="Ghost"
              intlId={$tk.views.ResetPasswordScreen.goToLoginButton}
              onPress={goToLogin}
              testID={ids.toLoginButton}
            />
          </>
        ) : (
          <>
            <InfoBox type="info" messageIntlId={$tk.views.ResetPasswordScreen.passwordRequirements} />
            <Button
              intlId={$tk.views.ResetPasswordScreen.submitButton}
              disabled={!password || password !== repeatedPassword}
              pending={isInProgress}
              onPress={submit}
              testID={ids.submitButton}
            />
          </>
        )}
      </ScrollView>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(clearResetPasswordAction())} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {padding: 24, gap: 16}});
