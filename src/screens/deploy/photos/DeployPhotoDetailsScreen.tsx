/*
 * Presents one deploy session that arrives complete in the route parameters, so the session itself
 * is not requested here. On mount it asks for the city areas and the deployment spots. The date,
 * the map and the vehicle list each appear only if the session has the data for them. The link in
 * the location row centers the map on the session and then returns to the map screen.
 */
import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {TouchableArea} from '../../../components/buttons/TouchableArea';
import {LocationMap} from '../../../components/map/LocationMap';
import {RoundIcon} from '../../../components/RoundIcon';
import {BaseRowComponent} from '../../../components/rows/BaseRowComponent';
import {AppScreen} from '../../../components/screen/AppScreen';
import {VehicleType} from '../../../gen/didodoVazaz/enums/VehicleType';
import {cityAreaGetListAsyncActions} from '../../../rdx/cityArea/actions';
import {centerMapOnLocationAction} from '../../../rdx/collection/actions';
import {getDeploymentSpotsAsyncAction} from '../../../rdx/deploy/spots/actions';
import {Colors, Text} from '../../../uikit';
import {formatDateTime} from '../../../utils/formatDateTime';
import {TaskStatusLabel} from './TaskStatusLabel';
import {useSessionWorkerName} from './useSessionWorkerName';
import {useSpotName} from './useSpotName';

const intlIds = $tk.views.DeployPhotoDetailsScreen;

/** Shows details about the deploy session in a photo: who deployed which vehicles, and where. */
export function DeployPhotoDetailsScreen() {
  // The explicit stack type is needed for popTo, which is an action of stack navigators only.
  const navigation = useNavigation<StackNavigationProp<AppParamList>>();
  const dispatch = useDispatch();
  const {sessionDetails} = useRoute<RouteProp<AppParamList, 'DeployPhotoDetailsScreen'>>().params;
  // The empty default lets the length check, the first-vehicle lookup and the row mapping below
  // work without a vehicle list.
  const {lat, lng, created, vehicles = []} = sessionDetails;
  // Both coordinates must be present. The loose comparison rejects null and undefined but keeps 0,
  // which is a valid latitude or longitude and would be lost in a truthiness check.
  const place = lat != null && lng != null ? {lat, lng} : undefined;
  const spotName = useSpotName(sessionDetails);
  const worker = useSessionWorkerName(sessionDetails);
  useEffect(() => {
    dispatch(cityAreaGetListAsyncActions.request());
    dispatch(getDeploymentSpotsAsyncAction.request());
  }, [dispatch]);

  // Without a place there is nothing to center on, so the press has no effect. Otherwise, the
  // centering action is dispatched before the navigation. Going back with popTo reuses a map
  // screen that is already in the stack and removes the screens above it, where a push would add a
  // second map.
  const showOnMap = () => {
    if (!place) return;
    dispatch(centerMapOnLocationAction(place));
    navigation.popTo('DeploySessionMapScreen', {zoomToObject: true});
  };
  // The creation time is multiplied by 1000 to turn seconds into milliseconds: 1700000000 becomes
  // 1700000000000. Its double negation matters, because a bare 0 would be rendered as text outside
  // a text component, which React Native rejects. The first vehicle alone decides about the large
  // scooter icon, so a mixed session that starts with another type doesn't show it. In the list,
  // each vehicle other than a scooter gets the bike icon, and a status label needs both a task
  // type and a task state.
  return (
    <AppScreen heading={spotName} actionButtonIcon="arrow-left" onActionButtonPress={() => navigation.goBack()}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <View style={styles.texts}>
            <Text type="HeadingS" intlId={intlIds.title} />
            {!!created && (
              <Text type="BodyMRegular" color={Colors.content.secondary}>
                {formatDateTime(created * 1000)}
              </Text>
            )}
          </View>
          {vehicles[0]?.vehicle_type === VehicleType.SCOOTER && (
            <RoundIcon
              size={56}
              iconName="scooter"
              iconTint={Colors.content.primary}
              iconBackgroundColor={Colors.bg.neutralSecondary}
            />
          )}
        </View>
        {place && <LocationMap {...place} iconName="deploy-location" hasSpots />}
        <View style={styles.rows}>
          <BaseRowComponent isRow iconName="user-filled" rightPart={<Text type="BodyMRegular">{worker}</Text>}>
            <Text type="BodyMRegular" intlId={intlIds.chargerLabel} />
          </BaseRowComponent>
          <BaseRowComponent
            isRow
            iconName="location-pin-filled"
            rightPart={
              <TouchableArea onPress={showOnMap} hitSlop={12}>
                <Text type="BodyMRegular" color={Colors.content.actionPrimary} intlId={intlIds.showOnMapLabel} />
              </TouchableArea>
            }
          >
            <Text type="BodyMRegular" intlId={intlIds.locationLabel} />
          </BaseRowComponent>
          {vehicles.length > 0 && <Text type="HeadingXS" style={styles.listTitle} intlId={intlIds.vehicleListTitle} />}
          {vehicles.map(({vehicle_uuid, vehicle_type, task_type, task_state}) => (
            <BaseRowComponent
              key={vehicle_uuid}
              isRow
              iconName={vehicle_type === VehicleType.SCOOTER ? 'scooter' : 'bike'}
              rightPart={task_type && task_state && <TaskStatusLabel taskType={task_type} taskState={task_state} />}
            >
              <Text type="BodyMRegular">{vehicle_uuid}</Text>
            </BaseRowComponent>
          ))}
        </View>
      </ScrollView>
    </AppScreen>
  );
}

/**
 * The texts take up the remaining width, which pushes the round icon to the right edge of the
 * heading.
 */
const styles = StyleSheet.create({
  content: {paddingBottom: 24},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 24},
  texts: {flex: 1},
  rows: {paddingHorizontal: 24},
  listTitle: {marginTop: 24},
});
