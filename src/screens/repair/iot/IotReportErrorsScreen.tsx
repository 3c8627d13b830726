import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import {dismissIotErrorsRequestErrorAction, loadIotErrorsInfoAction} from '../../../rdx/service/iotErrors/actions';
import {
  selectServiceIotErrorsInfoError,
  selectServiceIotErrorsInfoIsLoading,
  selectServiceIotErrorsInfoList,
} from '../../../rdx/service/iotErrors/selectors';
import {ListItem} from '../../../uikit';

/** Lists the IoT error codes from a vehicle report, with a description of each error. */
export function IotReportErrorsScreen() {
  const navigation = useNavigation();
  const {uuid, codes} = useRoute<RouteProp<AppParamList, 'IotReportErrorsScreen'>>().params;
  const dispatch = useDispatch();
  const infos = useSelector(selectServiceIotErrorsInfoList);
  const isLoading = useSelector(selectServiceIotErrorsInfoIsLoading);
  const error = useSelector(selectServiceIotErrorsInfoError);
  const infosByCode = new Map(infos?.map(info => [info.code, info]));
  useEffect(() => {
    dispatch(loadIotErrorsInfoAction.request({vehicle_uuid: uuid, codes}));
  }, [dispatch, uuid, codes]);
  const dismissError = () => {
    dispatch(dismissIotErrorsRequestErrorAction());
    navigation.goBack();
  };
  return (
    <AppScreen
      navigation={navigation}
      headingIntlId={$tk.views.IotReportErrors.title}
      headingIntlValues={{uuid, count: codes.length}}
    >
      {/* The loading overlay covers only this view, so the worker can still go back. */}
      <View style={styles.content}>
        <ScrollView contentContainerStyle={styles.list}>
          {codes.map((code, index) => {
            const info = infosByCode.get(code);
            const errorKey = `E${code}`;
            return (
              <ListItem
                // The code alone isn't unique, because a report may contain it twice.
                key={`${code}-${index}`}
                title={errorKey}
                subtitle={info?.description}
                right={info && 'info'}
                interactive={Boolean(info)}
                hideDivider={index === codes.length - 1}
                onPress={info && (() => navigation.navigate('IotLogsDetailsScreen', {errorKey}))}
              />
            );
          })}
        </ScrollView>
        {isLoading && <LoadingOverlay />}
      </View>
      <DismissibleErrorDialog error={error} onDismiss={dismissError} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}, list: {paddingHorizontal: 24}});
