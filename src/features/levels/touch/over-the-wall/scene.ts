import type { Look } from '../../../../people/look';
import { sitOn } from '../../../../people/movements/basics';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { lurch, zombie } from '../../../../people/undead';
import { glasses } from '../../../../people/wardrobe/accessories';
import { skirt, tee } from '../../../../people/wardrobe/basics';
import { balding, messyHair, ponytail } from '../../../../people/wardrobe/hair';
import { sneakers } from '../../../../people/wardrobe/modern';
import { dog } from '../../../../props/animals/dog';
import { sofa } from '../../../../props/furniture/seats';
import { twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { dragOnto, furnishing, ONCE, pinTo, posing, swipeable, tappable } from '../shared';
import art from './pictures';

const GIRL: Look = {
  woman: true,
  mood: 'scared',
  wears: [ponytail('#8a5a44'), tee('#fff'), skirt('#e8587c'), sneakers('#e8587c')],
};

/** A dead end at dusk. The safe side lies behind a wall that is twice as high as she is. */
export function street() {
  const root = sceneSet('layerNode', art.street);
  const { put } = furnishing(root, art);
  const photo = put('相册', 690, 316).set({ active: false });
  const sash = put('窗扇', 690, 316, photo);
  const pane = put('玻璃窗', 590, 316).set({ active: false });
  const stones = root.put(group('垫脚石', {}), 450, 1080);
  const girl = root.put(person('美女', GIRL, { scale: 0.77 }), 450, 1082).loop(shiver);

  // He can't see her as long as the bucket is over his eyes.
  const walker = root
    .put(person('铁桶丧尸', zombie(messyHair('#5c6458')), { scale: 0.94 }), 284, 1316)
    .loop(lurch);
  const seat = root.put(sofa('沙发', { colour: '#a86c78', scale: 0.76 }), 716, 1324);
  const reader = root
    .put(person('男丧尸', zombie(balding(), glasses()), { scale: 0.88 }), 724, 1324, seat)
    .starts(sitOn(64))
    .face('left')
    .loop(posing({ near: [58, -48], far: [76, -44], head: 8, look: [0, -1] }));
  const newspaper = put('报纸', 646, 1214, reader);
  tappable(newspaper, ONCE);

  const items = [
    photo,
    pane,
    put('路灯', 246, 820),
    put('配电箱', 714, 660),
    put('垃圾桶', 752, 940),
    put('消防栓', 356, 956),
    put('石墩', 578, 990),
    root
      .put(dog('狗狗', {}, { scale: 0.8 }), 664, 1054)
      .face('left')
      .loop('sit'),
    put('井盖子', 470, 1194),
    pinTo(walker, 'head', picture('铁桶', art.铁桶, { y: 24, scale: 1.15 })),
  ];
  const her = root.area('她身边', 412, 190, 76, 900);
  for (const item of items) dragOnto(item, her);
  swipeable(root.area('窗户', 630, 250, 120, 130), 'LEFT');

  const light = put('灯光', 246, 840);
  const sparks = twinkling(put('电火花', 712, 690), 0.15).set(HIDDEN);
  const neighbour = put('邻居', 470, 1160).set(HIDDEN);
  const puddle = put('水洼', 356, 1014).set(HIDDEN);
  return {
    root,
    girl,
    reader,
    newspaper,
    walker,
    stones,
    photo,
    sash,
    pane,
    light,
    sparks,
    neighbour,
    puddle,
  };
}
