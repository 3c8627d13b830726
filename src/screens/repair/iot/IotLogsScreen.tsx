import {type RouteProp, useFocusEffect, useNavigation, useRoute} from '@react-navigation/native';
import {useCallback} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../../components/screen/AppScreen';
import {Separator} from '../../../components/screen/Separator';
import {
  dismissIotLogsRequestErrorAction,
  startPollingIotLogsAction,
  stopPollingIotLogsAction,
} from '../../../rdx/service/iotLogs/actions';
import {
  selectIotErrors,
  selectIotLogsRequestError,
  selectIotStatus,
  selectIsIotStatusLoading,
} from '../../../rdx/service/iotLogs/selectors';
import {Spinner, Text} from '../../../uikit';
import {IotDisconnectedIllustration} from './IotDisconnectedIllustration';
import {IotLogsListItem} from './IotLogsListItem';
import {IotStatusOverview} from './IotStatusOverview';

const intlIds = $tk.views.IotLogs;

/** Shows the status and errors of the IoT module. Polls for updates while the screen is focused. */
export function IotLogsScreen() {
  const navigation = useNavigation();
  const {uuid, iotId} = useRoute<RouteProp<AppParamList, 'IotLogsScreen'>>().params;
  const dispatch = useDispatch();
  const status = useSelector(selectIotStatus);
  const log = useSelector(selectIotErrors);
  const isLoading = useSelector(selectIsIotStatusLoading);
  const error = useSelector(selectIotLogsRequestError);
  useFocusEffect(
    useCallback(() => {
      // The repair card sends the same request but doesn't show its errors. Reset an error from the card's request,
      // otherwise it would appear on this screen.
      dispatch(dismissIotLogsRequestErrorAction());
      dispatch(startPollingIotLogsAction({vehicle_uuid: uuid}));
      return () => void dispatch(stopPollingIotLogsAction({vehicle_uuid: uuid}));
    }, [dispatch, uuid]),
  );
  const hasStatus = status !== undefined && Object.keys(status).length > 0;
  const hasLog = Boolean(log?.length);
  return (
    <AppScreen navigation={navigation} headingIntlId={intlIds.title}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text type="HeadingXS">{uuid}</Text>
        {hasStatus && <IotStatusOverview iotId={iotId} status={status} />}
        {hasStatus && hasLog && <Separator noPadding />}
        {hasLog && (
          <View>
            {log!.map((item, index) => (
              <IotLogsListItem
                // The log can contain the same error several times, so `errorKey` isn't unique.
                key={index}
                item={item}
                onPress={() => navigation.navigate('IotLogsDetailsScreen', {errorKey: item.errorKey})}
              />
            ))}
          </View>
        )}
        {!hasStatus && !hasLog && (
          <View style={styles.empty}>
            {status ? (
              <>
                <IotDisconnectedIllustration />
                <Text type="BodyMRegular" intlId={intlIds.noLogsFound} />
              </>
            ) : (
              isLoading && <Spinner size={36} />
            )}
          </View>
        )}
      </ScrollView>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissIotLogsRequestErrorAction())} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, gap: 12, paddingHorizontal: 24, paddingVertical: 16},
  empty: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16},
});
