import {impactAsync, ImpactFeedbackStyle, notificationAsync, NotificationFeedbackType} from 'expo-haptics';
import {Platform} from 'react-native';

import type {HapticFeedback, HapticKind} from './hapticFeedback.types';

const triggerByHapticKind: Record<HapticKind, () => Promise<void>> = {
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  failure: () => notificationAsync(NotificationFeedbackType.Error),
};

export const hapticFeedback: HapticFeedback = {
  isSupported: Number(Platform.Version) >= 29,
  trigger: kind => triggerByHapticKind[kind](),
};
