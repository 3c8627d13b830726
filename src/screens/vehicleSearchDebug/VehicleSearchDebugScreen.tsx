import {DrawerActions, useNavigation} from '@react-navigation/native';
import {setStringAsync} from 'expo-clipboard';
import {useEffect, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {TouchableArea} from '../../components/buttons/TouchableArea';
import {AppScreen} from '../../components/screen/AppScreen';
import {Separator} from '../../components/screen/Separator';
import {beacons} from '../../platform/beacons/beacons';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {permissions} from '../../platform/permissions';
import {showAlert} from '../../platform/showAlert';
import {startBeaconsSearchingAction, stopBeaconsSearchingAction} from '../../rdx/bluetooth/actions';
import {getIotIdFromBeacon} from '../../rdx/bluetooth/beaconFunctions';
import {selectBeaconList} from '../../rdx/bluetooth/selectors';
import {Colors, Text} from '../../uikit';

const intlIds = $tk.views.VehicleSearchDebugScreen;

const showBluetoothPermissionStatus = async () =>
  showAlert('Auth status', await permissions.checkBluetoothPermission());
const requestBluetoothPermission = () => void permissions.requestBluetoothPermission();

const BeaconSeparator = () => <Separator noPadding style={styles.separator} />;

function BeaconRow({beacon}: {beacon: BeaconDetails}) {
  const json = JSON.stringify(beacon);
  return (
    <TouchableArea onPress={() => setStringAsync(json)}>
      <Text type="BodySRegular">{json}</Text>
    </TouchableArea>
  );
}

/** Lets testers start and stop the beacon search. Shows the beacons from the latest report and those in the store. */
export function VehicleSearchDebugScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const storedBeacons = useSelector(selectBeaconList);
  const [heardText, setHeardText] = useState('');

  useEffect(() => {
    const subscription = beacons.addBeaconsListener(list => setHeardText(JSON.stringify(list)));
    return () => subscription.remove();
  }, []);

  const stopRanging = () => {
    dispatch(stopBeaconsSearchingAction());
    setHeardText('');
  };

  const buttons = [
    {intlId: intlIds.checkAuthButton, onPress: showBluetoothPermissionStatus},
    {intlId: intlIds.requestAuthButton, onPress: requestBluetoothPermission},
    {intlId: intlIds.startRangingButton, onPress: () => dispatch(startBeaconsSearchingAction())},
    {intlId: intlIds.stopRangingButton, onPress: stopRanging},
  ];

  return (
    <AppScreen
      headingIntlId={intlIds.title}
      actionButtonIcon="burger"
      onActionButtonPress={() => navigation.dispatch(DrawerActions.openDrawer())}
    >
      <FlatList
        contentContainerStyle={styles.content}
        data={storedBeacons}
        keyExtractor={beacon => String(getIotIdFromBeacon(beacon))}
        renderItem={({item}) => <BeaconRow beacon={item} />}
        ItemSeparatorComponent={BeaconSeparator}
        ListEmptyComponent={<Text type="BodySRegular" intlId={intlIds.globalBeaconsEmptyPlaceholder} />}
        ListHeaderComponent={
          <>
            <View style={styles.buttons}>
              {buttons.map(button => (
                <ButtonLarge key={button.intlId} color={Colors.bg.positivePrimary} {...button} />
              ))}
            </View>
            <Text type="HeadingXS" style={styles.heading} intlId={intlIds.listenerBeaconsTitle} />
            <Text type="BodySRegular" intlId={heardText ? undefined : intlIds.searchNotActivePlaceholder}>
              {heardText}
            </Text>
            <Text type="HeadingXS" style={styles.heading} intlId={intlIds.globalBeaconsTitle} />
          </>
        }
      />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: 24, paddingBottom: 24},
  buttons: {gap: 8},
  heading: {marginTop: 16},
  separator: {marginVertical: 8},
});
