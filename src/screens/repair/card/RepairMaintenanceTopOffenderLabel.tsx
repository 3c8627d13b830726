/*
 * Shows an alert label while the store marks the vehicle as a maintenance top offender, and
 * renders nothing otherwise.
 */
import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {MessageLabel} from '../../../components/rows/MessageLabel';
import {selectIsMaintenanceTopOffender} from '../../../rdx/service/vehicleAndReports/selectors';
import {Colors} from '../../../uikit';

export function RepairMaintenanceTopOffenderLabel() {
  const isTopOffender = useSelector(selectIsMaintenanceTopOffender);
  return isTopOffender ? (
    <MessageLabel
      iconName="alert"
      intlId={$tk.views.RepairCardScreen.maintenanceTopOffender}
      backgroundColor={Colors.bg.dangerSecondary}
      textColor={Colors.content.dangerPrimary}
      style={styles.label}
    />
  ) : null;
}

/**
 * The margin belongs to the label, so no gap is left when it's hidden.
 */
const styles = StyleSheet.create({label: {marginBottom: 16}});
