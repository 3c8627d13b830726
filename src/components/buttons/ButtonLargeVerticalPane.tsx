import {type ComponentType} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {ButtonLarge, type ButtonLargeProps} from './ButtonLarge';
import {useGetHalfWidthTitleSize} from './useGetHalfWidthTitleSize';

type PaneButtonComponent = ComponentType<{style?: StyleProp<ViewStyle>}>;

export interface LargePaneButtonProps extends ButtonLargeProps {
  /** Also used as the React key, so it must be unique within the pane. */
  intlId: string;
  forceScroll?: boolean;
}

interface ButtonLargeVerticalPaneProps {
  buttons: ReadonlyArray<LargePaneButtonProps | PaneButtonComponent>;
}

/** Checks for `intlId`, because a component can be an object as well, for example one created by `memo`. */
const isLargePaneButtonProps = (button: LargePaneButtonProps | PaneButtonComponent): button is LargePaneButtonProps =>
  typeof button === 'object' && 'intlId' in button;

/** Shows large buttons side by side, custom components first. */
export function ButtonLargeVerticalPane({buttons}: ButtonLargeVerticalPaneProps) {
  const items = buttons.filter(isLargePaneButtonProps);
  const components = buttons.filter(button => !isLargePaneButtonProps(button)) as PaneButtonComponent[];
  const isScrolling = buttons.length > 2 || items.some(({forceScroll}) => forceScroll);

  const getTitleSize = useGetHalfWidthTitleSize();
  const isHalf = buttons.length === 2 && !isScrolling;

  const getStyle = (position: number) => [
    styles.share,
    position > 0 && styles.gap,
    isScrolling && styles.scrollingButton,
  ];
  const content = [
    ...components.map((Component, index) => <Component key={`component-${index}`} style={getStyle(index)} />),
    ...items.map(({forceScroll: _, style, ...item}, index) => (
      <ButtonLarge
        key={item.intlId}
        titleSize={isHalf ? getTitleSize(item.intlId, item.intlValues) : undefined}
        {...item}
        style={[getStyle(components.length + index), style]}
      />
    )),
  ];
  return isScrolling ? (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scrollContent}>
      {content}
    </ScrollView>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  scrollContent: {flexGrow: 1},
  share: {flex: 1},
  gap: {marginLeft: 16},
  scrollingButton: {minWidth: 180},
});
