/*
 * Supplies the press handler for ending a repair. A serviced vehicle leads to the summary screen;
 * otherwise a dialog opens, and its button runs onUnresolvedIssues.
 */
import {useNavigation} from '@react-navigation/native';
import {useStore} from 'react-redux';

import {useErrorDialog} from '../../../components/dialogs/useErrorDialog';
import type {RootState} from '../../../rdx/rootState';
import {selectIsVehicleServiced, selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';

const texts = $tk.views.RepairCardScreen.failureDialog;

/** Leads to the summary, or tells what is still to be done. */
export function useEndRepair({onUnresolvedIssues}: {onUnresolvedIssues: () => void}) {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const {showErrorDialog} = useErrorDialog();
  return () => {
    // Reading the store on the press gives the decision the current state, without a render for
    // each change.
    const state = store.getState();
    // Without a reported vehicle, the press does nothing.
    if (!selectReportedVehicle(state)) return;
    if (selectIsVehicleServiced(state)) {
      navigation.navigate('EndRepairSummaryScreen');
    } else {
      showErrorDialog(null, {
        titleIntlId: texts.endRepairUnresolvedIssues.title,
        messageIntlId: texts.endRepairUnresolvedIssues.message,
        buttonIntl: $tk.actions.dismiss,
        onButtonPress: onUnresolvedIssues,
      });
    }
  };
}
