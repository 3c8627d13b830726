import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../components/screen/AppScreen';
import {clearRequestPasswordResetAction, requestPasswordResetAsyncAction} from '../../rdx/passwordReset/actions';
import {
  selectIsPasswordResetRequestInProgress,
  selectIsPasswordResetRequestSucceed,
  selectPasswordResetRequestError,
} from '../../rdx/passwordReset/selectors';
import {Button, InfoBox, TextInput} from '../../uikit';

export function RequestPasswordResetScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const [email, setEmail] = useState('');
  const isInProgress = useSelector(selectIsPasswordResetRequestInProgress);
  const isSucceeded = useSelector(selectIsPasswordResetRequestSucceed);
  const error = useSelector(selectPasswordResetRequestError);

  useEffect(() => {
    dispatch(clearRequestPasswordResetAction());
  }, [dispatch]);

  const submit = () => {
    dispatch(requestPasswordResetAsyncAction.request({email}));
    Keyboard.dismiss();
  };

  const ids = $tid.screens.RequestPasswordResetScreen;
  return (
    <AppScreen headingIntlId={$tk.views.RequestPasswordResetScreen.title} navigation={navigation}>
      <View style={styles.content} testID={ids.view}>
        <TextInput
          value={email}
          onChangeText={setEmail}
          editable={!isInProgress}
          placeholderIntlId={$tk.views.RequestPasswordResetScreen.emailInputPlaceholder}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          testID={ids.emailInput}
        />
        {isSucceeded ? (
          <InfoBox
            type="success"
            messageIntlId={$tk.views.RequestPasswordResetScreen.successMessage}
            testID={ids.successMessage}
          />
        ) : (
          <Button
            intlId={$tk.actions.submit}
            disabled={!email}
            pending={isInProgress}
            onPress={submit}
            testID={ids.submitButton}
          />
        )}
      </View>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(clearRequestPasswordResetAction())} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {padding: 24, gap: 16}});
