import {createStackNavigator} from '@react-navigation/stack';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {useStartOfToday} from '../../components/period/useStartOfToday';
import {createLazyScreen} from '../../components/screen/createLazyScreen';
import {isUserManager} from '../../rdx/profile/selectors';
import {updateStatisticsDayAction} from '../../rdx/statistics/period';
import {ChargerStatisticsScreen} from './ChargerStatisticsScreen';
import {CityStatisticsScreen} from './CityStatisticsScreen';
import {FixedIssuesStatisticsScreen} from './FixedIssuesStatisticsScreen';
import {FrozenRepairsScreen} from './FrozenRepairsScreen';
import {MechanicStatisticsScreen} from './MechanicStatisticsScreen';
import {PersonalChargerStatisticsScreen} from './PersonalChargerStatisticsScreen';
import {RepairStatisticsScreen} from './RepairStatisticsScreen';
import {selectStatisticsLandingRoute} from './selectStatisticsLandingRoute';
import {MissingSparePartsStatisticsScreen, UsedSparePartsStatisticsScreen} from './SparePartsStatisticsScreen';
import {StatisticsStartScreen} from './StatisticsStartScreen';
import {VehicleRepairStatisticsScreen} from './VehicleRepairStatisticsScreen';

// Loaded on demand, because it includes the map.
const SessionItemDetailScreen = createLazyScreen(
  async () => (await import('./SessionItemDetailScreen')).SessionItemDetailScreen,
);

const Stack = createStackNavigator<AppParamList>();

export function StatisticsNavigator() {
  const dispatch = useDispatch();
  const isManager = useSelector(isUserManager);
  const landingRoute = useSelector(selectStatisticsLandingRoute);
  const today = useStartOfToday();
  useEffect(() => {
    dispatch(updateStatisticsDayAction(Date.now()));
  }, [dispatch, today]);
  return (
    // `initialRouteName` is only read on the first render, so a later change of this value has no effect.
    <Stack.Navigator initialRouteName={landingRoute} screenOptions={stackScreenOptions}>
      <Stack.Screen name="StatisticsStartScreen" component={StatisticsStartScreen} />
      <Stack.Screen
        name="CityStatisticsScreen"
        component={isManager ? CityStatisticsScreen : PersonalChargerStatisticsScreen}
      />
      <Stack.Screen name="ChargerStatisticsScreen" component={ChargerStatisticsScreen} />
      <Stack.Screen name="SessionItemDetailScreen" component={SessionItemDetailScreen} />
      <Stack.Screen name="RepairStatisticsScreen" component={RepairStatisticsScreen} />
      <Stack.Screen name="MechanicStatisticsScreen" component={MechanicStatisticsScreen} />
      <Stack.Screen name="UsedSparePartsStatisticsScreen" component={UsedSparePartsStatisticsScreen} />
      <Stack.Screen name="MissingSparePartsStatisticsScreen" component={MissingSparePartsStatisticsScreen} />
      <Stack.Screen name="VehicleRepairStatisticsScreen" component={VehicleRepairStatisticsScreen} />
      <Stack.Screen name="FixedIssuesStatisticsScreen" component={FixedIssuesStatisticsScreen} />
      <Stack.Screen name="FrozenRepairsScreen" component={FrozenRepairsScreen} />
    </Stack.Navigator>
  );
}
