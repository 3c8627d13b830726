import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import {selectIsRepairCardLoading} from '../../../rdx/service/transitions/selectors';
import {useRefreshError} from './useRefreshError';

interface IssueAction {
  isInProgress: boolean;
  error?: Error | null;
}

/** From the press on an issue until the refresh after it takes over, without a gap, or until either fails. */
export function useIsIssueBusy(...actions: IssueAction[]): boolean {
  const [isBusy, setIsBusy] = useState(false);
  const isCardLoading = useSelector(selectIsRepairCardLoading);
  const refreshError = useRefreshError();
  const isInProgress = actions.some(action => action.isInProgress);
  const actionError = actions.find(({error}) => error)?.error;
  useEffect(() => {
    if (isInProgress) setIsBusy(true);
  }, [isInProgress]);
  useEffect(() => {
    if (isCardLoading || actionError || refreshError) setIsBusy(false);
  }, [isCardLoading, actionError, refreshError]);
  return isBusy || isInProgress;
}
