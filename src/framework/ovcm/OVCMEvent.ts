import { Emitter } from '@/engine';

/** Named handlers that run all together. One that fails doesn't keep the others from running. */
export class OVCMEvent {
  private readonly emitter = new Emitter();
  private readonly names = new Set<string>();

  /** A second handler of the same name takes the place of the first. */
  add(name: string, handler: () => void, target: object | null = null): void {
    this.emitter.off(name);
    this.emitter.on(name, handler, target ?? undefined);
    this.names.add(name);
  }

  /** Only a handler, or a target's, if they are given. */
  remove(name: string, handler?: (() => void) | null, target?: object | null): void {
    this.emitter.off(name, handler ?? undefined, target ?? undefined);
    if (!this.emitter.hasListener(name)) this.names.delete(name);
  }

  emitAll(): void {
    for (const name of [...this.names]) this.emitter.emit(name);
  }
}
