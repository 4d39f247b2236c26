export { kpd_Event } from './event-enum';
export { EventMgr } from './event-mgr';
export type { Payload, Reply } from './payloads';
