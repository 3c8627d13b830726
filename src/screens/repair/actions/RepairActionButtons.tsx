/*
 * Chooses the footer buttons from the vehicle's state and, where triage comes first, replaces them
 * with a single triage button. useButtonsForVehicleState turns the state and the handlers into
 * button definitions, then RepairActionButtons reads the triage flags from the store and decides
 * which of the two the footer contains. An empty list of definitions hides the whole footer.
 */
import {type ComponentProps, useMemo} from 'react';
import {type StyleProp, type ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {ButtonLargeVerticalPane} from '../../../components/buttons/ButtonLargeVerticalPane';
import {Footer} from '../../../components/screen/Footer';
import {VehicleState} from '../../../gen/didodoVazaz/enums/VehicleState';
import type {VehicleAndReportsState} from '../../../gen/didodoVazaz/records/VehicleAndReportsState';
import type {RootState} from '../../../rdx/rootState';
import {
  selectIsVehicleTriageEnabled,
  selectIsVehicleTriageFetchPending,
  selectIsVehicleTriageStartPending,
  selectVehicleTriageState,
} from '../../../rdx/service/triage/selectors';
import {Button, Colors} from '../../../uikit';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {PauseServiceButton} from './PauseServiceButton';

interface RepairActionHandlers {
  onSendToService?: () => void;
  onStartRepair?: () => void;
  onPauseRepair?: () => void;
  onEndRepair?: () => void;
  onVehicleIsFine?: () => void;
  onAssignTriageComplexity?: () => void;
}

interface RepairActionButtonsProps extends RepairActionHandlers {
  vehicle?: VehicleAndReportsState['vehicle'];
}

type ActionButtonDefinitions = ComponentProps<typeof ButtonLargeVerticalPane>['buttons'];

const intlIds = $tk.views.RepairCardScreen;
const ids = $tid.screens.RepairCardScreen;
const primaryButtonProps = {noShadow: true, color: Colors.content.actionSecondary} as const;

const {WAITING_FOR_SERVICE, WAITING_FOR_DEPLOYMENT, COLLECTED, BEING_SERVICED} = VehicleState;
/**
 * In these states, a pending or missing triage hides the normal buttons. BEING_SERVICED isn't
 * among them, so a running repair can be paused or ended whatever the triage state is.
 */
const statesRequiringTriage: VehicleState[] = [WAITING_FOR_SERVICE, WAITING_FOR_DEPLOYMENT, COLLECTED];

/**
 * Loading a triage and starting one both count as pending, so the triage button has no press
 * handler during either.
 */
const selectIsTriagePending = (state: RootState) =>
  selectIsVehicleTriageFetchPending(state) || selectIsVehicleTriageStartPending(state);
/**
 * Only null counts as missing. An undefined triage state leaves the normal buttons in place.
 */
const selectIsTriageMissing = (state: RootState) =>
  selectIsVehicleTriageEnabled(state) && selectVehicleTriageState(state) === null;

function useButtonsForVehicleState({vehicle, ...handlers}: RepairActionButtonsProps): ActionButtonDefinitions {
  const {onSendToService, onStartRepair, onPauseRepair, onEndRepair, onVehicleIsFine} = handlers;
  // The memoized button below calls its handler through this ref. A new onPauseRepair function
  // therefore doesn't have to be a dependency of the memo, which would change the component's
  // identity.
  const latestOnPause = useLatestRef(onPauseRepair);
  // If this is undefined or 0, no PauseButton is created, and a vehicle being serviced gets only
  // the end button.
  const repairStart = vehicle?.in_state_since;
  // Keep the component's identity stable, also when the vehicle is reloaded. Otherwise, React would remount the button,
  // and a press in progress would be lost.
  const PauseButton = useMemo(
    () =>
      repairStart
        ? ({style}: {style?: StyleProp<ViewStyle>}) => (
            <PauseServiceButton repairStart={repairStart} onPress={() => latestOnPause.current?.()} style={style} />
          )
        : undefined,
    [repairStart, latestOnPause],
  );
  // A missing vehicle ends up in the default case, just like a state without actions.
  switch (vehicle?.state) {
    case COLLECTED:
    case WAITING_FOR_DEPLOYMENT:
      return [
        {
          intlId: intlIds.sendToServiceButtonTitle,
          noShadow: true,
          color: Colors.bg.warningPrimary,
          onPress: onSendToService,
          testID: ids.sendToServiceButton,
        },
        {...primaryButtonProps, intlId: $tk.actions.vehicleIsFine, onPress: onVehicleIsFine},
      ];
    case WAITING_FOR_SERVICE:
      return [
        {
          ...primaryButtonProps,
          intlId: intlIds.startRepairButtonTitle,
          iconName: 'play',
          onPress: onStartRepair,
          testID: ids.startRepairButton,
        },
      ];
    // The list mixes two kinds of entries: PauseButton is a component that draws itself and runs
    // its own timer, while the end button is a plain props object.
    case BEING_SERVICED:
      return [
        ...(PauseButton ? [PauseButton] : []),
        {
          ...primaryButtonProps,
          intlId: intlIds.endRepairButtonTitle,
          iconName: 'stop',
          onPress: onEndRepair,
          testID: ids.endRepairButton,
        },
      ];
    default:
      return [];
  }
}

/** Buttons that move the vehicle to another state. The current state determines which ones are shown. */
export function RepairActionButtons(props: RepairActionButtonsProps) {
  const {vehicle, onAssignTriageComplexity} = props;
  const isTriagePending = useSelector(selectIsTriagePending);
  const isTriageMissing = useSelector(selectIsTriageMissing);
  const buttons = useButtonsForVehicleState(props);
  // With triage enabled, a WAITING_FOR_SERVICE vehicle whose triage state is null gets the triage
  // button instead of the start button. The start button appears once the state is set and no
  // request is pending.
  const isTriageFirst =
    (isTriagePending || isTriageMissing) && !!vehicle && statesRequiringTriage.includes(vehicle.state);
  // This return has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!buttons.length) return null;
  return (
    <Footer>
      {isTriageFirst ? (
        <Button
          intlId={intlIds.assignVehicleServiceDifficultyLevel}
          pending={isTriagePending}
          onPress={isTriagePending ? undefined : onAssignTriageComplexity}
        />
      ) : (
        <ButtonLargeVerticalPane buttons={buttons} />
      )}
    </Footer>
  );
}
