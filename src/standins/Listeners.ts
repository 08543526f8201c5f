/**
 * Makes `on` and `off` methods for named events and passes what is told to the listeners they
 * hold; an event whose pair hasn't been made reaches nobody.
 */
type Listener = (value?: never, more?: unknown) => void;

/** Remembers listeners by event, as hosts do: `onClose(listener)`, `offClose(listener)`. */
export class Listeners {
  private readonly all = new Map<string, Set<Listener>>();

  methods(...events: string[]): object {
    const pairs = events.flatMap((event) => {
      const listeners = new Set<Listener>();
      this.all.set(event, listeners);
      return [
        [`on${event}`, (listener: Listener) => void listeners.add(listener)],
        [`off${event}`, (listener?: Listener) => (listener ? listeners.delete(listener) : listeners.clear())],
      ];
    });
    return Object.fromEntries(pairs);
  }

  tell(event: string, value?: unknown, more?: unknown): void {
    // Goes over a copy, so a listener may remove itself or add another meanwhile.
    for (const listener of [...(this.all.get(event) ?? [])]) listener(value as never, more);
  }
}
