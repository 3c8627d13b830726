/**
 * Timers for the app's JavaScript. They are paused while the app is in the background. Timers that expire during that
 * time fire once when the app returns.
 */
export interface AppTimers {
  set(run: () => void, ms: number, isRepeated?: boolean): number;
  clear(id: unknown): void;
  pause(): void;
  resume(): void;
  /** Schedules native work, which continues while the app is in the background. */
  runNatively(run: () => void, ms: number): void;
  /** Clears all timers. After that, no new timers can be set. */
  stop(): void;
}

export function createAppTimers(runAppCode: (run: () => void) => void): AppTimers {
  const running = new Map<number, NodeJS.Timeout>();
  const native = new Set<NodeJS.Timeout>();
  const due = new Map<number, () => void>();
  let isPaused = false;
  let isStopped = false;
  let lastId = 0;

  return {
    set(run, ms, isRepeated = false) {
      lastId += 1;
      const id = lastId;
      if (isStopped) return id;
      const fire = () => {
        if (!isRepeated) running.delete(id);
        if (isPaused) due.set(id, run);
        else runAppCode(run);
      };
      running.set(id, isRepeated ? setInterval(fire, ms) : setTimeout(fire, ms));
      return id;
    },
    clear(id) {
      clearTimeout(running.get(id as number));
      running.delete(id as number);
      due.delete(id as number);
    },
    pause() {
      isPaused = true;
    },
    resume() {
      isPaused = false;
      for (const [id, run] of [...due]) if (due.delete(id)) runAppCode(run);
    },
    runNatively(run, ms) {
      if (isStopped) return;
      const timer = setTimeout(() => {
        native.delete(timer);
        run();
      }, ms);
      native.add(timer);
    },
    stop() {
      isStopped = true;
      for (const timer of [...running.values(), ...native]) clearTimeout(timer);
      running.clear();
      native.clear();
      due.clear();
    },
  };
}
