import {launchImageLibraryAsync} from 'expo-image-picker';
import {memo, useRef} from 'react';
import {StyleSheet} from 'react-native';

import {showAlert} from '../../platform/showAlert';
import {Colors, Icon} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

interface ScreenshotAddThumbnailProps {
  size: number;
  onAdd: (uri: string) => void;
}

/** Tile that opens the system's photo picker, which needs no permission. */
export const ScreenshotAddThumbnail = memo(function ScreenshotAddThumbnail({size, onAdd}: ScreenshotAddThumbnailProps) {
  const isChoosing = useRef(false);
  const choose = async () => {
    if (isChoosing.current) return;
    isChoosing.current = true;
    try {
      const {assets} = await launchImageLibraryAsync({mediaTypes: ['images'], selectionLimit: 1, quality: 0.1});
      const uri = assets?.[0]?.uri;
      if (uri) onAdd(uri);
    } catch {
      // The photo may be stored in a cloud service that can't be reached.
      showAlert('Something went wrong', 'This photo cannot be read. Please choose another one.');
    } finally {
      isChoosing.current = false;
    }
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Add screenshot"
      onPress={choose}
      style={[styles.tile, {width: size, height: size}]}
    >
      <Icon name="plus" size={24} />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  tile: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.border.separator,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
