import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {AppScreen} from '../../../components/screen/AppScreen';
import {Button, Text} from '../../../uikit';

interface WarehouseFeatureUnavailableScreenProps {
  headingIntlId: string;
  messageIntlId: string;
  isChecking: boolean;
  onTryAgainPress: () => void;
  testID: string;
}

/** Shown instead of a warehouse feature if the worker is outside the warehouse area. */
export const WarehouseFeatureUnavailableScreen = ({
  headingIntlId,
  messageIntlId,
  isChecking,
  onTryAgainPress,
  testID,
}: WarehouseFeatureUnavailableScreenProps) => (
  <AppScreen navigation={useNavigation()} headingIntlId={headingIntlId}>
    <View style={styles.content}>
      <Text type="BodyMRegular" style={styles.message} intlId={messageIntlId} />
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

const styles = StyleSheet.create({
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24},
  message: {textAlign: 'center'},
});
