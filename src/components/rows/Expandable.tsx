import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {Colors, Icon} from '../../uikit';

interface ExpandableProps {
  titleComponent: ReactNode;
  /** A button of its own beside the header: one inside another is closed to a screen reader. */
  titleAction?: ReactNode;
  /** Shown instead of the children. */
  expandableComponent?: ReactNode;
  children?: ReactNode;
  isIconVisible?: boolean;
  isExpandedAlways?: boolean;
  isExpandedByDefault?: boolean;
  onExpandedChange?: (isExpanded: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** The icon alone is 24 high. Upwards it would take the presses of the header before. */
const HEADER_HIT_SLOP = {bottom: 12};

export function Expandable({
  titleComponent,
  titleAction,
  expandableComponent,
  children,
  isIconVisible = true,
  isExpandedAlways = false,
  isExpandedByDefault = false,
  onExpandedChange,
  style,
}: ExpandableProps) {
  const [isOpen, setIsOpen] = useState(isExpandedByDefault);
  const isExpanded = isExpandedAlways || isOpen;
  return (
    <>
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isExpanded}
          disabled={isExpandedAlways}
          onPress={() => {
            setIsOpen(!isOpen);
            onExpandedChange?.(!isOpen);
          }}
          hitSlop={HEADER_HIT_SLOP}
          style={[styles.header, style]}
        >
          <View style={styles.title}>{titleComponent}</View>
          {isIconVisible && (
            <Icon
              name={isExpanded ? 'chevron-up' : 'chevron-down'}
              size={24}
              color={isExpandedAlways ? Colors.neutral400 : Colors.neutral600}
            />
          )}
        </TouchableOpacity>
        {titleAction}
      </View>
      {isExpanded && (expandableComponent ?? children)}
    </>
  );
}

const styles = StyleSheet.create({
  // The icon must keep the presses that the action's area reaches.
  bar: {width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12},
  header: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {flex: 1},
});
