import { stage, type Target } from '../../engine';
import type { kpd_Event } from './event-enum';
import type { Listener, Payload } from './payloads';

/**
 * How the parts of the game talk to each other: by numbered events. Handlers run at once, in the
 * order of registration, with the target as `this`; they end with their target. What each event
 * carries stands in `payloads.ts`.
 */
export const EventMgr = {
  onEvent_custom<E extends kpd_Event>(event: E, handler: Listener<E>, target?: Target): void {
    stage.events.on(event, handler, target);
  },

  /** For the next raise only. */
  onceEvent_custom<E extends kpd_Event>(event: E, handler: Listener<E>, target?: Target): void {
    stage.events.once(event, handler, target);
  },

  /** Takes back the registration with the same handler and target. */
  offEvent_custom<E extends kpd_Event>(event: E, handler: Listener<E>, target?: Target): void {
    stage.events.off(event, handler, target);
  },

  emitEvent_custom<E extends kpd_Event>(event: E, ...payload: Payload<E>): void {
    stage.events.emit(event, ...payload);
  },
};
