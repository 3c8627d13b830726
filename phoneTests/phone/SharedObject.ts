type Listener = (...args: unknown[]) => void;

/** Fake of Expo's `EventEmitter`, the base class of its native modules. */
export class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener): {remove(): void} {
    const own = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, own.add(listener));
    return {remove: () => void own.delete(listener)};
  }
  removeListener(event: string, listener: Listener): void {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string): void {
    this.listeners.delete(event);
  }
  emit(event: string, ...args: unknown[]): void {
    this.listeners.get(event)?.forEach(listener => listener(...args));
  }
  listenerCount(event: string): number {
    return this.listeners.get(event)?.size ?? 0;
  }
}

/** Fake of Expo's `SharedObject`, the base class for native objects that JavaScript can use, such as video players. */
export class SharedObject extends EventEmitter {
  release(): void {}
}
