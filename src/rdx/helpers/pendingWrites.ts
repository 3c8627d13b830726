import {
  asapScheduler,
  BehaviorSubject,
  debounceTime,
  defer,
  filter,
  finalize,
  merge,
  type Observable,
  of,
  Subject,
  take,
  takeUntil,
} from 'rxjs';

import {preventReload} from '../../utils/preventReload';

/** Write request in flight. */
interface PendingWrite {
  /** Message ID of the action's name. */
  titleIntlId: string;
  /** Names of the affected items. Each one is a code or a message ID. */
  names: string[];
}

/** Something that the app does only after all write requests have succeeded. */
interface PostponedAction {
  /** Message ID of the action's name. */
  titleIntlId: string;
  cancel: () => void;
}

export const pendingWrites$ = new BehaviorSubject<readonly PendingWrite[]>([]);
export const postponedAction$ = new BehaviorSubject<PostponedAction | undefined>(undefined);
const writeFailed$ = new Subject<void>();

/** Call the returned function when the request has ended. */
export function startWrite(write: PendingWrite): (hasFailed?: boolean) => void {
  const allowReload = preventReload();
  pendingWrites$.next([...pendingWrites$.value, write]);
  return hasFailed => {
    allowReload();
    if (hasFailed) writeFailed$.next();
    pendingWrites$.next(pendingWrites$.value.filter(other => other !== write));
  };
}

/**
 * Emits when no write request is in flight. `PendingWritesDialog` shows the worker what the app is waiting for. Completes
 * without a value if the worker cancels the action, or if a request fails, so that they can see the error.
 */
export const waitForWrites = (titleIntlId: string): Observable<unknown> =>
  defer(() => {
    if (!pendingWrites$.value.length) return of(undefined);
    const canceled$ = new Subject<void>();
    postponedAction$.next({titleIntlId, cancel: () => canceled$.next()});
    return pendingWrites$.pipe(
      // The response to a request may trigger the next one. Don't use a timer, because it would stop while the phone is
      // locked.
      debounceTime(0, asapScheduler),
      filter(writes => !writes.length),
      take(1),
      takeUntil(merge(canceled$, writeFailed$)),
      finalize(() => postponedAction$.next(undefined)),
    );
  });
