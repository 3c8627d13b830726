import type {StyleProp, ViewStyle} from 'react-native';

import {VehicleTaskCriteriaName} from '../../gen/didodoVazaz/enums/VehicleTaskCriteriaName';
import {VehicleTaskState} from '../../gen/didodoVazaz/enums/VehicleTaskState';
import {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {ChargerConfiguration} from '../../gen/didodoVazaz/records/ChargerConfiguration';
import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {VehicleTask} from '../../gen/didodoVazaz/records/VehicleTask';
import {Colors} from '../../uikit/colors/Colors';
import type {IconName} from '../../uikit/icon/Icon';

/** Configuration of the button for a vehicle task. */
export interface VehicleTaskAction {
  /** Buttons are sorted by this number, lowest first. Buttons without a number come last. */
  order?: number;
  /** ID of the label. If several tasks have the same label, only one button is shown. */
  nameIntlId: string;
  testID: string;
  color: string;
  textColor?: string;
  iconName?: IconName;
  /** Undefined if the caller doesn't support the action. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface VehicleTaskIntentHandlers {
  onCollectIntent?: () => void;
  onSwapIntent?: () => void;
  onRebalanceIntent?: () => void;
  onRebalanceInProgressIntent?: () => void;
  onSwapCancel?: () => void;
  onLicensePlateReplacementIntent?: () => void;
  onOnStreetRepairIntent?: () => void;
}

export interface VehicleTaskActionProps extends VehicleTaskIntentHandlers {
  /** Name of the screen that shows the button. Only needed if a task has a different button on that screen. */
  screen?: string;
  chargerConfiguration: ChargerConfiguration | null;
  vehicleDetails: VehicleDetailsRecord;
  vehicleTask: VehicleTask;
}

type VehicleTaskActionFactory = (props: VehicleTaskActionProps) => VehicleTaskAction | undefined;

const intlIds = $tk.views.VehicleTaskActions;
const testIds = $tid.components.VehicleActionButton;
const narrowPaddingStyle = {paddingHorizontal: 16};

const isInProgress = ({state}: VehicleTask) => state === VehicleTaskState.IN_PROGRESS;

const createCollectButtonConfig: VehicleTaskActionFactory = ({vehicleTask, onCollectIntent}) =>
  isInProgress(vehicleTask)
    ? undefined
    : {
        order: 0,
        nameIntlId: intlIds.collect,
        testID: testIds.collectButton,
        color: Colors.content.actionSecondary,
        iconName: 'scooter-collect',
        onPress: onCollectIntent,
      };

const createReplaceLicensePlateButtonConfig: VehicleTaskActionFactory = ({onLicensePlateReplacementIntent}) => ({
  order: 1,
  nameIntlId: intlIds.licence_plate_replacement,
  testID: testIds.licensePlateButton,
  color: Colors.purple900,
  iconName: 'qr-code',
  onPress: onLicensePlateReplacementIntent,
  style: narrowPaddingStyle,
});

const createRebalanceButtonConfig: VehicleTaskActionFactory = ({
  chargerConfiguration,
  vehicleTask,
  onCollectIntent,
  onRebalanceIntent,
  onRebalanceInProgressIntent,
}) => {
  if (!isInProgress(vehicleTask)) {
    return {
      order: 2,
      nameIntlId: intlIds.rebalance,
      testID: testIds.rebalanceButton,
      color: Colors.content.actionSecondary,
      iconName: 'route',
      onPress: onCollectIntent,
    };
  }
  const isDeploymentOnly =
    chargerConfiguration?.rebalance_in_deployment_only ||
    vehicleTask.open_criteria_reasons?.some(
      ({criteria}) => criteria === VehicleTaskCriteriaName.LOW_UTILISATION_PREDICTED,
    );
  return {
    order: 0,
    nameIntlId: intlIds.deploy,
    testID: testIds.deployButton,
    color: Colors.content.promoSecondary,
    iconName: 'scooter-deploy',
    onPress: isDeploymentOnly ? onRebalanceInProgressIntent : onRebalanceIntent,
  };
};

const createSwapBatteryButtonConfig: VehicleTaskActionFactory = ({
  screen,
  vehicleTask,
  vehicleDetails,
  onSwapIntent,
  onSwapCancel,
}) => {
  if (isInProgress(vehicleTask) && screen === 'VehicleTaskDescriptionScreen') {
    return {
      nameIntlId: intlIds.battery_swap_cancel,
      testID: $tid.screens.VehicleTaskDescriptionScreen.cancelSwap,
      color: Colors.content.actionSecondary,
      iconName: 'reserve-no',
      onPress: onSwapCancel,
    };
  }
  const isForced = vehicleDetails.is_force_battery_compartment_open_enabled;
  return {
    order: 1,
    nameIntlId: isForced ? intlIds.battery_swap_iot_error : intlIds.battery_swap,
    testID: testIds.batterySwapButton,
    color: isForced ? Colors.content.dangerSecondary : Colors.bg.warningPrimary,
    textColor: Colors.white,
    iconName: 'battery-replaceable',
    onPress: onSwapIntent,
    style: narrowPaddingStyle,
  };
};

const createRepairOnStreetButtonConfig: VehicleTaskActionFactory = ({onOnStreetRepairIntent}) => ({
  order: 1,
  nameIntlId: intlIds.on_street_repair,
  testID: testIds.onStreetRepairButton,
  color: Colors.content.primary,
  textColor: Colors.content.primaryInverted,
  iconName: 'repair',
  onPress: onOnStreetRepairIntent,
});

/** Functions that create the button for a task, keyed by task type. Types that aren't listed have no button. */
export const actionsConfig: Partial<Record<string, VehicleTaskActionFactory>> = {
  [VehicleTaskType.SEARCH]: createCollectButtonConfig,
  [VehicleTaskType.COLLECT]: createCollectButtonConfig,
  [VehicleTaskType.LICENCE_PLATE_REPLACEMENT]: createReplaceLicensePlateButtonConfig,
  [VehicleTaskType.REBALANCE]: createRebalanceButtonConfig,
  [VehicleTaskType.BATTERY_SWAP]: createSwapBatteryButtonConfig,
  [VehicleTaskType.ON_STREET_REPAIR]: createRepairOnStreetButtonConfig,
};
