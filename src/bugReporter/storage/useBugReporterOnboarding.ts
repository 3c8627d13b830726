import {BugReporterStorageKeys} from './BugReporterStorageKeys';
import {useStoredSwitch} from './useStoredSwitch';

export function useBugReporterOnboarding() {
  const [isOnboardingCompleted, setIsOnboardingCompleted] = useStoredSwitch(
    BugReporterStorageKeys.IS_ONBOARDING_COMPLETED,
    false,
  );
  return {isOnboardingCompleted, setIsOnboardingCompleted};
}
