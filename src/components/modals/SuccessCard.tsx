import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';

interface SuccessCardProps {
  titleIntl: string;
  messageIntl?: string;
}

export const SuccessCard = ({titleIntl, messageIntl}: SuccessCardProps) => (
  <View style={styles.card}>
    <Text
      type="HeadingS"
      color={Colors.static.content.primaryDark}
      intlId={titleIntl}
      testID={$tid.components.Dialog.title}
    />
    {messageIntl && <Text type="BodyMRegular" color={Colors.static.content.primaryDark} intlId={messageIntl} />}
  </View>
);

const styles = StyleSheet.create({
  card: {gap: 8, alignItems: 'flex-start', padding: 16, borderRadius: 16, backgroundColor: Colors.white},
});
