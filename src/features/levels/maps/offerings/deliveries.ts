/*
 * Carries a burnt offering from the basin to the underworld and plays out what it changes there. A
 * table gives each offering its landing place and, where there is one, its reaction; `deliver`
 * reads the entry, flies the ghost over and then runs the reaction. Six of the things stay where
 * they land, and four are taken by the grandfather and vanish.
 */
import { glide, type Node, type Script } from '../../../../engine';
import { flex } from '../../../../people/movements/feelings';
import { officialHat, robe } from '../../../../people/wardrobe/ancient';
import { phone } from '../../../../people/wardrobe/basics';
import { steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { notes } from '../../../../props/effects/signs';
import { snow } from '../../../../props/effects/water';
import { picture } from '../../../../ui/build';
import art from './pictures';
import type { Name } from './record';
import type { Stage } from './scene';

/** Where a burnt thing turns up in the underworld, and what it does there. */
interface Delivery {
  /**
   * Scene coordinates, in the form that `set.at` turns into a node position.
   */
  to: readonly [x: number, y: number];
  /** Grandpa takes it, and it is not left standing. */
  isTaken?: boolean;
  /**
   * Called once the flight is over and before a taken thing is destroyed, so `thing` is still
   * usable here.
   */
  arrives?(stage: Stage, thing: Node): void;
}

const FLIGHT_SECONDS = 0.7;
const SCALE = 0.85;
const LASTING = { lasting: true, silent: true };

/**
 * Typed by `Name`, so an offering added to the record does not compile until it has an entry here.
 */
const DELIVERIES: Record<Name, Delivery> = {
  FangBianMian: { to: [280, 356], arrives: (_, bowl) => steam(bowl, { ...LASTING, scale: 0.5 }) },
  DianNao: { to: [190, 350] },
  HuJiao: { to: [344, 352] },
  KongTiao: { to: [740, 256], arrives: (_, cooler) => snow(cooler, LASTING) },
  YinXiang: { to: [812, 416], arrives: (_, speaker) => notes(speaker, LASTING) },
  LaTiao: {
    to: [660, 446],
    // Passes no `lasting`, unlike the steam, snow and notes, which stay with the things that were
    // set down.
    arrives: ({ grandpa }) => fire(grandpa, { x: 50, y: 210, scale: 0.8, silent: true }),
  },
  ShouJi: { to: [500, 380], isTaken: true, arrives: ({ grandpa }) => grandpa.hold(phone()) },
  ShenBaoPian: {
    to: [500, 300],
    isTaken: true,
    arrives: ({ grandpa }) => grandpa.become({ body: 'muscular' }).play(flex),
  },
  GuiChaiZheng: {
    to: [500, 340],
    isTaken: true,
    arrives: ({ grandpa }) => grandpa.wear(robe('#c83848', '#f0c040'), officialHat()),
  },
  ZhiQian: {
    to: [500, 450],
    isTaken: true,
    arrives({ set, grandpa }) {
      // The paper money itself disappears, so the foot bath has to be a new picture in the set;
      // the steam hangs on that.
      const bath = set.put(picture('洗脚盆', art.footBath), 500, 454, grandpa);
      steam(bath, { ...LASTING, x: -56, scale: 0.5 });
    },
  },
};

/** Lets the ghost of a burnt thing rise from the basin to the grandfather. */
export function* deliver(stage: Stage, name: Name, ghost: Node): Script {
  const { to, isTaken, arrives } = DELIVERIES[name];
  const { set, huoPen } = stage;
  // The ghost starts faint at the basin and becomes opaque on the way.
  set.addChild(ghost.set({ x: huoPen.x, y: huoPen.y, opacity: 120 }));
  // Waiting for the glide keeps the reaction from starting while the thing is still in the air.
  yield glide(ghost, FLIGHT_SECONDS, { ...set.at(...to), scale: SCALE, opacity: 255 }, 'sineInOut');
  arrives?.(stage, ghost);
  // Comes last; the effects of the taken things hang on the grandfather or the bath, so they
  // outlive the ghost.
  if (isTaken) ghost.destroy();
}
