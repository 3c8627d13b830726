import {useDispatch, useSelector} from 'react-redux';

import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {loadBatteryIssueListAsyncAction} from '../../../rdx/batteryInventory/batteryStates/actions';
import {
  selectBatteriesToChangeApiPayload,
  selectBatteryIssueListRequestError,
  selectIsBatteryIssueListRequestInProgress,
} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {useMount} from '../../../utils/hooks/useMount';
import {useSendToServiceAction} from '../useSendAction';
import {BatteryIssueForm} from './BatteryIssueForm';
import {BatterySendScreen, formSendOptions} from './BatterySendScreen';

export function BatteriesToServiceSendScreen() {
  const dispatch = useDispatch();
  const batteries = useSelector(selectBatteriesToChangeApiPayload);
  const isLoading = useSelector(selectIsBatteryIssueListRequestInProgress);
  const loadError = useSelector(selectBatteryIssueListRequestError);
  const send = useSendToServiceAction(formSendOptions);
  const cancelLoad = () => void dispatch(loadBatteryIssueListAsyncAction.cancel());
  useMount(() => {
    const [battery, ...others] = batteries;
    if (battery && !others.length) {
      dispatch(loadBatteryIssueListAsyncAction.request({battery_id: battery.battery_id}));
    }
    return cancelLoad;
  });
  return (
    <BatterySendScreen
      headingIntlId={$tk.views.BatteryInventorySpecifyServiceIssueScreen.title}
      successTexts={$tk.views.BatteryInventorySendToServiceSuccessDialog}
      send={send}
      loadError={loadError}
      onLoadErrorDismiss={cancelLoad}
    >
      {isSubmitted => (
        <>
          <BatteryIssueForm
            isSubmitted={isSubmitted}
            onSubmit={({issueTypes, comment, requiresExternalService}) =>
              send.action(batteries, issueTypes, comment, requiresExternalService)
            }
          />
          {isLoading && <LoadingOverlay />}
        </>
      )}
    </BatterySendScreen>
  );
}
