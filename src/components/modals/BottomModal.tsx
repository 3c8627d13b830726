import {type ReactNode} from 'react';
import {Animated, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, type IconName, Text, type TextProps} from '../../uikit';
import {useVisibilityAnimation} from '../../utils/hooks/useVisibilityAnimation';
import {useModalLayer} from '../layers/useModalLayer';
import {RoundIcon} from '../RoundIcon';
import {ButtonClose} from './ButtonClose';

const ANIMATION_DURATION = 250;

export interface BottomModalProps {
  isVisible: boolean;
  titleText?: string;
  titleIntlId?: string;
  titleIntlValues?: TextProps['intlValues'];
  onClosePress?: () => void;
  /** Called by the hardware back button. By default, it calls `onClosePress`. */
  onBackPress?: () => void;
  /** Called when the closing animation has finished. */
  onHide?: () => void;
  iconName?: IconName;
  iconBackgroundColor?: string;
  children?: ReactNode;
  /** Stays visible while the children scroll. */
  footer?: ReactNode;
}

/** A panel that slides up from the bottom and dims the screen behind. It only closes when `isVisible` becomes false. */
export function BottomModal({
  isVisible,
  titleText,
  titleIntlId,
  titleIntlValues,
  onClosePress,
  onBackPress = onClosePress,
  onHide,
  iconName,
  iconBackgroundColor = Colors.bg.positivePrimary,
  children,
  footer,
}: BottomModalProps) {
  const {isMounted, progress} = useVisibilityAnimation(isVisible, {duration: ANIMATION_DURATION, onHidden: onHide});
  const layer = useModalLayer(isVisible && isMounted, onBackPress);
  const {height} = useWindowDimensions();
  const insets = useSafeAreaInsets();
  if (!isMounted) return null;
  const ids = $tid.components.BottomModal;
  const title = (
    <Text
      type="HeadingS"
      intlId={titleIntlId}
      intlValues={titleIntlValues}
      style={iconName ? styles.centredTitle : styles.title}
      testID={ids.title}
    >
      {titleText}
    </Text>
  );
  const header = iconName ? (
    <>
      <RoundIcon
        style={styles.icon}
        iconName={iconName}
        iconTint={Colors.white}
        iconBackgroundColor={iconBackgroundColor}
      />
      {title}
    </>
  ) : (
    <View style={styles.titleRow}>
      {title}
      {onClosePress && <ButtonClose inModal isAlignedBottom onPress={onClosePress} />}
    </View>
  );
  const content = (
    <>
      {header}
      {children}
    </>
  );
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [height, 0]});
  return (
    <View
      ref={layer}
      style={[styles.root, {paddingTop: insets.top + MIN_SPACE_ABOVE_MODAL}]}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      testID={ids.view}
    >
      <Animated.View style={[styles.backdrop, {opacity: Animated.multiply(progress, 0.72)}]} />
      <Animated.View
        style={[styles.panel, {paddingBottom: insets.bottom || 12, opacity: progress, transform: [{translateY}]}]}
      >
        {footer ? (
          <>
            <ScrollView
              tabIndex={0}
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              style={styles.scroll}
              contentContainerStyle={styles.scrollContent}
            >
              {content}
            </ScrollView>
            {footer}
          </>
        ) : (
          content
        )}
      </Animated.View>
    </View>
  );
}

const MIN_SPACE_ABOVE_MODAL = 24;

const styles = StyleSheet.create({
  root: {position: 'absolute', inset: 0, zIndex: 100, elevation: 100, justifyContent: 'flex-end'},
  backdrop: {position: 'absolute', inset: 0, backgroundColor: Colors.content.tertiary},
  panel: {
    flexShrink: 1,
    gap: 16,
    paddingHorizontal: 24,
    paddingTop: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.layer.floor1,
  },
  // As wide as the panel, so that content can extend to the panel's edges.
  scroll: {flexGrow: 0, flexShrink: 1, marginHorizontal: -24},
  scrollContent: {gap: 16, paddingHorizontal: 24},
  icon: {alignSelf: 'center'},
  titleRow: {flexDirection: 'row', alignItems: 'flex-start', gap: 16},
  title: {flex: 1},
  centredTitle: {textAlign: 'center'},
});
