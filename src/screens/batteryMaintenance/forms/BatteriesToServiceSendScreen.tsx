import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import type {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import {loadBatteryIssueListAsyncAction} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChangeApiPayload,
  selectBatteryIssueListRequestError,
  selectIsBatteryIssueListRequestInProgress,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {useMount} from '../../../utils/hooks/useMount';
import {BatteryIssuesSelect} from '../BatteryIssuesSelect';
import {useSendToServiceAction} from '../useChangeBatteryStates';
import {BatteryExternalServiceBottomModal} from './BatteryExternalServiceBottomModal';
import {BatteryOptionsForm} from './BatteryOptionsForm';
import {BatteryStateChangeFormLayout, keepStateOnUnmountOptions} from './BatteryStateChangeFormLayout';

export function BatteriesToServiceSendScreen() {
  const dispatch = useDispatch();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const isLoading = useSelector(selectIsBatteryIssueListRequestInProgress);
  const loadError = useSelector(selectBatteryIssueListRequestError);
  const send = useSendToServiceAction(keepStateOnUnmountOptions);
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
      <BatteryStateChangeFormLayout
        headingIntlId={$tk.views.BatteryInventorySpecifyServiceIssueScreen.title}
        successIntlIds={$tk.views.BatteryInventorySendToServiceSuccessDialog}
        send={send}
        loadError={loadError}
        onLoadErrorDismiss={cancelLoad}
      >
        {isSubmitted => (
          <>
            <BatteryOptionsForm<BatteryIssueType>
              isSubmitted={isSubmitted}
              renderSelect={props => <BatteryIssuesSelect {...props} />}
              submitIntlId={$tk.global.batteryActions.sendToService}
              onSubmit={(issueTypes, comment) => setFormData({issueTypes, comment})}
            />
            {isLoading && <LoadingOverlay />}
          </>
        )}
      </BatteryStateChangeFormLayout>
      <BatteryExternalServiceBottomModal
        isVisible={!!formData}
        onBackPress={() => setFormData(null)}
        onConfirm={confirm}
      />
    </>
  );
}
