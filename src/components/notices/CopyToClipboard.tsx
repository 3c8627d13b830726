import {setStringAsync} from 'expo-clipboard';
import {type ReactNode, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Colors, getHitSlop, Icon, useIntlMessage} from '../../uikit';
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
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(() => setIsCopied(false), CHECK_MARK_DURATION_MS);
    return () => clearTimeout(timer);
  }, [isCopied]);
  const copy = async () => {
    await setStringAsync(String(value));
    setIsCopied(true);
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
