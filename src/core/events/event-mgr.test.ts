import { expect, it } from 'vitest';
import { stage } from '../../engine';
import { kpd_Event } from './event-enum';
import { EventMgr } from './event-mgr';

it('hands on what an event carries, and lets nothing else compile', () => {
  const heard: number[] = [];
  EventMgr.onceEvent_custom(
    kpd_Event.ViewpPoperty,
    (id, count) => heard.push(id, count),
    stage.root,
  );
  EventMgr.emitEvent_custom(kpd_Event.ViewpPoperty, 7, 2);
  expect(heard).toEqual([7, 2]);

  // @ts-expect-error the payload is missing
  EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck);
  // @ts-expect-error the field is misspelt
  EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchindex: 1 });
  // @ts-expect-error this event carries nothing
  EventMgr.emitEvent_custom(kpd_Event.addDay, 1);
  // @ts-expect-error the handler waits for a payload that never comes
  EventMgr.onceEvent_custom(kpd_Event.addDay, (day: number) => heard.push(day), stage.root);
});
