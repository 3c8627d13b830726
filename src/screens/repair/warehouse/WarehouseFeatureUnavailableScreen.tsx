import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {useFormattedError} from '../../../components/dialogs/useFormattedError';
import {AppScreen} from '../../../components/screen/AppScreen';
import {Button, Text} from '../../../uikit';

interface WarehouseFeatureUnavailableScreenProps {
  headingIntlId: string;
  messageIntlId: string;
  /** Shown instead of the message if the app couldn't check where the worker is. */
  error?: Error;
  isChecking: boolean;
  onTryAgainPress: () => void;
  testID: string;
}

/** Shown instead of a warehouse feature if the worker is outside the warehouse area, or if the check has failed. */
export function WarehouseFeatureUnavailableScreen({
  headingIntlId,
  messageIntlId,
  error,
  isChecking,
  onTryAgainPress,
  testID,
}: WarehouseFeatureUnavailableScreenProps) {
  const navigation = useNavigation();
  const {formatError} = useFormattedError();
  return (
    <AppScreen navigation={navigation} headingIntlId={headingIntlId}>
      <View style={styles.content}>
        <Text type="BodyMRegular" style={styles.message} intlId={formatError(error) || messageIntlId} />
        <Button
          type="SecondarySmall"
          intlId={$tk.actions.tryAgain}
          pending={isChecking}
          onPress={onTryAgainPress}
          testID={testID}
        />
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24},
  message: {textAlign: 'center'},
});
