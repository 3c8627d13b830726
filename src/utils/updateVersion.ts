import {otaUpdates} from '../platform/updates';
import type {UpdatesDebugContext} from '../platform/updates.types';

export const getUpdatesDebugContext = (): UpdatesDebugContext => otaUpdates.getDebugContext();

export const generateUpdateVersion = (runtimeVersion?: string | null, updateId?: string | null): string | null =>
  runtimeVersion && updateId ? `v${runtimeVersion} rev.${updateId}` : null;

export function getCurrentUpdateVersion(): string | null {
  const {runtimeVersion, manifestId} = getUpdatesDebugContext();
  return generateUpdateVersion(runtimeVersion, manifestId);
}

export const getCurrentUpdateVersionForDisplay = (): string => getCurrentUpdateVersion()?.split('-')[0] ?? '--';
