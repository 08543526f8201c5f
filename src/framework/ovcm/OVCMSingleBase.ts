const instances = new Map<unknown, unknown>();

/** Base of everything that exists once per run: each derived class has an instance of its own. */
export abstract class OVCMSingleBase {
  static getInstance<T>(this: new () => T): T {
    let instance = instances.get(this) as T | undefined;
    if (!instance) {
      instance = new this();
      instances.set(this, instance);
    }
    return instance;
  }
}

/** A new run for a test: forgets every instance. */
export function resetInstances(): void {
  instances.clear();
}
