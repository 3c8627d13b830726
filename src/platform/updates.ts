import {reloadAppAsync} from 'expo';
import * as ExpoUpdates from 'expo-updates';

import type {Updates} from './updates.types';

export const updates: Updates = {
  getDebugContext: () => ({
    updateId: ExpoUpdates.updateId,
    channel: ExpoUpdates.channel,
    runtimeVersion: ExpoUpdates.runtimeVersion,
    createdAt: ExpoUpdates.createdAt,
    isEmergencyLaunch: ExpoUpdates.isEmergencyLaunch,
    emergencyLaunchReason: ExpoUpdates.emergencyLaunchReason,
    launchDuration: ExpoUpdates.launchDuration,
    isEmbeddedLaunch: ExpoUpdates.isEmbeddedLaunch,
    manifestId: ExpoUpdates.manifest && 'id' in ExpoUpdates.manifest ? ExpoUpdates.manifest.id : null,
  }),
  // The update service refuses to reload a development build.
  reload: () => (__DEV__ ? reloadAppAsync() : ExpoUpdates.reloadAsync()),
};
