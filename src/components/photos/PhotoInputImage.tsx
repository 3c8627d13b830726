import {StyleSheet, View} from 'react-native';

import {Colors, getHitSlop, Image, useIntlMessage} from '../../uikit';
import {getImageUri} from '../../utils/photos/getImageUri';
import {ButtonIcon} from '../buttons/ButtonIcon';

interface PhotoInputImageProps {
  uri: string;
  /** If omitted, the photo can't be removed. */
  onClosePress?: () => void;
}

export function PhotoInputImage({uri, onClosePress}: PhotoInputImageProps) {
  const label = useIntlMessage($tk.iconButtons.removePhoto);
  const imageUri = getImageUri(uri);
  if (!imageUri) return null;
  return (
    <View style={styles.thumbnail}>
      <Image uri={imageUri} resizeMode="cover" style={styles.photo} />
      {onClosePress && (
        <ButtonIcon
          iconName="close"
          iconTint={Colors.black}
          iconBackgroundColor={Colors.white}
          accessibilityLabel={label}
          hitSlop={getHitSlop(8)}
          onPress={onClosePress}
          style={styles.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  thumbnail: {width: 120, marginLeft: 8},
  photo: {...StyleSheet.absoluteFill, borderRadius: 8},
  close: {position: 'absolute', top: 6, right: 6, width: 32, height: 32},
});
