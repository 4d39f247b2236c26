/** A function bound to the object that it runs on. */
export interface Handle<Args extends unknown[] = unknown[]> {
  run: (...args: Args) => void;
  target: unknown;
}

export function handleFM_custom<Args extends unknown[]>(
  run: (...args: Args) => void,
  target?: unknown,
): Handle<Args> {
  return { run, target };
}

export function callFM_custom<Args extends unknown[]>(handle: Handle<Args>, ...args: Args): void {
  handle.run.apply(handle.target, args);
}
