import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import difference from 'lodash/difference';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import type {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import {loadBatteryIssueListAsyncAction} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteryIssueListState,
  selectIsBatteryIssueListRequestInProgress,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {batteryIssueInspectAsyncAction} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryInspectIssueRequestState,
  selectIsBatteryIssueInspectInProgress,
  selectIsBatteryIssueInspectSuccessful,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {FooterWithSubmitButton} from '../FooterWithSubmitButton';
import {BatteryIssuesSelect} from './BatteryIssuesSelect';
import {useBatteryDetailsForService} from './useBatteryDetailsForService';

interface IssueChanges {
  added: BatteryIssueType[];
  dropped: BatteryIssueType[];
}

/** Lets the mechanic report new issues for a battery and reject existing ones. */
export function BatteryRepairIssuesScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {
    params: {scannedBatteryCode},
  } = useRoute<RouteProp<AppParamList, 'BatteryMaintenanceRepairIssuesScreen'>>();
  const {details} = useBatteryDetailsForService(scannedBatteryCode);
  const batteryId = details?.battery_state.battery_id;
  const current = (details?.battery_issues ?? []).map(({type}) => type);
  // Store the changes instead of the selection, because a reload may add or remove issues that the mechanic hasn't
  // touched.
  const [changes, setChanges] = useState<IssueChanges>({added: [], dropped: []});
  const added = difference(changes.added, current);
  const dropped = current.filter(type => changes.dropped.includes(type));
  const selected = [...difference(current, dropped), ...added];

  const loadRequest = useSelector(selectBatteryIssueListState);
  const isLoading = useSelector(selectIsBatteryIssueListRequestInProgress);
  const submitRequest = useSelector(selectBatteryInspectIssueRequestState);
  const isInProgress = useSelector(selectIsBatteryIssueInspectInProgress);
  const isDone = useSelector(selectIsBatteryIssueInspectSuccessful);
  useEffect(() => {
    if (batteryId) dispatch(loadBatteryIssueListAsyncAction.request({battery_id: batteryId}));
  }, [batteryId, dispatch]);
  useUnmount(() => {
    dispatch(loadBatteryIssueListAsyncAction.cancel());
    dispatch(batteryIssueInspectAsyncAction.cancel());
  });
  useRequestStateEffect({
    requestState: loadRequest,
    onErrorDismiss: () => {
      dispatch(loadBatteryIssueListAsyncAction.cancel());
      navigation.goBack();
    },
  });
  useRequestStateEffect({
    requestState: submitRequest,
    onErrorDismiss: () => dispatch(batteryIssueInspectAsyncAction.cancel()),
  });
  const submit = () => {
    if (!batteryId || isInProgress) return;
    dispatch(
      batteryIssueInspectAsyncAction.request({
        battery_id: batteryId,
        reported_issue_types: added,
        rejected_issue_types: dropped,
      }),
    );
  };
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.BatteryMaintenanceRepairIssuesScreen.title}>
      <View style={styles.content}>
        <View style={styles.list}>
          <BatteryIssuesSelect
            selected={selected}
            onChange={types => setChanges({added: difference(types, current), dropped: difference(current, types)})}
            disabled={isInProgress || isDone}
          />
        </View>
        <FooterWithSubmitButton
          isDone={isDone}
          isInProgress={isInProgress}
          isDisabled={!added.length && !dropped.length}
          submitIntlId={added.length ? $tk.actions.submitNumber : $tk.actions.submit}
          submitIntlValues={{number: added.length}}
          onSubmitPress={submit}
        />
        {isLoading && <LoadingOverlay />}
      </View>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}, list: {flex: 1, paddingHorizontal: 24}});
