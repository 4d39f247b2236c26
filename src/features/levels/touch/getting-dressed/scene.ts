import type { Node } from '../../../../engine';
import { cat } from '../../../../props/animals/cat';
import { cupboard } from '../../../../props/furniture/cabinets';
import { prop } from '../../../../props/prop';
import { sceneSet } from '../../../../props/set';
import { HIDDEN, picture, redraw } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { dragOnto, EXACT, swipeable } from '../shared';
import { climate } from './climate';
import { COVERING_NAMES, COVERINGS, type Covering, type CoveringName } from './coverings';
import { freezingGirl } from './girl';
import art from './pictures';
import things from './things.pictures';

const SHAVED = { fur: '#ffb0a8', marks: '#ffb0a8', bib: '#ffd0c4' } as const;

const snipping = (name: string) =>
  prop(
    name,
    {
      origin: [52, 34],
      parts: { upper: { picture: art.blade }, lower: { picture: art.blade, scaleY: -1 } },
      clips: {
        剪刀: {
          length: 0.2,
          loop: true,
          keys: { 0.1: { upper: { turn: -28 }, lower: { turn: 28 } } },
        },
      },
    },
    HIDDEN,
  ).loop('剪刀');

const bonking = () =>
  prop(
    '锤子spine',
    {
      parts: { hammer: { picture: art.hammer, joint: [80, 92] } },
      clips: {
        锤子: {
          length: 0.2,
          loop: true,
          keys: { 0: { hammer: { turn: 30 } }, 0.1: { hammer: { turn: -45 } } },
        },
      },
    },
    HIDDEN,
  ).loop('锤子');

export function coldRoom() {
  const root = sceneSet('mainNode', art.room);
  root.put(picture('裂开的墙', art.crackedWall), 316, 486);
  const bricks = root.put(picture('剪完后露出的墙砖', art.bricks, HIDDEN), 316, 486);
  const closet = root.stand(
    cupboard('柜子', { colour: '#8fb8a8', opensTo: 'left', scale: 0.82 }),
    700,
    730,
  );
  const quiltCorner = root.put(picture('被角', art.quiltCorner), 703, 690, closet);
  const bristles = root.put(picture('猫咪2', art.bristles, HIDDEN).with(PopIn), 686, 1088);
  const kitten = root.stand(cat('猫咪', {}, { scale: 0.95 }), 684, 1160).face('left');
  const shavedKitten = root
    .stand(cat('猫咪冷', SHAVED, { scale: 0.85, ...HIDDEN }), 684, 1160)
    .face('left');
  const { girl, wrap } = freezingGirl();
  root.stand(girl, 500, 1040);
  const glow = root
    .put(picture('暖光', art.glow, HIDDEN), 500, 820)
    .set({ order: bricks.order + 1 });

  const body = root.area('shenTiTouchArea', 385, 600, 230, 450);
  const wall = root.area('qiangBiTouchArea', 240, 416, 150, 140);
  const catToCut = root.area('剪刀猫咪TouchArea', 598, 1000, 180, 170).set(HIDDEN);
  const catToHit = root.area('锤子TouchArea', 598, 1000, 180, 170).set(HIDDEN);
  swipeable(root.area('yiGuiTouchArea', 615, 604, 170, 120), 'LEFT');

  function covering(name: CoveringName): [CoveringName, Node] {
    const { lying = name as keyof typeof things, carried, at }: Covering = COVERINGS[name];
    const node = root.put(picture(name, things[lying]), ...at);
    const onLift = () => {
      if (!carried) return;
      const { width, height } = things[carried];
      redraw(node.set({ width, height }), things[carried]);
    };
    return [name, dragOnto(node, body, { ...EXACT, onLift })];
  }
  const coverings = Object.fromEntries(COVERING_NAMES.map(covering)) as Record<CoveringName, Node>;
  coverings.枕头.order = coverings.床单.order + 1;
  coverings.宠物衣服node.order = kitten.order + 1;
  coverings.棉被node.set({ order: closet.order + 1, ...HIDDEN });
  coverings.猫毛.set(HIDDEN).with(PopIn);
  coverings.剪下来的墙皮.set({ angle: -14, ...HIDDEN }).with(PopIn);

  const scissors = root.put(picture('剪刀', art.scissors), 282, 792, coverings.桌布);
  dragOnto(scissors, [wall, catToCut], EXACT);
  dragOnto(root.put(picture('锤子', art.hammer), 256, 1006), catToHit, EXACT);

  return {
    ...{ root, girl, wrap, glow, coverings, closet, bricks, kitten, shavedKitten, bristles },
    ...{ wall, catToCut, catToHit, quiltCorner },
    ...climate(root),
    wallScissors: root.put(snipping('剪刀spine'), 258, 540, coverings.枕头),
    catScissors: root.put(snipping('剪刀spine2'), 658, 1110, shavedKitten),
    swungHammer: root.put(bonking(), 702, 1040, kitten),
  };
}
