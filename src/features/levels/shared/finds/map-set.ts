import {
  type Box,
  contains,
  invert,
  mapBox,
  middleOf,
  Node,
  type Picture,
  type Point,
} from '../../../../engine';
import { type Perspective, SceneSet } from '../../../../props/set';
import { HIDDEN, picture } from '../../../../ui/build';
import art from './pictures';

/** A rectangle of the backdrop's drawing from its top left corner, or a node to be covered. */
export type Spread = readonly [x: number, y: number, width: number, height: number] | Node;

/** In units of the map: still a finger's width when the map is zoomed out. */
const LEAST_SIDE = 84;
/** A ring is round unless its item is more than this many times as long as wide. */
const LONGEST_RING = 1.6;

/** An invisible rectangle that taps are tested against. */
export class Zone extends Node {
  isCanTouch = true;

  holds({ x, y }: Point): boolean {
    return contains(this.worldBox(), x, y);
  }
}

export class TapArea extends Zone {
  /** It has reacted. Clear this to let it react again. */
  isTouchOff = false;
}

export class Item extends Zone {
  /** What flies into its slot. */
  childIcon!: Picture;
  isFindOut = false;
}

/** A set that is a map: beside what can be seen, it has the hidden items and the tap areas. */
export class MapSet extends SceneSet {
  // Over all that stands on the set; what a map adds with an order from 0 on covers their marks.
  readonly chaDianNode = this.addChild(new Node('chaDianNode').set({ order: -1 }));
  readonly feiChaDianNode = this.addChild(new Node('feiChaDianNode').set({ order: -1 }));
  banner: Node | undefined;

  /** Where items overlap, the one that was added first is found first. */
  get items(): Item[] {
    return this.chaDianNode.children.filter((node) => node instanceof Item);
  }

  get tapAreas(): TapArea[] {
    return this.feiChaDianNode.children.filter((node) => node instanceof TapArea);
  }

  /** Makes a part of the picture an item. It draws nothing, and stays where it is now. */
  item(name: string, icon: Picture, over: Spread): Item {
    const item = this.chaDianNode.addChild(this.#spread(new Item(name), over));
    item.childIcon = icon;
    return item;
  }

  /** Puts a picture into the scene, by its middle, and makes it an item with itself as the icon. */
  putItem(name: string, shown: Picture, x: number, y: number, inFrontOf?: Node): Node {
    const node = this.put(picture(`${name}Picture`, shown), x, y, inFrontOf);
    this.item(name, shown, node);
    return node;
  }

  tapArea(name: string, over: Spread): TapArea {
    return this.feiChaDianNode.addChild(this.#spread(new TapArea(name), over));
  }

  /** Hangs up, by its middle, the banner that unfolds at the happy end: in front of all, or of one node. */
  hangBanner(shown: Picture, x: number, y: number, inFrontOf?: Node): void {
    this.banner = this.put(picture('横幅', shown, HIDDEN), x, y, inFrontOf);
    if (!inFrontOf) this.banner.order = 1;
  }

  /** The box of a node anywhere in the set, in the set's space. */
  boxOf(node: Node): Box {
    return mapBox(invert(this.worldMatrix()), node.worldBox());
  }

  #spread<Made extends Zone>(zone: Made, over: Spread): Made {
    const box = over instanceof Node ? this.boxOf(over) : this.#boxAt(...over);
    const [width, height] = [Math.max(box.width, LEAST_SIDE), Math.max(box.height, LEAST_SIDE)];
    return zone.set({ ...middleOf(box), width, height });
  }

  #boxAt(x: number, y: number, width: number, height: number): Box {
    return { ...this.at(x, y + height), width, height };
  }
}

/** A backdrop of 1000 × 1334 shows at 0.81 on a phone, its middle 760 units without panning. */
export function mapSet(name: string, backdrop: Picture, perspective?: Perspective): MapSet {
  return new MapSet(name).build(backdrop, perspective);
}

/** Draws the red ring of a find around a node. */
export function encircle(node: Node): Node {
  const longest = Math.min(node.width, node.height) * LONGEST_RING;
  const around = (side: number) => Math.min(side, longest) + 24;
  const size = { width: around(node.width), height: around(node.height) };
  return node.addChild(picture('markSp', art.markSp, size));
}
