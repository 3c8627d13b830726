import {DrawerActions, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {CityAreas} from '../../components/map/areas/CityAreas';
import {MapProvider} from '../../components/map/MapProvider';
import {MapView} from '../../components/map/MapView';
import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {StatusBar} from '../../components/screen/StatusBar';
import {selectCityAreasVisibility} from '../../rdx/cityArea/selectors';

export function CollectionMapScreen() {
  const navigation = useNavigation();
  const {top} = useSafeAreaInsets();
  const hasCityAreas = useSelector(selectCityAreasVisibility);
  return (
    <MapProvider>
      <StatusBar themeBehaviour="default" />
      <View style={styles.screen} testID={$tid.screens.CollectionMapScreen.view}>
        <MapView>{hasCityAreas && <CityAreas />}</MapView>
        <View style={[styles.bar, {paddingTop: top}]}>
          <AppBarTransparent
            accent={Accent.DARK}
            headingType={ScreenTitleType.Collection}
            onActionButtonPress={() => navigation.dispatch(DrawerActions.openDrawer())}
          />
        </View>
      </View>
    </MapProvider>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
