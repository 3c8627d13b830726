import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../uikit';

export const ScreenTitleType = {
  Navigation: 'navigation',
  Collection: 'collection',
  CheckIn: 'checkIn',
  CheckOut: 'checkOut',
  AddSpareParts: 'addSpareParts',
  RemoveSpareParts: 'removeSpareParts',
  Arrival: 'arrival',
  Repair: 'repair',
  Maintenance: 'maintenance',
  Deployment: 'deployment',
  DeploySession: 'deploySession',
  Inspect: 'inspect',
  SafetyCheck: 'safetyCheck',
  QRPlateReplacement: 'QRPlateReplacement',
  ManageOnHold: 'manageOnHold',
  LicensePlateReplacement: 'licensePlateReplacement',
  ManageTransit: 'manageTransit',
  ResponsibilityAreas: 'responsibilityAreas',
  OfficialsInspection: 'officialsInspection',
} as const;
export type ScreenTitleType = (typeof ScreenTitleType)[keyof typeof ScreenTitleType];

/** Types that aren't listed are for camera screens. Their titles are shown without a background. */
const titleBackgroundColorByType: Partial<Record<ScreenTitleType, string>> = {
  navigation: Colors.bg.promoPrimary,
  collection: Colors.bg.positivePrimary,
  repair: Colors.bg.dangerPrimary,
  maintenance: Colors.bg.dangerPrimary,
  deployment: Colors.bg.promoPrimary,
  inspect: Colors.bg.warningPrimary,
  safetyCheck: Colors.bg.positivePrimary,
  responsibilityAreas: Colors.bg.positivePrimary,
  officialsInspection: Colors.bg.warningPrimary,
};

/** Colored label that shows which flow the worker is in, such as collection or repair. */
export const ScreenTitle = ({type}: {type: ScreenTitleType}) => (
  <View style={[styles.pill, {backgroundColor: titleBackgroundColorByType[type]}]}>
    <Text type="BodyMAccent" color={Colors.white} numberOfLines={1} intlId={`screenTitles.${type}`} />
  </View>
);

const styles = StyleSheet.create({
  pill: {flexShrink: 1, borderRadius: 100, paddingVertical: 4, paddingHorizontal: 12},
});
