import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {Colors, Icon} from '../../uikit';

interface ExpandableProps {
  titleComponent: ReactNode;
  /**
   * A button next to the header. It must not be part of `titleComponent`, because screen readers can't reach a button
   * inside another one.
   */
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

/**
 * Extends the touch area, because the header can be only 24 dp high. The area only extends downward, because otherwise
 * it would cover the header above.
 */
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
  // The gap keeps the touch area of `titleAction` away from the icon.
  bar: {width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12},
  header: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {flex: 1},
});
