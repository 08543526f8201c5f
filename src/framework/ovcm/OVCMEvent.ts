interface Handler {
  fn: () => void;
  target: object | null;
}

/** Named handlers that run all together. */
export class OVCMEvent {
  private readonly handlers = new Map<string, Handler[]>();

  add(name: string, fn: () => void, target: object | null = null): void {
    this.handlers.set(name, [...(this.handlers.get(name) ?? []), { fn, target }]);
  }

  /** Without handler and target all of the name go. */
  remove(name: string, fn?: (() => void) | null, target?: object | null): void {
    const left = (this.handlers.get(name) ?? []).filter(
      (one) => (fn && one.fn !== fn) || (target && one.target !== target),
    );
    if (left.length) this.handlers.set(name, left);
    else this.handlers.delete(name);
  }

  emitAll(): void {
    for (const { fn, target } of [...this.handlers.values()].flat()) fn.call(target);
  }
}
