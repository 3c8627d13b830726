import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {ButtonIcon} from '../../components/buttons/ButtonIcon';
import {ButtonIconSwitch} from '../../components/buttons/ButtonIconSwitch';
import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {MapProvider} from '../../components/map/MapProvider';
import {mapScreenStyle} from '../../components/mapScreen/mapScreenStyle';
import {Accent} from '../../components/screen/Accent';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {StatusBar} from '../../components/screen/StatusBar';
import {MainActionDialogs} from '../../components/vehicleActions/MainActionDialogs';
import {RingErrorDialog, RingTopOverlay} from '../../components/vehicleActions/RingTopOverlay';
import {UnlockTopOverlay} from '../../components/vehicleActions/UnlockTopOverlay';
import {
  pollCollectedVehiclesStartAction,
  pollCollectedVehiclesStopAction,
} from '../../rdx/deploy/collectedVehicles/actions';
import {getIsCollectedVehiclesPollingSelector} from '../../rdx/deploy/collectedVehicles/selectors';
import {selectHasDeploySessionVehicleToLock} from '../../rdx/deploy/deploySession/selectors';
import {
  dismissLockSpotErrorAction,
  dismissMarkSpotAsFullErrorAction,
  dismissUnlockSpotErrorAction,
} from '../../rdx/deploy/spots/actions';
import {
  selectHasAnyLockedSpot,
  selectIsSelectedSpotLockedByUser,
  selectIsSpotLockError,
  selectIsSpotMarkAsFullError,
  selectIsSpotUnlockError,
  selectSelectedSpotDetailsFromList,
} from '../../rdx/deploy/spots/selectors';
import {removeSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {Colors} from '../../uikit';
import {usePreventReload} from '../../utils/hooks/usePreventReload';
import {DeploymentSessionMap} from './DeploymentSessionMap';
import {DeploySessionBottomSheet} from './DeploySessionBottomSheet';
import {NewSpotsAvailableNotificationConsumer} from './NewSpotsAvailableNotificationConsumer';
import {PhotosPreview} from './photos/PhotosPreview';
import {SpotLockUnlockButton} from './SpotLockUnlockButton';
import {SpotMarkedAsFullNotificationConsumer} from './SpotMarkedAsFullNotificationConsumer';

const ids = $tid.screens.DeploySessionMapScreen;

function CollectedVehiclesSwitch() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const isPolling = useSelector(getIsCollectedVehiclesPollingSelector);
  const toggle = (isOn: boolean) => {
    if (isOn) {
      dispatch(pollCollectedVehiclesStartAction());
    } else {
      dispatch(pollCollectedVehiclesStopAction());
      dispatch(removeSelectedVehicleAction());
    }
  };
  return (
    <ButtonIconSwitch
      iconName="scooter"
      backgroundColor={Colors.layer.floor1}
      value={isPolling}
      accessibilityLabel={formatMessage({id: $tk.vehicleStatuses.collected})}
      style={styles.switch}
      onChange={toggle}
      testID={ids.switchVehiclesButton}
    />
  );
}

function SpotErrorDialogs() {
  const dispatch = useDispatch();
  const markAsFullError = useSelector(selectIsSpotMarkAsFullError);
  const lockError = useSelector(selectIsSpotLockError);
  const unlockError = useSelector(selectIsSpotUnlockError);
  return (
    <>
      <DismissibleErrorDialog error={markAsFullError} onDismiss={() => dispatch(dismissMarkSpotAsFullErrorAction())} />
      <DismissibleErrorDialog error={lockError} onDismiss={() => dispatch(dismissLockSpotErrorAction())} />
      <DismissibleErrorDialog error={unlockError} onDismiss={() => dispatch(dismissUnlockSpotErrorAction())} />
    </>
  );
}

