import {ScrollView, StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
import type {PhotoAsset} from '../../utils/photos/PhotoAsset';
import {ButtonBase} from '../buttons/ButtonBase';
import {useErrorDialog} from '../dialogs/useErrorDialog';
import {PhotoInputImage} from './PhotoInputImage';
import {useLaunchCamera} from './useLaunchCamera';

export interface PhotoInputProps {
  value?: readonly PhotoAsset[];
  onChange: (value: PhotoAsset[]) => void;
  labelIntlId?: string;
  multiple?: boolean;
  /** Maximum number of photos if `multiple` is set. */
  maxAmount?: number;
  disabled?: boolean;
}

/** Form field for taking one or more photos. */
export function PhotoInput({
  value = [],
  onChange,
  labelIntlId,
  multiple = false,
  maxAmount = 10,
  disabled = false,
}: PhotoInputProps) {
  const {launchCamera} = useLaunchCamera();
  const {showErrorDialog} = useErrorDialog();
  const isEmpty = value.length === 0;

  const takePhoto = async () => {
    try {
      const [photo] = (await launchCamera()).assets;
      if (photo) onChange(multiple ? [...value, photo] : [photo]);
    } catch {
      showErrorDialog(undefined, {
        titleIntlId: $tk.global.openCameraErrorTitle,
        messageIntlId: $tk.global.openCameraErrorMessage,
        buttonIntl: $tk.actions.dismiss,
      });
    }
  };

  const button = (
    <ButtonBase
      isVertical
      iconName="camera-filled"
      intlId={labelIntlId ?? (multiple || isEmpty ? $tk.actions.addPhoto : $tk.actions.replacePhoto)}
      secondaryIntlId={multiple ? $tk.actions.addPhotoMaxAmount : undefined}
      secondaryIntlValues={{maxAmount}}
      isEnabled={!disabled && (!multiple || value.length < maxAmount)}
      onPress={takePhoto}
      buttonStyle={[styles.button, isEmpty ? styles.wide : styles.narrow]}
      textStyle={styles.text}
      secondaryTextStyle={styles.text}
      testID={$tid.screens.SearchReportScreen.photoInput}
    />
  );
  if (isEmpty) return <View style={styles.row}>{button}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
    >
      {button}
      {value.map(
        ({uri}, index) =>
          uri && (
            <PhotoInputImage
              key={`${index} ${uri}`}
              uri={uri}
              onClosePress={disabled ? undefined : () => onChange(value.filter(photo => photo.uri !== uri))}
            />
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {height: 120, flexGrow: 0, flexDirection: 'row'},
  button: {height: 120, borderRadius: 8, paddingHorizontal: 8, backgroundColor: Colors.bg.neutralSecondary},
  wide: {flex: 1},
  narrow: {width: 120},
  text: {color: Colors.content.secondary, textAlign: 'center'},
});
