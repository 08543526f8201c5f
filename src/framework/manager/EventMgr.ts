import { engine, isDestroyed } from '@/engine';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';

/** Any function: the sender's values are its arguments. */
export type EventHandler = (...values: never[]) => void;

interface Listener {
  target: object;
  handler: EventHandler;
}

/** The event bus: messages under text names between parts that do not know each other. */
export class EventMgr extends OVCMSingleBase {
  /** The lists are replaced, never changed, so that a running delivery keeps its own. */
  private readonly listeners = new Map<string, readonly Listener[]>();
  private readonly names = new WeakMap<object, Set<string>>();

  on(name: string, target: object, handler: EventHandler): void {
    const list = this.listeners.get(name) ?? [];
    if (list.some((one) => one.target === target && one.handler === handler)) return;
    this.listeners.set(name, [...list.filter((one) => !isDestroyed(one.target)), { target, handler }]);
    const names = this.names.get(target);
    if (names) names.add(name);
    else this.names.set(target, new Set([name]));
  }

  off(name: string, target: object, handler: EventHandler): void {
    this.keep(name, (one) => one.target !== target || one.handler !== handler);
  }

  offTarget(target: object): void {
    for (const name of this.names.get(target) ?? []) this.keep(name, (one) => one.target !== target);
    this.names.delete(target);
  }

  emit(name: string, ...values: unknown[]): void {
    for (const { target, handler } of this.listeners.get(name) ?? []) {
      if (isDestroyed(target)) continue;
      try {
        handler.apply(target, values as never[]);
      } catch (error) {
        engine.log.error(`event ${name}:`, error);
      }
    }
  }

  private keep(name: string, wanted: (one: Listener) => boolean): void {
    const list = this.listeners.get(name)?.filter(wanted);
    if (list?.length) this.listeners.set(name, list);
    else this.listeners.delete(name);
  }
}
