import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedRef, useScrollOffset} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Button, Colors, Text} from '../../../uikit';
import {NavigationIconButton} from '../../../uikit/navigationHeader/NavigationIconButton';
import {NavigationTextButton} from '../../../uikit/navigationHeader/NavigationTextButton';
import {StickyHeader, type StickyHeaderProps} from '../../../uikit/stickyHeader/StickyHeader';
import {StickyHeaderTitle} from '../../../uikit/stickyHeader/StickyHeaderTitle';

type HeaderOption = 'slideDown' | 'floatingIcons' | 'components' | 'modal' | 'hidden';
const options: HeaderOption[] = ['slideDown', 'floatingIcons', 'components', 'modal', 'hidden'];
const sampleLines = Array.from({length: 60}, (_, index) => `Line ${index + 1}`);

const HeaderExtension = ({children}: {children: string}) => (
  <View style={styles.below}>
    <Text type="BodySRegular">{children}</Text>
  </View>
);

export function HeaderSection() {
  const [chosen, setChosen] = useState<HeaderOption[]>([]);
  const [pressed, setPressed] = useState('nothing');
  const page = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useScrollOffset(page);
  const {top} = useSafeAreaInsets();
  const toggle = (option: HeaderOption) =>
    setChosen(before => (before.includes(option) ? before.filter(other => other !== option) : [...before, option]));
  const hasComponents = chosen.includes('components');
  const hasFloatingIcons = chosen.includes('floatingIcons');
  const renderTopRightButton: StickyHeaderProps['renderTopRightButton'] = (floating, shadowOpacity) =>
    hasFloatingIcons ? (
      <NavigationIconButton
        iconName="info"
        accessibilityLabel="Info"
        hasMarginHorizontal
        floating={floating}
        shadowOpacity={shadowOpacity}
        onPress={() => setPressed('info')}
      />
    ) : (
      <NavigationTextButton intlId={$tk.actions.reset} onPress={() => setPressed('reset')} />
    );
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        ref={page}
        testID="gallery.header.page"
        contentContainerStyle={[styles.page, {paddingTop: top + 64}]}
      >
        <Text testID="gallery.header.pressed">{`Pressed: ${pressed}`}</Text>
        {options.map(option => (
          <Button
            key={option}
            type={chosen.includes(option) ? 'PrimarySmall' : 'SecondarySmall'}
            testID={`gallery.header.${option}`}
            onPress={() => toggle(option)}
          >
            {option}
          </Button>
        ))}
        {sampleLines.map(line => (
          <Text key={line} onPress={() => setPressed(line)}>
            {line}
          </Text>
        ))}
      </Animated.ScrollView>
      <StickyHeader
        scrollY={scrollY}
        animation={chosen.includes('slideDown') ? 'slideDownAnimation' : 'opacityAnimation'}
        hasFloatingIcons={hasFloatingIcons}
        isModal={chosen.includes('modal')}
        hidden={chosen.includes('hidden')}
        onBackButtonPress={() => setPressed('back')}
        backButtonAccessibilityLabel="Back"
        renderTopRightButton={hasComponents || hasFloatingIcons ? renderTopRightButton : undefined}
        bottomComponent={hasComponents && <HeaderExtension>Stays below the bar</HeaderExtension>}
        hidableComponent={hasComponents && <HeaderExtension>Leaves while the page scrolls down</HeaderExtension>}
        testIDs={{
          view: 'gallery.header.bar',
          backButton: 'gallery.header.back',
          bottomComponent: 'gallery.header.bottom',
          hidableComponent: 'gallery.header.hidable',
        }}
      >
        <StickyHeaderTitle title="A page with many lines" hasFloatingIcons={hasFloatingIcons} />
      </StickyHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.layer.floor0},
  page: {paddingHorizontal: 24, paddingBottom: 24, gap: 12},
  below: {padding: 16},
});
