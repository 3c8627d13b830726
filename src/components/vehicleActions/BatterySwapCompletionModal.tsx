import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {dismissBatterySwapSessionCompletedAction} from '../../rdx/collection/swapBattery/actions';
import {selectBatterySwapCompletionNotification} from '../../rdx/collection/swapBattery/selectors';
import {giveUpNavigationAction} from '../../rdx/tasksNavigation/actions';
import {Colors} from '../../uikit';
import {openBatteryReportList} from '../battery/openBatteryReports';
import {BottomModalWithButton} from '../modals/BottomModalWithButton';

/** Shown when the worker has used the last battery of the swap session. */
export function BatterySwapCompletionModal() {
  const dispatch = useDispatch();
  const notification = useSelector(selectBatterySwapCompletionNotification);
  const [isVisible, setIsVisible] = useState(false);
  // Keep showing the same text until the modal has slid out, even if the notification in the store changes.
  const [shown, setShown] = useState(notification);
  if (notification && !isVisible) {
    setIsVisible(true);
    setShown(notification);
  }
  const close = () => {
    dispatch(dismissBatterySwapSessionCompletedAction());
    setIsVisible(false);
  };
  return (
    <BottomModalWithButton
      isVisible={isVisible}
      iconName="check"
      iconBackgroundColor={Colors.bg.positivePrimary}
      title={shown?.title}
      description={shown?.text}
      buttonPrimaryTitleIntl={$tk.views.SwapCompletedDialog.button}
      buttonPrimaryIconName="task-collect"
      onButtonPrimaryPress={() => {
        close();
        // Without batteries, the navigation from one swap to the next is over.
        dispatch(giveUpNavigationAction());
        openBatteryReportList();
      }}
      buttonSecondaryTitleIntl={$tk.actions.dismiss}
      onButtonSecondaryPress={close}
    />
  );
}
