import {createDrawerNavigator} from '@react-navigation/drawer';
import {createStackNavigator, type StackScreenProps} from '@react-navigation/stack';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ButtonText} from '../../../components/buttons/ButtonText';
import {Accent} from '../../../components/screen/Accent';
import {AppBarTransparent} from '../../../components/screen/AppBarTransparent';
import {AppBarWithActionButton} from '../../../components/screen/AppBarWithActionButton';
import {AppScreen} from '../../../components/screen/AppScreen';
import {Footer} from '../../../components/screen/Footer';
import {Label} from '../../../components/screen/Label';
import {Placeholder} from '../../../components/screen/Placeholder';
import {ScreenTitle, ScreenTitleType} from '../../../components/screen/ScreenTitle';
import {ScrollOverflow} from '../../../components/screen/ScrollOverflow';
import {Section} from '../../../components/screen/Section';
import {Separator} from '../../../components/screen/Separator';
import {useHardwareBackPress} from '../../../components/screen/useHardwareBackPress';
import {Button, Colors, Text} from '../../../uikit';

type ScreenLayoutParamList = {First: undefined; Next: undefined; Bars: undefined};

const FirstScreen = ({navigation}: StackScreenProps<ScreenLayoutParamList, 'First'>) => (
  <AppScreen navigation={navigation} headingIntlId={$tk.screenTitles.collection}>
    <ScrollView contentContainerStyle={styles.page}>
      <ScrollOverflow />
      <Section isFirst>
        <Text>The first section joins the bar</Text>
        <Separator noPadding style={styles.separator} />
        <ButtonText variant="primary" onPress={() => navigation.navigate('Next')} testID="gallery.frame.next">
          Next screen
        </ButtonText>
      </Section>
      <Section>
        <ButtonText variant="primary" onPress={() => navigation.navigate('Bars')} testID="gallery.frame.bars">
          App bars and titles
        </ButtonText>
      </Section>
      <Section isLast>
        <Text>The last one fills the page</Text>
      </Section>
    </ScrollView>
    <Footer>
      <Button intlId={$tk.actions.submit} />
    </Footer>
  </AppScreen>
);

function NextScreen({navigation}: StackScreenProps<ScreenLayoutParamList, 'Next'>) {
  const [presses, setPresses] = useState(0);
  useHardwareBackPress(() => {
    setPresses(count => count + 1);
    return true;
  });
  return (
    <AppScreen navigation={navigation} heading="A title that is much too long for the bar of a phone">
      <Placeholder intlId={`Back button presses: ${presses}`} />
    </AppScreen>
  );
}

const noop = () => {};

const AppBarsScreen = ({navigation}: StackScreenProps<ScreenLayoutParamList, 'Bars'>) => (
  <AppScreen dark navigation={navigation} headingIntlId={$tk.screenTitles.repair}>
    <View style={styles.bars}>
      <AppBarTransparent
        accent={Accent.DARK}
        headingType={ScreenTitleType.Collection}
        afterTitle={<Label value={7} />}
        onActionButtonPress={noop}
        onSecondaryActionButtonPress={noop}
      />
      <AppBarTransparent
        accent={Accent.LIGHT}
        heading="Scan the code of the vehicle, or type it in"
        actionButtonIcon="arrow-left"
        onActionButtonPress={noop}
        onSecondaryActionButtonPress={noop}
      />
      <AppBarWithActionButton
        heading="Heading"
        subheading="Subheading"
        actionButtonIcon="close"
        onActionButtonPress={noop}
        secondaryActionIntlId={$tk.actions.done}
        onSecondaryActionButtonPress={noop}
      />
      <View style={styles.titles}>
        {Object.values(ScreenTitleType).map(type => (
          <ScreenTitle key={type} type={type} />
        ))}
      </View>
    </View>
  </AppScreen>
);

const Stack = createStackNavigator<ScreenLayoutParamList>();
const ScreenLayoutStack = () => (
  <Stack.Navigator screenOptions={{headerShown: false}}>
    <Stack.Screen name="First" component={FirstScreen} />
    <Stack.Screen name="Next" component={NextScreen} />
    <Stack.Screen name="Bars" component={AppBarsScreen} />
  </Stack.Navigator>
);

const DrawerMenu = () => (
  <View style={styles.menu} testID="gallery.frame.menu">
    <Text>Menu</Text>
  </View>
);

const Drawer = createDrawerNavigator();

/** Shows screens as they appear in the app: in a stack navigator inside a drawer. */
export const ScreenLayoutSection = () => (
  <Drawer.Navigator screenOptions={{headerShown: false}} drawerContent={DrawerMenu}>
    <Drawer.Screen name="Frames" component={ScreenLayoutStack} />
  </Drawer.Navigator>
);

const styles = StyleSheet.create({
  page: {flexGrow: 1},
  separator: {marginVertical: 12},
  bars: {flex: 1, gap: 12, backgroundColor: Colors.neutral600},
  titles: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16},
  menu: {flex: 1, padding: 24, backgroundColor: Colors.layer.floor1},
});
