import {StyleSheet, View} from 'react-native';

import {getBackendValueMessageId} from '../../i18n/getBackendValueMessageId';
import {ReportStatus} from '../../rdx/batteryInventory/reports/types';
import {Colors, Icon, type IconName, Text} from '../../uikit';

interface StatusLabelStyle {
  iconName: IconName;
  backgroundColor: string;
  iconColor: string;
  textColor: string;
}

const labelStyleByStatus: Record<ReportStatus, StatusLabelStyle> = {
  [ReportStatus.PENDING]: {
    iconName: 'clock',
    backgroundColor: Colors.bg.neutralSecondary,
    iconColor: Colors.content.primary,
    textColor: Colors.content.primary,
  },
  [ReportStatus.CONFIRMED]: {
    iconName: 'check-circle-filled',
    backgroundColor: Colors.bg.actionSecondary,
    iconColor: Colors.content.actionPrimary,
    textColor: Colors.content.actionPrimary,
  },
  [ReportStatus.UPDATED]: {
    iconName: 'alert',
    backgroundColor: Colors.bg.dangerSecondary,
    iconColor: Colors.content.dangerPrimary,
    textColor: Colors.bg.dangerPrimary,
  },
};

export function StatusLabel({status}: {status: ReportStatus}) {
  // The server may add a status later.
  const {iconName, backgroundColor, iconColor, textColor} =
    labelStyleByStatus[status] ?? labelStyleByStatus[ReportStatus.PENDING];
  return (
    <View style={[styles.label, {backgroundColor}]}>
      <Icon name={iconName} size={18} color={iconColor} />
      <Text
        color={textColor}
        style={styles.text}
        intlId={getBackendValueMessageId($tk.views.BatteryInventoryReportsList.item.status, status)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginTop: 8,
    paddingVertical: 4,
    paddingLeft: 6,
    paddingRight: 10,
    borderRadius: 100,
  },
  text: {fontSize: 14},
});
