import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {setCityAreasFilters, toggleCityAreas} from '../../rdx/cityArea/actions';
import {selectCityAreasFilters, selectCityAreasVisibility} from '../../rdx/cityArea/selectors';
import {MapType} from '../../rdx/map/MapType';
import {selectMapType} from '../../rdx/map/selectors';
import {Text} from '../../uikit';
import {useMapViewContext} from '../map/MapViewContext';
import {SelectorSwitch} from '../rows/SelectorSwitch';
import {SwitchRow} from '../rows/SwitchRow';
import {Section} from '../screen/Section';
import {Separator} from '../screen/Separator';
import {VehicleTypeFilter} from './VehicleTypeFilter';

const intlIds = $tk.views.MapSettings;
const mapTypes = [MapType.Flat, MapType.Satellite];

export function MapSettings() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const {setMapStyleType} = useMapViewContext();
  const mapType = useSelector(selectMapType);
  const hasCityAreas = useSelector(selectCityAreasVisibility);
  const filters = useSelector(selectCityAreasFilters);
  return (
    <View>
      <Text type="HeadingS" numberOfLines={1} style={styles.heading} intlId={intlIds.title} />
      <Separator noPadding />
      <Section isFirst>
        <SelectorSwitch
          options={mapTypes.map(value => ({value, label: formatMessage({id: intlIds.mapType[value]})}))}
          initial={mapTypes.indexOf(mapType)}
          onPress={setMapStyleType}
        />
      </Section>
      <Section isLast style={styles.areas}>
        <SwitchRow
          id="cityAreas"
          titleText={formatMessage({id: intlIds.showCityAreas})}
          selected={hasCityAreas}
          onPress={() => dispatch(toggleCityAreas())}
        />
        <View style={styles.types}>
          <VehicleTypeFilter
            selected={filters.vehicle_types}
            onChange={types => dispatch(setCityAreasFilters({vehicle_types: types}))}
          />
        </View>
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginHorizontal: 24, marginBottom: 16, textAlign: 'center'},
  // With this spacing, all settings fit into the collapsed sheet.
  areas: {paddingTop: 0, paddingBottom: 8},
  types: {paddingTop: 12},
});
