import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useDispatch} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {setIssueReportsAction} from '../../rdx/reportIssues/actions';
import {VehicleIssueReportScreen} from './VehicleIssueReportScreen';

export function ReportIssuesAndCollectSelectScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {vehicleUuid, reportContext} = useRoute<RouteProp<AppParamList, 'ReportIssuesAndCollectSelectScreen'>>().params;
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
