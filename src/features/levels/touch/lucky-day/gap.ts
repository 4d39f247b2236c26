import { Common5 } from '../../../../core/common5';
import type { Node } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import type { SceneSet } from '../../../../props/set';
import { OUTLINED, picture, text } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import art from './pictures';

/** The character on each tile, by the tile's name. */
export const CHARACTERS = {
  hua: '帘',
  tang: '堂',
  er: '耳',
  guan: '关',
  xi: '喜',
  ji: '吉',
  huo: '火',
  bai: '拜',
  shui: '氵',
  tong: '同',
} as const;
export type Tile = keyof typeof CHARACTERS;

export const INK = { ...OUTLINED, size: 48, color: 0xb02430, outlineColor: 0xfff6e0 };

interface GapLook {
  /** The rest of the phrase, to either side. */
  before?: string;
  after?: string;
  /** Narrower for half a character. */
  width?: number;
  /** Lower for what comes to stand in front of it. */
  order?: number;
}

/** A dashed square where a character is missing. */
export class Gap {
  readonly node: Node;
  readonly #character: Node;

  constructor(
    set: SceneSet,
    name: string,
    tile: Tile,
    [x, y]: readonly [number, number],
    { before, after, width = 64, order = 0 }: GapLook = {},
  ) {
    const word = (words: string | undefined, side: number) =>
      words
        ? text('phrase', words, { x: side * (36 + words.length * 22) }, { ...INK, size: 44 })
        : undefined;
    this.#character = forLater(text('character', CHARACTERS[tile], { scaleX: width / 64 }, INK));
    this.node = picture(name, art.gap, { ...set.at(x, y), width, order });
    set.addChild(this.node.addChildren(word(before, -1), word(after, 1), this.#character));
  }

  get isFilled(): boolean {
    return this.#character.active;
  }

  /** Whether it is still empty, and the tile lies closer than so many units. */
  takes(tile: Node, reach = 100): boolean {
    return !this.isFilled && Common5.makeNodeDistance_custom(tile, this.node) < reach;
  }

  /** Returns the character that is now there. */
  fill(): Node {
    show(this.#character);
    Common5.playEffectCustom('LV10045_LCJR', 'sound/succ');
    return this.#character;
  }
}
