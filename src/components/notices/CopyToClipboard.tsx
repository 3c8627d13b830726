import {setStringAsync} from 'expo-clipboard';
import {type ReactNode, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon, useIntlMessage} from '../../uikit';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {TouchableArea} from '../buttons/TouchableArea';

const CHECK_MARK_DURATION_MS = 1500;
/** Smaller at the top and bottom, because there may be another value directly above or below. */
const COPY_HIT_SLOP = {...getHitSlop(15), top: 4, bottom: 4};

interface CopyToClipboardProps {
  children?: ReactNode;
  value: unknown;
  style?: StyleProp<ViewStyle>;
}

export function CopyToClipboard({children, value, style}: CopyToClipboardProps) {
  const hint = useIntlMessage($tk.iconButtons.copy);
  const [isCopied, setIsCopied] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useUnmount(() => clearTimeout(timer.current));
  const copy = async () => {
    await setStringAsync(String(value));
    if (timer.current) return;
    setIsCopied(true);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setIsCopied(false);
    }, CHECK_MARK_DURATION_MS);
  };
  return (
    <TouchableArea
      accessibilityHint={hint}
      accessibilityLabel={children ? undefined : hint}
      hitSlop={COPY_HIT_SLOP}
      onPress={copy}
      style={[styles.row, style]}
    >
      {children}
      <Icon
        name={isCopied ? 'check' : 'copy'}
        size={18}
        color={isCopied ? Colors.bg.positivePrimary : Colors.content.secondary}
        style={styles.icon}
      />
    </TouchableArea>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, icon: {marginLeft: 4}});
