import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {MapProvider} from '../../components/map/MapProvider';
import {mapScreenStyle} from '../../components/mapScreen/mapScreenStyle';
import {Accent} from '../../components/screen/Accent';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {Footer} from '../../components/screen/Footer';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import type {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import {initNavigationStartAction} from '../../rdx/tasksNavigation/actions';
import {Button} from '../../uikit';
import {CityAreasMap} from './CityAreasMap';
import {CityAreasSelect} from './CityAreasSelect';
import {CityAreasSelectBottomSheet} from './CityAreasSelectBottomSheet';

interface TasksNavigationCityAreaSelectScreenProps {
  route: {params: {cityAreasTypes: readonly RentalCityAreaType[]}};
}

/** Lets the worker limit the navigation to a single area. They can select it on the map or in the list. */
export function TasksNavigationCityAreaSelectScreen({route}: TasksNavigationCityAreaSelectScreenProps) {
  const {cityAreasTypes} = route.params;
  const dispatch = useDispatch();
  const [areaId, setAreaId] = useState<number | null>(null);
  return (
    <MapProvider>
      <View style={mapScreenStyle.screen}>
        <CityAreasMap cityAreasTypes={cityAreasTypes} selectedAreaId={areaId} onCityAreaPress={setAreaId} />
        <FloatingAppBar accent={Accent.DARK} headingType={ScreenTitleType.ResponsibilityAreas} leftButton="none" />
        <View style={mapScreenStyle.container}>
          <CityAreasSelectBottomSheet>
            <CityAreasSelect cityAreasTypes={cityAreasTypes} selected={areaId} onSelectedChange={setAreaId} />
          </CityAreasSelectBottomSheet>
        </View>
        <View style={styles.footer}>
          <Footer>
            <Button
              intlId={$tk.actions.confirm}
              onPress={() => dispatch(initNavigationStartAction({cityAreaId: areaId}))}
            />
          </Footer>
        </View>
      </View>
    </MapProvider>
  );
}

const styles = StyleSheet.create({
  footer: {position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1, elevation: 4},
});
