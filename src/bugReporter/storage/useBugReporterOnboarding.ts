import {BugReporterStorageKeys} from './BugReporterStorageKeys';
import {useStoredBoolean} from './useStoredBoolean';

export function useBugReporterOnboarding() {
  const [isOnboardingCompleted, setIsOnboardingCompleted] = useStoredBoolean(
    BugReporterStorageKeys.IS_ONBOARDING_COMPLETED,
    false,
  );
  return {isOnboardingCompleted, setIsOnboardingCompleted};
}
