import { stage, type Target } from '../../engine';
import type { kpd_Event } from './event-enum';
import type { Listener, Payload } from './payloads';

/**
 * The event bus. Handlers run synchronously, in the order of registration, with the target as
 * `this`, and are dropped when their target is destroyed. `payloads.ts` says what each event
 * carries.
 */
export const EventMgr = {
  onEvent_custom<E extends kpd_Event>(event: E, handler: Listener<E>, target: Target): void {
    stage.events.on(event, handler, target);
  },

  /** For the next raise only. */
  onceEvent_custom<E extends kpd_Event>(event: E, handler: Listener<E>, target: Target): void {
    stage.events.once(event, handler, target);
  },

  /** Removes the registration with the same handler and target. */
  offEvent_custom<E extends kpd_Event>(event: E, handler: Listener<E>, target?: Target): void {
    stage.events.off(event, handler, target);
  },

  emitEvent_custom<E extends kpd_Event>(event: E, ...payload: Payload<E>): void {
    stage.events.emit(event, ...payload);
  },
};
