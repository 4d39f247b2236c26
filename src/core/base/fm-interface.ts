/** A function bound to the object that it runs on. A plain function will do as well. */
export type Handle<Args extends unknown[] = unknown[]> = (...args: Args) => void;

export function handleFM_custom<Args extends unknown[]>(
  run: (...args: Args) => void,
  target?: unknown,
): Handle<Args> {
  return run.bind(target);
}

export function callFM_custom<Args extends unknown[]>(handle: Handle<Args>, ...args: Args): void {
  handle(...args);
}
