import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';

interface ErrorCardProps {
  cardTitle: string;
  cardMessage: string;
}

export const ErrorCard = ({cardTitle, cardMessage}: ErrorCardProps) => (
  <View style={styles.card}>
    <Text type="HeadingS" color={Colors.static.content.primaryDark} testID={$tid.components.Dialog.title}>
      {cardTitle}
    </Text>
    <Text type="BodyMRegular" color={Colors.static.content.primaryDark}>
      {cardMessage}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {gap: 8, alignItems: 'flex-start', padding: 16, borderRadius: 16, backgroundColor: Colors.white},
});
