import {useEffect, useState} from 'react';
import {Animated, ScrollView, StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Button, Colors, type IconName, Text} from '../../uikit';
import {useIsOnFocusedScreen} from '../layers/useIsOnFocusedScreen';
import {useModalLayer} from '../layers/useModalLayer';
import {RoundIcon} from '../RoundIcon';

export interface InfoDialogProps {
  titleIntlId?: string;
  title?: string;
  messageIntlId?: string;
  message?: string;
  iconName?: IconName;
  iconTint?: string;
  iconBackgroundColor?: string;
  primaryButtonIntl?: string;
  primaryButtonIconName?: IconName;
  onPrimaryButtonPress?: () => void;
  buttonIntl?: string;
  onButtonPress?: () => void;
  /** Called by the hardware back button. By default, it presses the secondary button, or else closes the screen. */
  onBackPress?: () => void;
  isVisible?: boolean;
}

function useFadeAnimation(isVisible: boolean) {
  const [fade] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(fade, {toValue: isVisible ? 1 : 0, duration: 250, useNativeDriver: false}).start();
  }, [fade, isVisible]);
  return fade;
}

export function InfoDialog({
  titleIntlId,
  title,
  messageIntlId,
  message,
  iconName,
  iconTint,
  iconBackgroundColor,
  primaryButtonIntl,
  primaryButtonIconName,
  onPrimaryButtonPress,
  buttonIntl,
  onButtonPress,
  onBackPress = buttonIntl ? onButtonPress : undefined,
  isVisible = false,
}: InfoDialogProps) {
  // Several screens may watch the same request, so only the focused one shows its dialog.
  const isShown = useIsOnFocusedScreen() && isVisible;
  const fade = useFadeAnimation(isShown);
  const layer = useModalLayer(isShown, onBackPress);
  if (!isShown) return null;
  const ids = $tid.components.Dialog;
  return (
    <View ref={layer} style={styles.root} testID={ids.view} role="dialog" aria-modal accessibilityViewIsModal>
      <Animated.View style={[styles.backdrop, {opacity: Animated.multiply(fade, 0.72)}]} />
      <SafeAreaView style={styles.safeArea}>
        <Animated.View style={[styles.card, {opacity: fade}]}>
          {/* Long text scrolls, so that the buttons stay visible. */}
          <ScrollView
            tabIndex={0}
            style={styles.texts}
            contentContainerStyle={styles.textsContent}
            alwaysBounceVertical={false}
          >
            <RoundIcon
              style={styles.icon}
              iconName={iconName}
              iconTint={iconTint}
              iconBackgroundColor={iconBackgroundColor}
            />
            {(titleIntlId || title) && (
              <Text type="HeadingXS" style={styles.title} intlId={titleIntlId} testID={ids.title}>
                {title}
              </Text>
            )}
            <Text type="BodyMRegular" style={styles.message} intlId={messageIntlId} testID={ids.message}>
              {message}
            </Text>
          </ScrollView>
          {primaryButtonIntl && (
            <Button
              style={styles.button}
              intlId={primaryButtonIntl}
              iconName={primaryButtonIconName}
              onPress={onPrimaryButtonPress}
              testID={ids.primaryButton}
            />
          )}
          {buttonIntl && onButtonPress && (
            <Button
              type="Secondary"
              style={styles.button}
              intlId={buttonIntl}
              onPress={onButtonPress}
              testID={ids.secondaryButton}
            />
          )}
        </Animated.View>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  root: {position: 'absolute', inset: 0, zIndex: 100, elevation: 100},
  backdrop: {position: 'absolute', inset: 0, backgroundColor: Colors.content.tertiary},
  safeArea: {flex: 1, justifyContent: 'center', padding: 24},
  card: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '100%',
    alignSelf: 'center',
    padding: 24,
    borderRadius: 24,
    backgroundColor: Colors.layer.floor1,
  },
  texts: {flexGrow: 0, flexShrink: 1},
  textsContent: {alignItems: 'center'},
  icon: {marginBottom: 16},
  title: {marginBottom: 8, textAlign: 'center'},
  message: {textAlign: 'center'},
  button: {marginTop: 16},
});
