import { guard } from './guard';

/** The owner of a registration. Once it is destroyed, its handlers are no longer called. */
export interface Target {
  readonly destroyed?: boolean;
}

/** The bus passes payloads on unseen; the game's event table gives them their types. */
type Handler = (...payload: never) => void;

interface Registration {
  handler: Handler;
  target: Target | undefined;
  once: boolean;
  removed: boolean;
}

const isLive = ({ removed, target }: Registration) => !removed && !target?.destroyed;

/**
 * Carries numbered events. A raise runs the handlers at once, in the order of their registration,
 * and may itself cause further raises. Handlers of destroyed targets are dropped, never called.
 */
export class EventBus {
  /** The lists are replaced, never changed, so handlers can register and unregister during a raise. */
  readonly #registrations = new Map<number, readonly Registration[]>();

  /** The same handler and target registered again take the place of the first registration. */
  on(event: number, handler: Handler, target?: Target): void {
    this.#add(event, { handler, target, once: false, removed: false });
  }

  /** For the next raise only. */
  once(event: number, handler: Handler, target?: Target): void {
    this.#add(event, { handler, target, once: true, removed: false });
  }

  off(event: number, handler: Handler, target?: Target): void {
    for (const entry of this.#of(event)) {
      if (entry.handler === handler && entry.target === target) entry.removed = true;
    }
    this.#registrations.set(event, this.#of(event).filter(isLive));
  }

  /** Forgets the registrations that have ended, and with them their destroyed targets. */
  sweep(): void {
    for (const [event, entries] of this.#registrations) {
      if (!entries.every(isLive)) this.#registrations.set(event, entries.filter(isLive));
    }
  }

  emit(event: number, ...payload: unknown[]): void {
    for (const entry of this.#of(event)) {
      const { handler, target } = entry;
      if (!isLive(entry)) continue;
      if (entry.once) entry.removed = true;
      guard(() => Reflect.apply(handler, target, payload));
    }
  }

  /** How many registrations it holds. */
  get size(): number {
    return [...this.#registrations.values()].flat().length;
  }

  clear(): void {
    this.#registrations.clear();
  }

  #of(event: number): readonly Registration[] {
    return this.#registrations.get(event) ?? [];
  }

  #add(event: number, entry: Registration): void {
    this.off(event, entry.handler, entry.target);
    this.#registrations.set(event, [...this.#of(event), entry]);
  }
}
