/** What the man does at each lock. Each leaves him standing where he stood. */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Picture, type Script, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { give, point } from '../../../../people/movements/basics';
import { startle } from '../../../../people/movements/feelings';
import { kick, punch } from '../../../../people/movements/quarrels';
import { dog } from '../../../../props/animals/dog';
import { hearts, notes } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { effects } from '../../../../sound';
import type { Recipe } from '../../../../sound/recipe';
import { OUTLINED, picture, text } from '../../../../ui/build';
import { pinTo } from '../shared';
import type { Item } from './locks';
import art from './pictures';
import type { Landing } from './scene';

const LOCK = [666, 617] as const;
/** How much taller stilts make him, in his own units. */
const STILT = 110;

/** The lock's verdict rises from it. */
function* verdict({ set }: Landing, words: string, sound: Recipe): Script {
  Common5.playRecipe(sound);
  const node = set.addChild(
    text('判定', words, set.at(688, 830), { ...OUTLINED, size: 40, outlineColor: 0x1e8b44 }),
  );
  yield tween(node).by(0.9, { y: 30 }, 'quadOut').play();
  node.destroy();
}

/** He holds a thing up to the lock, until it has answered. */
function* present(
  scene: Landing,
  thing: Node,
  words: string,
  sound: Recipe,
  use?: () => void,
): Script {
  const { set, man } = scene;
  man.play(give);
  set.addChild(thing.set(set.at(500, 740)));
  yield glide(thing, 0.45, set.at(LOCK[0] - 56, LOCK[1] + 50), 'backOut');
  use?.();
  yield* verdict(scene, words, sound);
  thing.destroy();
}

const held = (shown: Picture) => picture('道具', shown, { scale: 1.2 });

function* step({ man }: Landing, units: number): Script {
  yield tween(man)
    .jumpTo(0.25, { x: man.x + units, y: man.y }, 20)
    .play();
}

export const TRICKS: Record<Item, (scene: Landing) => Script> = {
  *钥匙(scene) {
    const key = held(art.key).set({ angle: 180 });
    yield* present(scene, key, '咔嗒！', effects.snap, () =>
      tween(key).by(0.3, { angle: -70 }).start(),
    );
  },
  *手机(scene) {
    yield* present(scene, held(art.phone), '广告 30 秒', effects.scan);
    show(scene.cameraPhone);
  },
  *小狗(scene) {
    const { set } = scene;
    const puppy = dog('举起的狗', {}, { scale: 0.95 }).loop('sit');
    scene.man.play(give);
    yield tween(set.addChild(puppy.set(set.at(520, 900))))
      .jumpTo(0.45, set.at(570, 730), 60)
      .play();
    hearts(puppy);
    yield* verdict(scene, '欢迎回家', effects.dog);
    tween(puppy.face('left')).jumpTo(0.5, set.at(560, 1240), 80).start();
  },
  *蜜蜂(scene) {
    const { man } = scene;
    const bee = pinTo(man, 'head', picture('蜇人的蜜蜂', art.bee, { x: 120, y: 0, scale: 0.7 }));
    yield glide(bee, 0.4, { x: 40, y: -34 }, 'backIn');
    impact(bee, { scale: 0.6 });
    man.play(startle);
    tween(bee)
      .by(0.8, { x: 360, y: 400 }, 'quadIn')
      .call(() => bee.destroy())
      .start();
    const lips = pinTo(
      man,
      'head',
      picture('香肠嘴', art.swollenLips, { x: 18, y: -38, scale: 0.2 }),
    );
    yield glide(lips, 0.6, { scale: 0.7 }, 'backOut');
    yield* verdict(scene, '够性感！', effects.heart);
  },
  /** They push out and in again under his feet. */
  *高跷(scene) {
    const { man } = scene;
    const home = { x: man.x, y: man.y };
    const stilts = ['foot', 'farFoot'].map((bone) =>
      pinTo(man, bone, picture('踩着的高跷', art.stilt, { y: -2, anchorY: 1, scaleY: 0 })),
    );
    for (const stilt of stilts) glide(stilt, 0.4, { scaleY: 1 });
    yield tween(man)
      .jumpTo(0.4, { x: home.x + 50, y: home.y + STILT * man.scaleY }, 40)
      .play();
    tween(man).to(0.3, { angle: 3 }).to(0.3, { angle: -3 }).to(0.3, { angle: 0 }).start();
    yield* verdict(scene, '两米零一', effects.right);
    for (const stilt of stilts) glide(stilt, 0.4, { scaleY: 0 }, 'quadIn');
    yield glide(man, 0.4, home, 'quadIn');
    for (const stilt of stilts) stilt.destroy();
  },
  *拳套(scene) {
    const { man, set } = scene;
    for (const bone of ['hand', 'farHand'])
      pinTo(man, bone, picture('戴着的拳套', art.glove, { y: -8, angle: 180 }));
    yield* step(scene, 70);
    man.play(punch);
    yield man.moment('impact');
    impact(set, set.at(...LOCK));
    yield* verdict(scene, '999！', effects.gong);
    yield* step(scene, -70);
  },
  *手机3(scene) {
    yield* present(scene, held(art.selfie), '是仙女本人', effects.scan);
  },
  *收音机(scene) {
    const radio = held(art.radio);
    yield* present(scene, radio, '“大笨蛋！”', effects.message, () => notes(radio));
  },
  *身份证(scene) {
    yield* present(scene, held(art.idCard), '0 5 2 0', effects.right, () => scene.man.play(point));
  },
  *上划男生的脚(scene) {
    const { man, set } = scene;
    yield* step(scene, 60);
    man.play(kick);
    yield man.moment('impact');
    impact(set, { ...set.at(650, 800), scale: 1.4 });
    yield* verdict(scene, '服了你了', effects.hit);
    yield* step(scene, -60);
  },
};
