import type {UnknownAction} from 'redux';
import {Observable, queueScheduler, type SchedulerAction, type Subscriber} from 'rxjs';

interface ActionListener {
  order: number;
  subscriber: Subscriber<UnknownAction>;
}

/**
 * Stream of all store actions. Hundreds of epics each wait for a few action types, so listeners are looked up by type.
 * They receive actions in the order in which they subscribed, each in a separate task of `queueScheduler`.
 */
export class ActionStream extends Observable<UnknownAction> {
  private readonly listenersToAllTypes = new Set<ActionListener>();
  private readonly listenersByType = new Map<string, Set<ActionListener>>();
  private lastOrder = 0;

  constructor() {
    super(subscriber => this.listen(subscriber, [this.listenersToAllTypes]));
  }

  ofTypes(types: readonly string[]): Observable<UnknownAction> {
    return new Observable(subscriber =>
      this.listen(
        subscriber,
        types.map(type => this.getListeners(type)),
      ),
    );
  }

  send(action: UnknownAction): void {
    const listeners = [...this.listenersToAllTypes, ...(this.listenersByType.get(action.type) ?? [])].sort(
      (a, b) => a.order - b.order,
    );
    for (const {subscriber} of listeners) {
      if (subscriber.closed) continue;
      const turn = queueScheduler.schedule(function (this: SchedulerAction<unknown>) {
        subscriber.next(action);
        this.unsubscribe();
      });
      subscriber.add(turn);
    }
  }

  private getListeners(type: string): Set<ActionListener> {
    const listeners = this.listenersByType.get(type) ?? new Set();
    this.listenersByType.set(type, listeners);
    return listeners;
  }

  private listen(subscriber: Subscriber<UnknownAction>, groups: Set<ActionListener>[]) {
    this.lastOrder += 1;
    const listener = {order: this.lastOrder, subscriber};
    for (const group of groups) group.add(listener);
    return () => {
      for (const group of groups) group.delete(listener);
    };
  }
}
