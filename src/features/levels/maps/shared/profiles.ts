import type { MapOptions } from '../../../../kit/map/map-view';
import type { PrefabInfo } from './record';

/** All in which the three generations of maps differ. */
export interface Profile {
  view: MapOptions;
  /** Marks each found item, whatever the record says. */
  alwaysMarks: boolean;
  /** Between two steps of a rolling counter. */
  rollSeconds: number;
  /** Seconds from the landing of the last icon to the end test, and from that to either end. */
  waits(info: PrefabInfo): { test: number; won: number; lost: number };
}

export const VERSION_2: Profile = {
  view: { takesWheel: false, boundsPinch: false },
  alwaysMarks: false,
  rollSeconds: 0.015,
  waits: ({ overTime }) => ({ test: 0, won: overTime, lost: overTime }),
};

export const VERSION_1: Profile = { ...VERSION_2, view: {}, alwaysMarks: true };

export const VERSION_4: Profile = {
  ...VERSION_2,
  rollSeconds: 0.02,
  waits: ({ endDelay }) => ({ test: endDelay, won: 0.1, lost: 2 }),
};
