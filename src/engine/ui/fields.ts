import { isBinding, type Watching } from '../binding';

/**
 * Gives a class the listed fields with their defaults. Setting one to another value calls `changed()`, which also has to
 * be called by whoever changes an array or object in place. The names join the class's `props`, so clones copy them.
 */
export function fields<T extends Watching>(
  Class: { readonly prototype: T; readonly props: readonly string[] },
  defaults: Partial<T>,
): void {
  const names = Object.keys(defaults);
  for (const name of names) {
    const stored = `$${name}`;
    Object.defineProperty(Class.prototype, stored, { value: defaults[name as keyof T], writable: true });
    Object.defineProperty(Class.prototype, name, {
      get(this: Record<string, unknown>) {
        return this[stored];
      },
      set(this: Record<string, unknown> & Watching, value: unknown) {
        if (this[stored] === value) return;
        this[stored] = value;
        if (!isBinding()) this.changed();
      },
    });
  }
  Object.defineProperty(Class, 'props', { value: [...Class.props, ...names] });
}
