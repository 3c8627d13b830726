import {catchError, defer, EMPTY, map, merge, type Observable, of, share, switchMap, take, tap, timer} from 'rxjs';

const PATIENCE_MS = 5000;
const LONGEST_WAIT_MS = 30_000;

interface Question<Answer> {
  ask(): Promise<Answer>;
  /** A return of the network asks again at once. */
  networkReturn$: Observable<unknown>;
  /** Told of each question that failed or has had no answer for a while. */
  onSilence(): void;
}

/** Repeats a question until one answer comes, whichever of the questions it belongs to. */
export function askUntilAnswered<Answer>({ask, networkReturn$, onSilence}: Question<Answer>): Observable<Answer> {
  const askFrom = (attempt: number): Observable<Answer> => {
    const outcome$ = defer(ask).pipe(
      map(answer => ({answer})),
      catchError(() => of(undefined)),
      share(),
    );
    const answer$ = outcome$.pipe(switchMap(outcome => (outcome ? of(outcome.answer) : EMPTY)));
    const silence$ = merge(outcome$.pipe(switchMap(outcome => (outcome ? EMPTY : of(undefined)))), timer(PATIENCE_MS));
    const next$ = merge(
      silence$.pipe(
        take(1),
        tap(onSilence),
        switchMap(() => timer(Math.min(attempt ** 2 * 1000, LONGEST_WAIT_MS))),
      ),
      networkReturn$,
    );
    const later$ = next$.pipe(
      take(1),
      switchMap(() => askFrom(attempt + 1)),
    );
    return merge(later$, answer$);
  };
  return askFrom(1).pipe(take(1));
}
