import type { Node } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import type { Key } from '../../../../people/movement';
import type { Person } from '../../../../people/person';
import { bobbing, swaying } from '../../../../props/idling';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { pinTo, posing } from '../shared';
import type { Spot, Yard } from './scene';

export interface Carer {
  /** Puts the sleeping baby in its place. */
  take(yard: Yard, baby: Node): void;
  line?: number;
  /** The spot that takes the place of this one. */
  next?: Spot;
}

const CRADLING: Key = { near: [0, -84], far: [64, -66], nearHand: 'open' };
const NEAR_ARM_OUT: Key = { near: [-84, -50], nearHand: 'open' };
const BOTH_ARMS_OUT: Key = { ...NEAR_ARM_OUT, far: [92, -50], farHand: 'open' };

export function cradle(who: Person, baby: Node): void {
  pinTo(who.loop(posing(CRADLING)), 'chest', baby.set({ x: 22, y: 52, angle: -68, scale: 0.85 }));
}

function shoulder(who: Person, baby: Node): void {
  pinTo(who, 'chest', baby.set({ x: -72, y: 112, angle: 22, scale: 0.8 }));
}

/** The person or animal at each spot that takes a baby and keeps it. */
export const CARERS: Partial<Record<Spot, Carer>> = {
  妈妈: { line: 1, take: ({ mum }, baby) => cradle(mum, baby) },
  男1: {
    line: 3,
    next: '男2',
    take({ dad }, baby) {
      pinTo(dad.loop(posing(NEAR_ARM_OUT)), 'chest', baby.set({ x: -76, y: 24, scale: 0.8 }));
    },
  },
  男2: {
    line: 4,
    next: '男3',
    take({ dad }, baby) {
      pinTo(dad.loop(posing(BOTH_ARMS_OUT)), 'chest', baby.set({ x: 84, y: 24, scale: 0.8 }));
    },
  },
  男3: {
    line: 5,
    next: '男4',
    take: ({ dad }, baby) => shoulder(dad.loop(posing(BOTH_ARMS_OUT, { lean: 8 })), baby),
  },
  男4: {
    line: 6,
    next: '男0',
    take({ dad }, baby) {
      dad.loop(posing(BOTH_ARMS_OUT, { lean: 8, head: -14, hip: [0, -14] }));
      pinTo(dad, 'head', baby.set({ y: 92, angle: 80, scale: 0.8 }));
    },
  },
  狗: {
    line: 8,
    take({ hound }, baby) {
      hound.addChild(bobbing(baby.set({ x: -50, y: 98, angle: 70, scale: 0.8 }), 3));
    },
  },
  老鼠: { take: ({ mouse }, baby) => mouse.addChild(baby.set({ y: 74, angle: 80, scale: 0.9 })) },
  奶奶1: { line: 9, next: '奶奶2', take: ({ granny }, baby) => cradle(granny, baby) },
  奶奶2: { line: 10, next: '奶奶0', take: ({ granny }, baby) => shoulder(granny, baby) },
  蜘蛛网: {
    take: ({ thread }, baby) => show(swaying(thread.addChildren(baby.set({ y: -146 })), 12, 0.8)),
  },
  玩具车: { take: ({ horse }, baby) => horse.addChild(baby.set({ x: 18, y: 166, scale: 0.9 })) },
  水管: {
    take({ jet }, baby) {
      jet.addChild(bobbing(baby.set({ y: 208, angle: 80 }), 22, 0.4));
      // From now on only the baby has to be seen, and what is said finds a place beside it.
      for (const mark of jet.components) if (mark instanceof AboveBubbles) mark.enabled = false;
    },
  },
};
