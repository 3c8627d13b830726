import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {setIssueReportsAction} from '../../rdx/reportIssues/actions';
import type {RootState} from '../../rdx/rootState';
import {selectVehicleDetailsByUuid} from '../../rdx/vehicle/details/selectors';
import {VehicleIssueReportScreen} from './VehicleIssueReportScreen';

export function ReportIssuesAndCollectSelectScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {vehicleUuid, reportContext} = useRoute<RouteProp<AppParamList, 'ReportIssuesAndCollectSelectScreen'>>().params;
  const isKnown = useSelector((state: RootState) => selectVehicleDetailsByUuid(state, vehicleUuid) !== null);
  if (!isKnown) return null;
  return (
    <VehicleIssueReportScreen
      vehicleUuid={vehicleUuid}
      reportContext={reportContext || IssueReportContext.VEHICLE_COLLECTION}
      onSubmit={vehicle_issues => {
        dispatch(setIssueReportsAction({vehicle_uuid: vehicleUuid, vehicle_issues}));
        navigation.navigate('ReportIssuesAndCollectConfirmScreen', {vehicleUuid});
      }}
    />
  );
}
