import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {type IconName, Text} from '../../uikit';
import {HeaderIconButton} from './HeaderIconButton';
import {categoryTitles} from './issueTypes';
import {useDeviceSize} from './useDeviceSize';

interface BugReporterHomeHeaderProps {
  backIconName?: IconName;
  title?: string;
  onPressClose: () => void;
  /** The help and share buttons are shown only if their handlers are set. */
  onPressHelp?: () => void;
  onPressShare?: () => void;
}

export const BugReporterHomeHeader = memo(function BugReporterHomeHeader({
  backIconName = 'close',
  title,
  onPressClose,
  onPressHelp,
  onPressShare,
}: BugReporterHomeHeaderProps) {
  const {isSmallDevice} = useDeviceSize();
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <HeaderIconButton iconName={backIconName} size={26} accessibilityLabel="Navigate back" onPress={onPressClose} />
      </View>
      <Text type="BodyLAccent" numberOfLines={1} style={styles.title}>
        {title ?? (isSmallDevice ? categoryTitles.generic : '')}
      </Text>
      <View style={[styles.side, styles.right]}>
        {onPressHelp && <HeaderIconButton iconName="help" size={24} accessibilityLabel="Help" onPress={onPressHelp} />}
        {onPressShare && (
          <HeaderIconButton iconName="share-ios" size={24} accessibilityLabel="Share" onPress={onPressShare} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: 16},
  // Both sides have the same minimum width, which keeps the title centered.
  side: {flexDirection: 'row', minWidth: 72},
  right: {justifyContent: 'flex-end', gap: 24},
  title: {flex: 1, textAlign: 'center'},
});
