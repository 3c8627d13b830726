/*
 * Checks at the moment of the press whether the repair can move on to its summary. Missing spare
 * parts and unresolved issues each open a dialog whose button runs the matching callback, and the
 * summary opens only if neither is found.
 */
import {useNavigation} from '@react-navigation/native';
import {useStore} from 'react-redux';

import {useErrorDialog} from '../../../components/dialogs/useErrorDialog';
import type {RootState} from '../../../rdx/rootState';
import {
  selectIsAnySparePartMissing,
  selectIsVehicleServiced,
  selectReportedVehicle,
} from '../../../rdx/service/vehicleAndReports/selectors';

const intlIds = $tk.views.RepairCardScreen.failureDialog;

interface OpenEndRepairSummaryOptions {
  onMissingSpareParts: () => void;
  onUnresolvedIssues: () => void;
}

/** Returns a function that opens the repair summary, or shows what still has to be done before the repair can end. */
export function useOpenEndRepairSummary({onMissingSpareParts, onUnresolvedIssues}: OpenEndRepairSummaryOptions) {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const {showErrorDialog} = useErrorDialog();
  // The first argument is null because the texts are given here instead of coming from an error.
  const showObstacle = ({title, message}: {title: string; message: string}, onButtonPress: () => void) =>
    showErrorDialog(null, {
      titleIntlId: title,
      messageIntlId: message,
      buttonIntl: $tk.actions.dismiss,
      onButtonPress,
    });
  return () => {
    const state = store.getState();
    if (!selectReportedVehicle(state)) return;
    // Missing parts take precedence: if issues are unresolved too, only the parts dialog appears,
    // and the issues come up on a later press.
    if (selectIsAnySparePartMissing(state)) {
      showObstacle(intlIds.endRepairMissingSpareParts, onMissingSpareParts);
    } else if (selectIsVehicleServiced(state)) {
      navigation.navigate('EndRepairSummaryScreen');
    } else {
      showObstacle(intlIds.endRepairUnresolvedIssues, onUnresolvedIssues);
    }
  };
}
