import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {getDeploymentSpotsAsyncAction} from '../../rdx/deploy/spots/actions';
import type {RootState} from '../../rdx/rootState';
import {dismissChargerSessionDetailError, getChargerSessionDetailAsync} from '../../rdx/statistics/charger/actions';
import {
  selectChargerSessionDetail,
  selectChargerSessionDetailError,
  selectChargerSessionDetailIsLoading,
} from '../../rdx/statistics/charger/selectors';
import {doesTaskEndAtSpot} from './doesTaskEndAtSpot';
import {SessionItemDetailHeader} from './SessionItemDetailHeader';
import {SessionItemDetailMap} from './SessionItemDetailMap';
import {SessionItemDetails} from './SessionItemDetails';

/** Shows the details of a single task from a worker's history. */
export function SessionItemDetailScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {taskId} = useRoute<RouteProp<AppParamList, 'SessionItemDetailScreen'>>().params;
  const detail = useSelector((state: RootState) => selectChargerSessionDetail(state, taskId));
  const isLoading = useSelector((state: RootState) => selectChargerSessionDetailIsLoading(state, taskId));
  const error = useSelector((state: RootState) => selectChargerSessionDetailError(state, taskId));

  useEffect(() => {
    dispatch(getChargerSessionDetailAsync.request({task_id: taskId}));
  }, [dispatch, taskId]);

  const needsSpots = detail !== null && doesTaskEndAtSpot(detail.task_type);
  useEffect(() => {
    if (needsSpots) dispatch(getDeploymentSpotsAsyncAction.request());
  }, [dispatch, needsSpots]);

  return (
    <AppScreen heading={detail?.vehicle_uuid} actionButtonIcon="arrow-left" onActionButtonPress={navigation.goBack}>
      <DismissibleErrorDialog
        error={error}
        defaultTitleIntlId={$tk.views.StatisticsScreen.errorTitle}
        onDismiss={() => {
          dispatch(dismissChargerSessionDetailError(taskId));
          navigation.goBack();
        }}
      />
      {/* The loading overlay covers only this view, so the back button stays usable. */}
      <View style={styles.content}>
        {isLoading || !detail ? (
          <LoadingOverlay />
        ) : (
          <>
            <SessionItemDetailHeader sessionDetail={detail} />
            <SessionItemDetailMap sessionDetail={detail} />
            {/* Keep the map outside of the scroll view, because both of them respond to dragging. */}
            <ScrollView>
              <SessionItemDetails sessionDetail={detail} />
            </ScrollView>
          </>
        )}
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
