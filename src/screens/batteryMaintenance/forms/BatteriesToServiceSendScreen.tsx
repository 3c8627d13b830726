import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import {loadBatteryIssueListAsyncAction} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChangeApiPayload,
  selectBatteryIssueList,
  selectBatteryIssueListRequestError,
  selectIsBatteryIssueListRequestInProgress,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {useMount} from '../../../utils/hooks/useMount';
import {useSendToServiceAction} from '../useChangeBatteryStates';
import {BatteryExternalServiceBottomModal} from './BatteryExternalServiceBottomModal';
import {BatteryStateChangeFormScreen} from './BatteryStateChangeFormScreen';

export function BatteriesToServiceSendScreen() {
  const dispatch = useDispatch();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const issues = useSelector(selectBatteryIssueList) ?? [];
  const isLoading = useSelector(selectIsBatteryIssueListRequestInProgress);
  const loadError = useSelector(selectBatteryIssueListRequestError);
  const send = useSendToServiceAction({cleanupOnUnmount: false});
  const [formData, setFormData] = useState<{issueTypes: BatteryIssueType[]; comment: string} | null>(null);
  const cancelLoad = () => void dispatch(loadBatteryIssueListAsyncAction.cancel());
  useMount(() => {
    const [battery, ...others] = batteries;
    if (battery && !others.length) {
      dispatch(loadBatteryIssueListAsyncAction.request({battery_id: battery.battery_id}));
    }
    return cancelLoad;
  });
  const confirm = (isFixedLocally: boolean) => {
    // Ignore further presses while the dialog slides out.
    if (!formData) return;
    setFormData(null);
    send.action(batteries, formData.issueTypes, formData.comment, !isFixedLocally);
  };
  return (
    <>
      <BatteryStateChangeFormScreen
        headingIntlId={$tk.views.BatteryInventorySpecifyServiceIssueScreen.title}
        submitIntlId={$tk.global.batteryActions.sendToService}
        successIntlIds={$tk.views.BatteryInventorySendToServiceSuccessDialog}
        options={issues.map(({type, type_name}) => ({value: type, label: type_name}))}
        isLoading={isLoading}
        loadError={loadError}
        onLoadErrorDismiss={cancelLoad}
        onSubmit={(issueTypes, comment) => setFormData({issueTypes, comment})}
        send={send}
      />
      <BatteryExternalServiceBottomModal
        isVisible={!!formData}
        onBackPress={() => setFormData(null)}
        onConfirm={confirm}
      />
    </>
  );
}
