import {type ReactNode} from 'react';
import {Modal, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, getHitSlop, Icon, Text} from '../../uikit';
import {useToggleBoolean} from '../../utils/hooks/useToggleBoolean';
import {TouchableArea} from '../buttons/TouchableArea';
import {useModalLayer} from '../layers/useModalLayer';
import {ButtonClose} from './ButtonClose';

interface HintModalProps {
  /** The label that the hint explains. */
  children?: ReactNode;
  title?: string;
  text: string;
  color?: string;
  size?: number;
  isWholeClickable?: boolean;
  style?: StyleProp<ViewStyle>;
  /** An illustration above the text, as wide as the panel. */
  modalChildren?: ReactNode;
}

/** Shows an info icon next to a label. Pressing the icon opens an explanation. */
export function HintModal({
  children,
  title,
  text,
  color = Colors.content.secondary,
  size = 16,
  isWholeClickable = false,
  style,
  modalChildren,
}: HintModalProps) {
  const {isTrue: isOpen, setTrue: open, setFalse: close} = useToggleBoolean(false);
  const layer = useModalLayer(isOpen);
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.row}>
      {!isWholeClickable && children}
      <TouchableArea
        accessibilityLabel={isWholeClickable ? undefined : title || text}
        hitSlop={getHitSlop((48 - size) / 2)}
        onPress={open}
        style={[styles.row, style]}
      >
        {isWholeClickable && children}
        <Icon name="info-filled" size={size} color={color} />
      </TouchableArea>
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        visible={isOpen}
        animationType="slide"
        onRequestClose={close}
      >
        <View ref={layer} style={[styles.screen, {paddingTop: insets.top + 24}]}>
          <View style={[styles.panel, {paddingBottom: Math.max(insets.bottom, 24)}]}>
            <ButtonClose inModal isOverImage={Boolean(modalChildren)} onPress={close} />
            <ScrollView tabIndex={0} alwaysBounceVertical={false} style={styles.scroll}>
              {modalChildren}
              <View style={styles.texts}>
                {title && (
                  <Text type="HeadingS" style={!modalChildren && styles.besideClose}>
                    {title}
                  </Text>
                )}
                <Text type="BodyMRegular" style={!modalChildren && !title && styles.besideClose}>
                  {text}
                </Text>
              </View>
            </ScrollView>
          </View>
        </View>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  screen: {flex: 1, justifyContent: 'flex-end'},
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.layer.floor1,
    // The screen behind isn't dimmed, so the panel needs a shadow to stand out.
    boxShadow: '0 0 16px rgba(0, 0, 0, 0.24)',
  },
  scroll: {flexGrow: 0},
  texts: {gap: 12, paddingTop: 20, paddingHorizontal: 24},
  besideClose: {marginRight: 32},
});
