import type { Line } from '../../shared';

/** A hidden item. Its node on the map has the same name. */
export interface ItemEntry {
  /** The caption under its slot. */
  desc: string;
  /** False for an item that the map unlocks later, or finds by itself. */
  isCanTouch?: boolean;
  /** By how much its find moves the counter. */
  money?: number;
  /** What its icon shows in place of the amount. */
  label?: string;
  /** The dialogue of its find. An empty one only cuts off what is being said. */
  lines?: readonly Line[];
  /** A sound of the map, for a find without a bubble. */
  sound?: string;
  /** The child of the set that its find hides. */
  bindNodeName?: string;
  /** In a checklist: the first tap wakes it, the second must hit its child "specialTouchArea". */
  isSpecialType?: boolean;
}

/** A tap area. Without an entry it is open from the start and reacts once. */
export interface AreaEntry {
  isCanTouch?: boolean;
  /** Reacts to every tap. */
  repeats?: boolean;
}

export interface PrefabInfo {
  /** How many finds end the map. */
  num: number;
  /** A checklist has ticks in place of flying icons, and no locks or tap areas. */
  zhaoChaType: 'icons' | 'checklist';
  isShowMark: boolean;
  /** If either is not 0, the map is won only with the counter on `targetMoney`. */
  startMoney: number;
  targetMoney: number;
  /** Versions 1 and 2: seconds from the end test to the end. */
  overTime: number;
  /** Version 4: seconds from the landing of the last icon to the end test. */
  endDelay: number;
  /** Shown beside the countdown at a tap that finds nothing; the time stays as it is. */
  AddTime: number;
}

/** What there is to find on a map. It is never changed: the flags of a play lie on its nodes. */
export interface MapRecord<Name extends string = string> {
  ChaNode: Readonly<Record<Name, ItemEntry>>;
  FeiChanDian?: Readonly<Record<string, AreaEntry>>;
  PrefabInfo?: Partial<PrefabInfo>;
}

export const USUAL_INFO: PrefabInfo = {
  num: 10,
  zhaoChaType: 'icons',
  isShowMark: false,
  startMoney: 0,
  targetMoney: 0,
  overTime: 0.1,
  endDelay: 1,
  AddTime: 0,
};

/** The names of a record's items. */
export type ItemOf<Given extends MapRecord> = keyof Given['ChaNode'] & string;

/** Turns a map's way of writing an item into one for the items that it unlocks later. */
export const lockedAtFirst =
  <Given extends unknown[], Entry extends ItemEntry>(item: (...given: Given) => Entry) =>
  (...given: Given) => ({ ...item(...given), isCanTouch: false });

/** All that is said at the finds, for the map's sound bank. */
export const linesOf = ({ ChaNode }: MapRecord): Line[] =>
  Object.values(ChaNode).flatMap(({ lines }) => lines ?? []);
