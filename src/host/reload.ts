/** Begins the page anew. Browsers have few connections: requests that nobody answers would keep it waiting. */
export function reload(): void {
  globalThis.stop?.();
  globalThis.location?.reload();
}