function ScanAndLockSpotButtons() {
  const navigation = useNavigation();
  const {formatMessage} = useIntl();
  const isSpotListed = useSelector(selectSelectedSpotDetailsFromList) !== null;
  const isSpotLocked = useSelector(selectIsSelectedSpotLockedByUser);
  const scanButtonProps = {
    iconName: 'qr-code',
    onPress: () => navigation.navigate('DeploySessionScannerScreen'),
    testID: $tid.components.VehicleActionButton.scanButton,
  } as const;
  // Without a selected spot to lock or unlock, show only the scan button. A locked spot can be unlocked even if a
  // filter has removed it from the list.
  if (!isSpotListed && !isSpotLocked) {
    return <ButtonLarge {...scanButtonProps} isHighlight intlId={$tk.global.scan} color={Colors.bg.promoPrimary} />;
  }
  return (
    <View style={styles.spotControls}>
      <ButtonIcon
        {...scanButtonProps}
        accessibilityLabel={formatMessage({id: $tk.global.scan})}
        iconTint={Colors.white}
        iconBackgroundColor={Colors.bg.promoPrimary}
      />
      <SpotLockUnlockButton style={styles.lock} />
    </View>
  );
}

export function DeploySessionMapScreen() {
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<AppParamList, 'DeploySessionMapScreen'>>();
  const {bottom} = useSafeAreaInsets();
  const isSpotLocked = useSelector(selectHasAnyLockedSpot);
  const hasVehicleToLock = useSelector(selectHasDeploySessionVehicleToLock);
  const [isSpotSearchVisible, setIsSpotSearchVisible] = useState(false);
  // The worker may return to the list of scanned vehicles to lock them.
  usePreventReload(hasVehicleToLock);
  return (
    <MapProvider>
      <StatusBar themeBehaviour="default" />
      <View style={mapScreenStyle.screen} testID={ids.view}>
        <DeploymentSessionMap
          zoomToObject={params?.zoomToObject}
          isSpotLocked={isSpotLocked}
          setIsSpotSearchVisible={setIsSpotSearchVisible}
        />
        <FloatingAppBar accent={Accent.DARK} headingType={ScreenTitleType.Deployment} leftButton="menu">
          <CollectedVehiclesSwitch />
        </FloatingAppBar>
        <PhotosPreview />
        <View style={[styles.allPhotos, {bottom: bottom + 86}]}>
          <ButtonLarge
            isHighlight
            iconName="photo-filled"
            intlId={$tk.views.DeploySessionMapScreen.allPhotosLabel}
            titleFontType="BodyMAccent"
            titleSize={14}
            color={Colors.layer.floor1}
            textColor={Colors.content.primary}
            onPress={() => navigation.navigate('DeployGalleryPhotosScreen')}
          />
        </View>
        <View style={mapScreenStyle.container}>
          <DeploySessionBottomSheet
            isSpotSearchVisible={isSpotSearchVisible}
            setIsSpotSearchVisible={setIsSpotSearchVisible}
          />
        </View>
        <View style={[styles.scan, {bottom: bottom + 8}]}>
          <ScanAndLockSpotButtons />
        </View>
        <NewSpotsAvailableNotificationConsumer />
        <SpotMarkedAsFullNotificationConsumer />
        <UnlockTopOverlay />
        <RingTopOverlay />
        <RingErrorDialog />
        <SpotErrorDialogs />
        <MainActionDialogs />
      </View>
    </MapProvider>
  );
}

const styles = StyleSheet.create({
  // Keeps the switch small, to leave room for the title on narrow phones.
  switch: {paddingHorizontal: 12, gap: 8},
  // Keeps the button on top of the sheet.
  scan: {position: 'absolute', left: 12, right: 12, zIndex: 1, elevation: 4, pointerEvents: 'box-none'},
  // Don't set `zIndex` here, so that the open sheet covers this button.
  allPhotos: {position: 'absolute', right: 12, width: 160},
  spotControls: {flexDirection: 'row', gap: 8},
  lock: {flex: 1},
});
