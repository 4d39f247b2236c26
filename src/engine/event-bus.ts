/** Something that may be gone when an event reaches it. */
export interface Target {
  readonly destroyed?: boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: payloads are as varied as the events
export type Handler = (...payload: any[]) => void;

interface Registration {
  handler: Handler;
  target: Target | undefined;
  once: boolean;
  removed: boolean;
}

/**
 * Carries numbered events. A raise runs the handlers at once, in the order of their registration,
 * and may itself cause further raises. Handlers of destroyed targets are dropped, never called.
 */
export class EventBus {
  readonly #registrations = new Map<number, Registration[]>();

  on(event: number, handler: Handler, target?: Target): void {
    this.#add(event, { handler, target, once: false, removed: false });
  }

  once(event: number, handler: Handler, target?: Target): void {
    this.#add(event, { handler, target, once: true, removed: false });
  }

  off(event: number, handler: Handler, target?: Target): void {
    for (const entry of this.#registrations.get(event) ?? []) {
      if (entry.handler === handler && entry.target === target) entry.removed = true;
    }
    this.#sweep(event);
  }

  emit(event: number, ...payload: unknown[]): void {
    // Handlers that are added during the raise belong to the next one: hence the copy.
    for (const entry of [...(this.#registrations.get(event) ?? [])]) {
      if (entry.removed || entry.target?.destroyed) continue;
      if (entry.once) entry.removed = true;
      entry.handler.apply(entry.target, payload);
    }
    this.#sweep(event);
  }

  clear(): void {
    this.#registrations.clear();
  }

  #add(event: number, entry: Registration): void {
    const entries = this.#registrations.get(event);
    if (entries) entries.push(entry);
    else this.#registrations.set(event, [entry]);
  }

  #sweep(event: number): void {
    const entries = this.#registrations.get(event);
    if (!entries?.some((entry) => entry.removed || entry.target?.destroyed)) return;
    const left = entries.filter((entry) => !entry.removed && !entry.target?.destroyed);
    this.#registrations.set(event, left);
  }
}
