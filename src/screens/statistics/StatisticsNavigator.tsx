import {createStackNavigator} from '@react-navigation/stack';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {useToday} from '../../components/period/useToday';
import {lazyScreen} from '../../components/screen/lazyScreen';
import {isUserManager} from '../../rdx/profile/selectors';
import {startStatisticsDayAction} from '../../rdx/statistics/period';
import {ChargerStatisticsScreen} from './ChargerStatisticsScreen';
import {CityStatisticsScreen} from './CityStatisticsScreen';
import {FixedIssuesStatisticsScreen} from './FixedIssuesStatisticsScreen';
import {FrozenRepairsScreen} from './FrozenRepairsScreen';
import {MechanicStatisticsScreen} from './MechanicStatisticsScreen';
import {PersonalChargerStatisticsScreen} from './PersonalChargerStatisticsScreen';
import {RepairStatisticsScreen} from './RepairStatisticsScreen';
import {selectLandingRoute} from './selectLandingRoute';
import {MissingSparePartsStatisticsScreen, UsedSparePartsStatisticsScreen} from './SparePartsStatisticsScreen';
import {StatisticsStartScreen} from './StatisticsStartScreen';
import {VehicleRepairStatisticsScreen} from './VehicleRepairStatisticsScreen';

// It brings the map along.
const SessionItemDetailScreen = lazyScreen(
  async () => (await import('./SessionItemDetailScreen')).SessionItemDetailScreen,
);

const Stack = createStackNavigator<AppParamList>();

export function StatisticsNavigator() {
  const dispatch = useDispatch();
  const isManager = useSelector(isUserManager);
  const today = useToday();
  useEffect(() => {
    dispatch(startStatisticsDayAction(Date.now()));
  }, [dispatch, today]);
  return (
    // The stack reads its first route once.
    <Stack.Navigator initialRouteName={useSelector(selectLandingRoute)} screenOptions={stackScreenOptions}>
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
