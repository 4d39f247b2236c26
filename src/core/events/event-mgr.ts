import { type Handler, stage, type Target } from '../../engine';
import type { kpd_Event } from './event-enum';

/**
 * How the parts of the game talk to each other: by numbered events. Handlers run at once, in the
 * order of registration, with the target as `this`; they end with their target.
 */
export const EventMgr = {
  onEvent_custom(event: kpd_Event, handler: Handler, target?: Target): void {
    stage.events.on(event, handler, target);
  },

  /** For the next raise only. */
  onceEvent_custom(event: kpd_Event, handler: Handler, target?: Target): void {
    stage.events.once(event, handler, target);
  },

  /** Takes back the registration with the same handler and target. */
  offEvent_custom(event: kpd_Event, handler: Handler, target?: Target): void {
    stage.events.off(event, handler, target);
  },

  emitEvent_custom(event: kpd_Event, ...payload: [] | [unknown] | [unknown, unknown]): void {
    stage.events.emit(event, ...payload);
  },
};
