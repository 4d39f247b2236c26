import type { Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { lurch, zombie } from '../../../../people/undead';
import { glasses } from '../../../../people/wardrobe/accessories';
import { skirt, tee } from '../../../../people/wardrobe/basics';
import { balding, messyHair, ponytail } from '../../../../people/wardrobe/hair';
import { sneakers } from '../../../../people/wardrobe/modern';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { dragOnto, pinTo, posing, swipeable, tappable } from '../shared';
import art from './pictures';

const GIRL: Look = {
  woman: true,
  wears: [ponytail('#8a5a44'), tee('#fff'), skirt('#e8587c'), sneakers('#e8587c')],
};

/** A dead end by night. The wall is three times as high as she is. */
export function street() {
  const root = sceneSet('layerNode', art.street);
  const put = (name: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    root.put(picture(name, art[name]), x, y, inFrontOf);
  const photo = put('相册', 690, 316).set({ active: false });
  const sash = put('窗扇', 690, 316, photo);
  const pane = put('玻璃窗', 590, 316).set({ active: false });
  const stones = root.put(group('垫脚石', {}), 480, 990);
  const girl = root.put(person('美女', GIRL, { scale: 0.8 }), 480, 994).loop(shiver);
  const walker = root.put(
    person('铁桶丧尸', zombie(messyHair('#5c6458')), { scale: 0.8 }),
    280,
    1316,
  );
  walker.loop(lurch);
  const reader = root.put(
    person('男丧尸', zombie(balding(), glasses()), { scale: 0.86 }),
    712,
    1316,
  );
  reader.face('left').loop(posing({ near: [50, -50], far: [70, -46], head: 8 }));
  tappable(root.put(picture('报纸', art.报纸), 660, 1196, reader), { isEmitTargetHide: true });

  const items = [
    photo,
    pane,
    put('路灯', 250, 810),
    put('配电箱', 720, 620),
    put('垃圾桶', 730, 900),
    put('消防栓', 346, 950),
    put('石墩', 430, 1044),
    put('狗狗', 606, 970),
    put('井盖子', 520, 1160),
    pinTo(walker, 'head', picture('铁桶', art.铁桶, { y: 70 })),
  ];
  const her = root.area('她身边', 390, 200, 180, 800);
  for (const item of items) dragOnto(item, [her]);
  swipeable(root.area('窗户', 630, 250, 120, 130), 'LEFT');
  return { root, girl, reader, walker, stones, photo, sash, pane };
}
