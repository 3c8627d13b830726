import {StyleSheet} from 'react-native';
import {BaseToast, type BaseToastProps} from 'react-native-toast-message';

import {Colors, FontTypes} from '../../uikit';

/** Toast components, keyed by toast type. */
export const toastConfig = {
  default: (props: BaseToastProps) => (
    <BaseToast
      {...props}
      touchableContainerProps={{accessibilityRole: 'alert'}}
      style={styles.card}
      contentContainerStyle={styles.content}
      text1Style={styles.text}
      text1NumberOfLines={3}
      text2Style={styles.text}
    />
  ),
};

const styles = StyleSheet.create({
  card: {
    width: 'auto',
    height: 'auto',
    minHeight: 60,
    alignSelf: 'stretch',
    marginHorizontal: 16,
    borderRadius: 8,
    borderLeftWidth: 0,
    backgroundColor: Colors.neutral900,
  },
  content: {paddingVertical: 8, paddingHorizontal: 12},
  text: {...FontTypes.BodySRegular, fontWeight: '400', color: Colors.white},
});
