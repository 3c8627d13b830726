import {StyleSheet, View} from 'react-native';

import {VehicleIssueCategoryId as Category} from '../../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import {VehicleIssueSubcategoryId as Subcategory} from '../../gen/didodoVazaz/enums/VehicleIssueSubcategoryId';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {Colors} from '../../uikit';
import {ImageContainer} from '../media/ImageContainer';
import {useIsDarkMode} from '../screen/useIsDarkMode';
import {
  BatteryHatchIssueIcon,
  BatterySystemIssueIcon,
  BrakesSystemIssueIcon,
  CosmeticDamageAndWaterIssueIcon,
  GenericIssueIcon,
  HandlebarAndThrottleIssueIcon,
  IotAndDisplayIssueIcon,
  type IssueIconComponent,
  LicensePlateAndRegulatoryItemsIssueIcon,
  LightsAndReflectorsIssueIcon,
  MainFrameAndForkIssueIcon,
  MudguardsIssueIcon,
  QrCodeIssueIcon,
  ScreenStillBlockedIssueIcon,
  WheelsAndTiresIssueIcon,
} from './issueIcons';

const categoryIcons: Partial<Record<Category, IssueIconComponent>> = {
  [Category.BATTERY_SYSTEM]: BatterySystemIssueIcon,
  [Category.BRAKES_SYSTEM]: BrakesSystemIssueIcon,
  [Category.COSMETIC_DAMAGE_AND_WATER]: CosmeticDamageAndWaterIssueIcon,
  [Category.HANDLEBAR_AND_THROTTLE]: HandlebarAndThrottleIssueIcon,
  [Category.IOT_AND_DISPLAY]: IotAndDisplayIssueIcon,
  [Category.LICENSE_PLATE_AND_REGULATORY_ITEMS]: LicensePlateAndRegulatoryItemsIssueIcon,
  [Category.LIGHTS_AND_REFLECTORS]: LightsAndReflectorsIssueIcon,
  [Category.MAIN_FRAME_AND_FORK]: MainFrameAndForkIssueIcon,
  [Category.MUDGUARDS]: MudguardsIssueIcon,
  [Category.QR_CODE]: QrCodeIssueIcon,
  [Category.WHEELS_AND_TIRES]: WheelsAndTiresIssueIcon,
};

const subcategoryIcons: Partial<Record<Subcategory, IssueIconComponent>> = {
  [Subcategory.CANT_CLOSE_HATCH]: BatteryHatchIssueIcon,
  [Subcategory.CANT_INSERT_BATTERY]: BatteryHatchIssueIcon,
  [Subcategory.HATCH_CLOSED_SCREEN_STILL_BLOCKED]: ScreenStillBlockedIssueIcon,
  [Subcategory.BATTERY_UNLOCKED_SCREEN_STILL_BLOCKED]: ScreenStillBlockedIssueIcon,
};

type IssueImageFields = Pick<
  VehicleIssueToReport,
  | 'vehicle_issue_category_id'
  | 'vehicle_issue_category_image_url'
  | 'vehicle_issue_subcategory_id'
  | 'vehicle_issue_subcategory_image_url'
>;

/**
 * Prefers the subcategory's image to the category's image. For each of them, prefers an image from the server to a
 * built-in icon.
 */
function getIssueImageOrIcon(issue: IssueImageFields): {url: string} | {Icon: IssueIconComponent} {
  const {vehicle_issue_subcategory_id: subcategoryId, vehicle_issue_category_id: categoryId} = issue;
  if (issue.vehicle_issue_subcategory_image_url) return {url: issue.vehicle_issue_subcategory_image_url};
  const SubcategoryIcon = subcategoryId && subcategoryIcons[subcategoryId];
  if (SubcategoryIcon) return {Icon: SubcategoryIcon};
  if (issue.vehicle_issue_category_image_url) return {url: issue.vehicle_issue_category_image_url};
  return {Icon: categoryIcons[categoryId] ?? GenericIssueIcon};
}

export function VehicleIssueIcon({issue}: {issue: IssueImageFields}) {
  const isDark = useIsDarkMode();
  const image = getIssueImageOrIcon(issue);
  if ('url' in image) return <ImageContainer imageUrl={image.url} style={styles.photo} />;
  return (
    <View style={styles.icon}>
      <image.Icon stroke={isDark ? Colors.content.primary : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  photo: {
    width: '100%',
    height: 100,
    borderRadius: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  icon: {height: 50, marginTop: 8, alignItems: 'center', justifyContent: 'center'},
});
