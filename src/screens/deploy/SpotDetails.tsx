import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {isPreliveStage} from '../../app/config/stage';
import {ButtonText} from '../../components/buttons/ButtonText';
import {hasSpotLocation} from '../../components/map/spots/spotShapes';
import {HorizontalImageList} from '../../components/media/HorizontalImageList';
import {CopyWithLongPress} from '../../components/notices/CopyWithLongPress';
import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';
import {selectAppMeasurementSystem} from '../../rdx/appMeasurementSystem/selectors';
import {markSpotAsFullAsyncAction} from '../../rdx/deploy/spots/actions';
import {selectIsSpotMarkAsFullInProgress, selectSelectedSpotPhotos} from '../../rdx/deploy/spots/selectors';
import {openNavigationAppAction} from '../../rdx/externalMapsApp/actions';
import {overrideSensorPositionAction} from '../../rdx/position/actions';
import {selectPositionDataValueBySensorData} from '../../rdx/position/selectors';
import {Text} from '../../uikit';
import {useFormattedDistance} from '../../utils/hooks/useFormattedDistance';
import {SpotDetailsTile} from './SpotDetailsTile';

const intlIds = $tk.views.SpotDetails;
const MISSING_VALUE_TEXT = '-';

function DistanceTile({spot}: {spot: DeploymentSpot}) {
  const dispatch = useDispatch();
  const position = useSelector(selectPositionDataValueBySensorData);
  const measurementSystem = useSelector(selectAppMeasurementSystem);
  const {formatDistance} = useFormattedDistance();
  if (!position) return null;
  const tileProps = {titleIntlId: $tk.global.distance, noBorder: true, alignItems: 'flex-end'} as const;
  if (!hasSpotLocation(spot)) return <SpotDetailsTile {...tileProps} text={MISSING_VALUE_TEXT} />;
  const {lat, lng} = spot;
  const navigateToSpot = () =>
    dispatch(
      isPreliveStage()
        ? overrideSensorPositionAction({latitude: lat, longitude: lng})
        : openNavigationAppAction({target: {lat, lng}, withDirection: true}),
    );
  return (
    <SpotDetailsTile {...tileProps} text={formatDistance(position, spot, measurementSystem)} onPress={navigateToSpot} />
  );
}

interface SpotDetailsProps {
  spot: DeploymentSpot | null;
  onSpotImagePress: (index: number) => void;
}

export function SpotDetails({spot, onSpotImagePress}: SpotDetailsProps) {
  const dispatch = useDispatch();
  const photos = useSelector(selectSelectedSpotPhotos);
  const isMarking = useSelector(selectIsSpotMarkAsFullInProgress);
  if (!spot) return null;
  const {id, name, description, vehicles_to_deploy: wanted, vehicles_deployed: deployed = 0, vehicle_amount} = spot;
  return (
    <View style={styles.panel}>
      {name && (
        <CopyWithLongPress value={name} snackBarMessageIntlId={intlIds.spotNameCopiedMessage} style={styles.name}>
          <Text type="HeadingM">{name}</Text>
        </CopyWithLongPress>
      )}
      <View style={styles.tiles}>
        {wanted != null && (
          <SpotDetailsTile titleIntlId={$tk.global.toDeploy} text={String(wanted)} alignItems="flex-start" />
        )}
        <SpotDetailsTile
          titleIntlId={$tk.global.capacity}
          text={`${deployed} / ${vehicle_amount ?? MISSING_VALUE_TEXT}`}
        />
        <DistanceTile spot={spot} />
      </View>
      {description && <Text type="BodyMRegular">{description}</Text>}
      <ButtonText
        variant="primary"
        iconName="check-circle-filled"
        intlId={intlIds.markSpotAsFull}
        isEnabled={!isMarking}
        onPress={() => dispatch(markSpotAsFullAsyncAction.request({spot_id: id}))}
        style={styles.full}
      />
      {photos.length > 0 && (
        <View style={styles.photos}>
          <HorizontalImageList imageUrls={photos} onImagePress={onSpotImagePress} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Lets the worker scroll the content out from under the floating buttons.
  panel: {gap: 16, paddingHorizontal: 24, paddingBottom: 96},
  // Makes room for the sheet's close button.
  name: {marginRight: 28},
  tiles: {flexDirection: 'row', marginHorizontal: -8},
  full: {alignSelf: 'flex-start'},
  photos: {marginRight: -24},
});
