import { ui } from '../../../../core/pictures';
import { HEIGHT } from '../../../../engine';
import { spotOn } from '../../../../kit/clues/spots';
import { person } from '../../../../people/person';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { dragOnto, ONCE, pinTo, swipeable, tappable } from '../shared';
import art from './pictures';
import { DIVA, SIPPER, SLEEPER } from './team';

/** Three workers behind their conveyor belt, in a hall without power. */
export function workshop() {
  const root = sceneSet('layerNode', art.hall);
  const hang = (name: string, shown: keyof typeof art, x: number, y: number, place = {}) =>
    root.put(picture(name, art[shown], place), x, y);
  const gears = [hang('齿轮', 'gear', 470, 470), hang('小齿轮', 'gear', 566, 432, { scale: 0.66 })];
  const lever = hang('闸刀', 'lever', 268, 440, { anchorY: 0.1 });
  const banner = hang('横幅', 'trueBanner', 500, 276);
  tappable(root.put(picture('横批', art.idleBanner), 500, 276, banner), ONCE);
  const gloom = root.put(
    picture('停电', ui.white, { width: 1000, height: HEIGHT, tint: 0x10183c, opacity: 120 }),
    500,
    HEIGHT / 2,
  );
  const light = root.put(picture('灯光', art.light, HIDDEN), 500, 700, root.backdrop);

  const man = root.put(person('男工', SLEEPER, { scale: 1.4 }), 500, 1020);
  const diva = root.put(person('左女', DIVA, { scale: 1.34 }), 312, 1196);
  const sipper = root.put(person('右女', SIPPER, { scale: 1.34 }), 662, 1196).face('left');
  const belt = root.put(picture('传送带', art.belt, { anchorY: 0 }), 500, 1334);
  const onBelt = (name: string, shown: keyof typeof art, x: number, y: number) =>
    root.put(picture(name, art[shown]), x, y, belt);
  const parts = root.put(
    group(
      '零件',
      HIDDEN,
      [0, 1, 2, 3, 4, 5].map((i) => picture('螺母', art.nut, { x: i * 200 - 600 })),
    ),
    500,
    1178,
    belt,
  );
  const bin = onBelt('垃圾桶', 'bin', 730, 1256);

  const divasBody = root.area('左女身体', 230, 880, 160, 260);
  const mansBody = root.area('男工身体', 410, 730, 170, 280);
  const collar = pinTo(diva, 'chest', picture('扣上扣子', art.collar, { x: 2, y: 80, ...HIDDEN }));
  const badge = pinTo(man, 'chest', picture('史珍香', art.badge, { x: 8, y: 62, ...HIDDEN }));
  const hair = spotOn(man, 'head', '滑动头发', { y: 50, height: 70, ...HIDDEN });
  const sippersHand = root.area('右女的手', 580, 920, 220, 170).set(HIDDEN);

  swipeable(root.area('开电闸', 212, 340, 112, 190), 'DOWN');
  dragOnto(root.put(picture('工作服', art.workClothes), 716, 470, gloom), divasBody);
  tappable(spotOn(diva, 'hand', '点击兰花指', { width: 56, height: 60 }), {
    ...ONCE,
  }).addChild(picture('美甲', art.nails));
  swipeable(spotOn(diva, 'head', '滑动女生的脸', { height: 100 }), 'LEFT');
  swipeable(collar, 'LEFT');
  dragOnto(
    pinTo(sipper, 'chest', picture('右女翰哥衣服', art.bigJacket, { y: 42, scaleX: -1 })),
    mansBody,
  );
  swipeable(pinTo(man, 'chest', picture('口袋', art.pocket, { x: 8, y: 34 })), 'UP');
  dragOnto(badge, divasBody);
  dragOnto(onBelt('手套1', 'gloves', 420, 1172), root.area('男工的手', 400, 800, 200, 150));
  swipeable(spotOn(man, 'head', '滑动男生的脸', { height: 100 }), 'RIGHT');
  swipeable(hair, 'UP');
  dragOnto(
    pinTo(man, 'hand', picture('皮筋2', art.hairBand, { y: -16 })),
    spotOn(sipper, 'head', '右女的头发', { width: 150 }),
  );
  dragOnto(pinTo(sipper, 'hand', picture('奶茶', art.milkTea, { y: 14 })), bin);
  dragOnto(onBelt('大螺丝', 'bolt', 560, 1160), sippersHand);
  return {
    root,
    diva,
    man,
    sipper,
    gears,
    lever,
    gloom,
    light,
    parts,
    collar,
    badge,
    hair,
    sippersHand,
  };
}
