import { glide, type Node, tween } from '../../../../engine';
import { type Garment, held, inFarHand, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { shorts, tee } from '../../../../people/wardrobe/basics';
import { twinBuns } from '../../../../people/wardrobe/hair';
import { group, picture } from '../../../../ui/build';
import { COVERINGS, type CoveringName } from './coverings';
import art from './pictures';
import worn from './worn.pictures';

export const FROST: Garment = {
  pieces: [
    ['eyes', art.frozenNose],
    ['eyes', art.frostyHair],
  ],
};
export const LOLLY = inFarHand(held(art.lolly));

export const FREEZING: Look = {
  woman: true,
  mood: 'hurt',
  complexion: '#ece6f6',
  wears: [twinBuns('#7a4e42'), tee('#fff3b0'), shorts('#f08ca4'), FROST],
};

/** Her arms reach out over the pile. */
export const rejoice: Movement = {
  length: 0.7,
  keys: {
    0: { near: [-88, 30], far: [88, 30], nearHand: 'open', lean: -3, head: -4 },
    0.35: { near: [-96, 14], far: [94, 16], lean: 3, head: 3 },
  },
};

/** From her hips to the point about which the layers are drawn. */
const LAYERS_Y = 78;

/** The freezing girl, and the pile of what she wears. */
export function freezingGirl() {
  const girl = person('girlNode', FREEZING, { scale: 1.3 }).loop(shiver);
  const pile = girl.skeleton.attach(group('shenShangYiFuNode', { y: LAYERS_Y }), 'chest');
  let layers = 0;

  /** Puts a covering on her. Each layer is 5% larger and 4 units lower than the one beneath. */
  function wrap(name: CoveringName): void {
    const look = COVERINGS[name].worn;
    const node = picture(look, worn[look]);
    if (name === '纸箱') girl.skeleton.attach(node.set({ y: 34, angle: 5 }), 'head');
    else if (name === '拖鞋1') girl.addChild(node.set({ y: 12, order: 1 }));
    else pile.addChild(node.set({ scale: 1 + 0.05 * ++layers, y: -4 * layers }));
    snapOn(node);
  }

  return { girl, wrap };
}

function snapOn(node: Node): void {
  const { scale, y } = node;
  node.set({ scale: scale * 1.4, y: y + 16 });
  glide(node, 0.3, { scale, y }, 'backOut');
}

/** Shakes a node until the returned tween is stopped. */
export const tremble = (node: Node) =>
  tween(node).by(0.1, { x: -3 }).by(0.1, { x: 3 }).repeat().start();
