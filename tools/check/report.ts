const SHOWN = 40;

/** A missing bundle can be a thousand faults: the first ones tell enough. */
export function report(faults: string[]): void {
  for (const fault of faults.slice(0, SHOWN)) console.error(fault);
  if (faults.length > SHOWN) console.error(`… and ${faults.length - SHOWN} more`);
}
