import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

interface ExpandableProps {
  titleComponent: ReactNode;
  /**
   * A button between the title and the icon. It must not be part of `titleComponent`, because screen readers can't reach
   * a button inside another one.
   */
  titleAction?: ReactNode;
  /** Shown instead of the children. */
  expandableComponent?: ReactNode;
  children?: ReactNode;
  isIconVisible?: boolean;
  isExpandedAlways?: boolean;
  isExpandedByDefault?: boolean;
  onExpandedChange?: (isExpanded: boolean) => void;
  /** Style of the pressable title. */
  style?: StyleProp<ViewStyle>;
  /** Style of the whole row, including `titleAction`. */
  barStyle?: StyleProp<ViewStyle>;
}

/**
 * Extends the touch area, because the header can be only 24 dp high. The area only extends downward, because otherwise
 * it would cover the header above.
 */
const HEADER_HIT_SLOP = {bottom: 12};
const ICON_HIT_SLOP = {left: 12, right: 12};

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
  barStyle,
}: ExpandableProps) {
  const [isOpen, setIsOpen] = useState(isExpandedByDefault);
  const isExpanded = isExpandedAlways || isOpen;
  const toggle = () => {
    setIsOpen(!isOpen);
    onExpandedChange?.(!isOpen);
  };
  const icon = isIconVisible && (
    <Icon
      name={isExpanded ? 'chevron-up' : 'chevron-down'}
      size={24}
      color={isExpandedAlways ? Colors.neutral400 : Colors.neutral600}
    />
  );
  return (
    <>
      <View style={[styles.bar, barStyle]}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isExpanded}
          disabled={isExpandedAlways}
          onPress={toggle}
          hitSlop={HEADER_HIT_SLOP}
          style={[styles.header, style]}
        >
          <View style={styles.title}>{titleComponent}</View>
          {!titleAction && icon}
        </TouchableOpacity>
        {titleAction && (
          <>
            {titleAction}
            <TouchableOpacity
              // Screen readers and the keyboard skip this button, because the title already does the same.
              aria-hidden
              focusable={false}
              disabled={isExpandedAlways}
              onPress={toggle}
              hitSlop={ICON_HIT_SLOP}
              style={styles.iconButton}
            >
              {icon}
            </TouchableOpacity>
          </>
        )}
      </View>
      {isExpanded && (expandableComponent ?? children)}
    </>
  );
}

const styles = StyleSheet.create({
  // The gap keeps the extended touch areas of `titleAction` and the icon away from their neighbors.
  bar: {width: '100%', flexDirection: 'row', alignItems: 'center', gap: 12},
  header: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {flex: 1},
  // The width is fixed, so that `titleAction` lines up in all rows, even in those without an icon.
  iconButton: {width: 24, alignSelf: 'stretch', justifyContent: 'center'},
});
