import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {useOpenMedia} from '../../components/media/useOpenMedia';
import {Tag} from '../../components/rows/Tag';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {RootState} from '../../rdx/rootState';
import {getVehicleDetailsAsyncAction} from '../../rdx/vehicle/details/actions';
import {selectVehicleDetailsByIdentifier, selectVehicleDetailsTask} from '../../rdx/vehicle/details/selectors';
import {makeVehicleHandleForId} from '../../rdx/vehicle/vehicleHandles';
import {getVehicleTaskTypeIntlId} from '../../rdx/vehicle/vehicleLabels';
import {Colors, Spinner, Text} from '../../uikit';
import {VehicleTaskInfo} from './VehicleTaskInfo';
import {VehicleTaskMainAction, VehicleTaskMainActionErrorDialog} from './VehicleTaskMainAction';
import {VehicleTaskSearchReportButton} from './VehicleTaskSearchReportButton';
import {VehicleTaskSearchReports} from './VehicleTaskSearchReports';

const intlIds = $tk.views.VehicleTaskDescriptionScreen;
const testIds = $tid.screens.VehicleTaskDescriptionScreen;

/** Explains how to complete a task. Refetches the vehicle, because the task passed to this screen may be outdated. */
export function VehicleTaskDescriptionScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {vehicle_id: vehicleId, task_type: taskType} =
    useRoute<RouteProp<AppParamList, 'VehicleTaskDetailsScreen'>>().params.taskInteraction;
  const vehicleDetails = useSelector((state: RootState) => selectVehicleDetailsByIdentifier(state, vehicleId));
  const vehicleTask = useSelector((state: RootState) => selectVehicleDetailsTask(state, vehicleId, taskType));
  useEffect(() => {
    dispatch(
      getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForId(vehicleId), inBackground: true}),
    );
  }, [dispatch, vehicleId]);

  const openMedia = useOpenMedia();

  if (!vehicleDetails) {
    return (
      <View style={styles.loading}>
        <Spinner size={36} />
      </View>
    );
  }
  const {uuid} = vehicleDetails;
  const isSearch = taskType === VehicleTaskType.SEARCH;
  return (
    <AppScreen
      headingIntlId={getVehicleTaskTypeIntlId(taskType)}
      actionButtonIcon="arrow-left"
      onActionButtonPress={() => navigation.goBack()}
    >
      <ScrollView contentContainerStyle={styles.content} testID={testIds.scrollView}>
        {/* If the task is missing, somebody else has already completed it. */}
        {!vehicleTask && <Tag icon="check" intlId={$tk.global.vehicleTaskState.closed} />}
        {isSearch && <Text type="HeadingS" intlId={intlIds.activityLog} />}
        <Text type="BodyMRegular" intlId={intlIds.description[taskType]} testID={testIds.description} />
        {isSearch && (
          <View>
            <VehicleTaskInfo vehicleId={vehicleId} taskType={taskType} />
          </View>
        )}
        {isSearch && uuid && (
          <VehicleTaskSearchReports
            vehicleUuid={uuid}
            onSearchReportPhotoClicked={({url, ...caption}) => openMedia?.(url, caption)}
          />
        )}
      </ScrollView>
      {vehicleTask && !isSearch && (
        <Footer>
          <VehicleTaskMainAction vehicleDetails={vehicleDetails} vehicleTask={vehicleTask} />
        </Footer>
      )}
      {vehicleTask && isSearch && uuid && (
        <Footer>
          <VehicleTaskSearchReportButton vehicleUuid={uuid} />
        </Footer>
      )}
      <VehicleTaskMainActionErrorDialog />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.layer.floor1},
  content: {flexGrow: 1, gap: 16, paddingVertical: 16, paddingHorizontal: 24},
});
