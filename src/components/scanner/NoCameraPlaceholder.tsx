import {StyleSheet, View} from 'react-native';

import {Button, Colors, Text} from '../../uikit';

interface NoCameraPlaceholderProps {
  /** Set this if the phone has a camera, but the worker hasn't allowed the app to use it. */
  onOpenSettings?: () => void;
}

export const NoCameraPlaceholder = ({onOpenSettings}: NoCameraPlaceholderProps) => (
  <View style={styles.placeholder}>
    <Text
      type="BodyMRegular"
      color={Colors.white}
      style={styles.text}
      intlId={onOpenSettings ? $tk.global.openCameraErrorTitle : $tk.global.noCameraAvailable}
    />
    {onOpenSettings && <Button type="PrimarySmall" intlId={$tk.actions.openSettings} onPress={onOpenSettings} />}
  </View>
);

const styles = StyleSheet.create({
  placeholder: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: Colors.black,
  },
  // Narrower than the scanner's cutout, because the mask dims everything outside it.
  text: {width: '60%', textAlign: 'center'},
});
