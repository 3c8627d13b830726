import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {getCollapsedPanelHeight} from '../../components/sheets/getPanelHeight';
import {endActiveNavigationAction, goToNextVehicleAction} from '../../rdx/tasksNavigation/actions';
import {
  selectActiveNavigationHasMoreVehicles,
  selectIsActiveNavigationComplete,
  selectVehicleToLeave,
} from '../../rdx/tasksNavigation/selectors';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';
import {Colors} from '../../uikit';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
import {topLayerChangeCounter} from '../../utils/topLayerChangeCounter';

const MOVE_ANIMATION_OPTIONS = {duration: 100, easing: Easing.out(Easing.quad)};

export function NavigationNextTaskFloatingButton() {
  const dispatch = useDispatch();
  const insets = useSafeAreaInsets();
  const selectedId = useSelector(selectSelectedVehicleId);
  const vehicleToLeave = useSelector(selectVehicleToLeave);
  const isComplete = useSelector(selectIsActiveNavigationComplete);
  const hasMore = useSelector(selectActiveNavigationHasMoreVehicles);

  const lastSelectedId = useLastDefinedValue(selectedId);
  const isSelected = selectedId !== null;
  const raised = useSharedValue(Number(isSelected));
  useEffect(() => {
    raised.set(withTiming(Number(isSelected), MOVE_ANIMATION_OPTIONS));
  }, [raised, isSelected]);
  // Places the button above the scan button, or above the vehicle's card if a vehicle is selected.
  const heights = [insets.bottom + 72, getCollapsedPanelHeight(insets) + 12];
  const place = useAnimatedStyle(() => ({bottom: interpolate(raised.get(), [0, 1], heights)}));

  if (!isComplete && !hasMore) return null;
  const continueNavigation = () => {
    const vehicleId = selectedId ?? vehicleToLeave?.vehicle_id;
    // If the worker was busy with another vehicle before, lead them to the next one instead of leaving it.
    const isLeaving = vehicleId === lastSelectedId;
    dispatch(hasMore ? goToNextVehicleAction(isLeaving ? {vehicleId} : {}) : endActiveNavigationAction());
    // The next vehicle's card opens now. Don't let the second tap of a double tap skip that vehicle.
    topLayerChangeCounter.add();
  };
  const intlIds = $tk.views.TasksNavigationMapScreen;
  return (
    <Animated.View style={[styles.button, place]}>
      <ButtonLarge
        intlId={hasMore ? intlIds.goToNextVehicle : intlIds.finishSession}
        color={Colors.content.primary}
        textColor={Colors.content.primaryInverted}
        onPress={continueNavigation}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({button: {position: 'absolute', left: 12, right: 12}});
