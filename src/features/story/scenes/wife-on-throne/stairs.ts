import { Common5 } from '../../../../core/common5';
import { glide, HEIGHT, type Script, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOn, spotOver } from '../../../../kit/clues/spots';
import { ANCIENT, EMPRESS, GENERALS } from '../../../../people/cast';
import { LIN_SOLDIER } from '../../../../people/houses';
import { held, type Look, wearing } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { idle, kneel, point } from '../../../../people/movements/basics';
import { sigh } from '../../../../people/movements/feelings';
import { strike } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { armour, helmet } from '../../../../people/wardrobe/ancient';
import { ponytail } from '../../../../people/wardrobe/hair';
import { spear } from '../../../../people/wardrobe/things';
import { smoke } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { snow } from '../../../../props/effects/water';
import { swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { group, picture } from '../../../../ui/build';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

const MULANS_SOLDIER: Look = {
  ...wearing(LIN_SOLDIER, ponytail(), helmet('#c8b088'), armour('#e89a2c', '#c8b088')),
  woman: true,
};

/** The sword is drawn, but trembles. */
const atBay: Movement = {
  length: 0.6,
  keys: { 0: { near: [72, -66], twist: 26, tilt: 30, nearHand: 'fist' }, 0.3: { tilt: 34 } },
};

/** The great stairs by torchlight. She stands at the top with the cushion that she has sewn. */
export function stairs() {
  const set = sceneSet('mainNode', art.stairs, { far: [640, 0.86], near: [1146, 1.16] });
  snow(set.put(group('雪', { width: 1000, height: HEIGHT }), 500, HEIGHT / 2), {
    lasting: true,
    scale: 0.6,
  });
  const banners = [262, 738].map((x) => ({
    old: swaying(set.put(picture('秦旗', art.qinBanner, { anchorY: 1 }), x, 300), 2, 1.3),
    hers: set.put(picture('林旗', art.linBanner, { anchorY: 1, scaleY: 0 }), x, 300),
  }));
  for (const x of [338, 662]) {
    const brazier = set.stand(picture('火盆', art.brazier, { anchorY: 0 }), x, 636);
    fire(brazier, { lasting: true, silent: true, y: 104, scale: 0.7 });
  }
  const soldiers = [
    [262, 800],
    [738, 800],
  ].map(([x = 0, y = 0]) =>
    set
      .stand(person('女兵', MULANS_SOLDIER, { scale: 0.76 }), x, y)
      .face(x < 500 ? 'right' : 'left'),
  );
  const wife = set.stand(person('林珊', ANCIENT.WIFE), 546, 650).face('left').mood('cross');
  wife.hold(held(art.cushion));
  const mulan = set.stand(person('木兰', GENERALS.木兰), 690, 1120).face('left').hold(spear());
  const hero = set.stand(person('男主', ANCIENT.HERO), 296, 1146).mood('shocked').loop(atBay);
  hero.hold(held(art.heldSword));

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    speakers: [hero, wife],
    clues: [
      {
        name: '林珊的脸',
        icon: art.wife,
        spot: spotOver(wife, 'linShanLian'),
        line: LINES.wife,
        after() {
          wife.play(point);
        },
      },
      {
        name: '木兰女将',
        icon: art.mulan,
        spot: spotOver(mulan, 'muLanNvJiangTouchArea'),
        line: LINES.mulan,
        *after() {
          Common5.playRecipe(effects.drums);
          for (const soldier of soldiers) soldier.play(strike);
          yield mulan.walkTo(set.at(630, 1120).x, mulan.y);
          yield mulan.play(strike);
          mulan.mood('sad');
        },
      },
      {
        name: '男主的武器',
        icon: art.sword,
        spot: spotOver(
          hero,
          'nanZhuBingQi',
          spotOn(hero, 'hand', '剑身', { y: 64, width: 60, height: 180 }),
        ),
        line: LINES.sword,
        *after() {
          hero.takeOff('hand').loop(idle).play(sigh);
          const sword = set.addChild(picture('剑', art.sword, { ...set.at(420, 940), angle: -30 }));
          yield glide(sword, 0.4, { ...set.at(450, 1070), angle: -186 }, 'quadIn');
          Common5.playRecipe(effects.hammer);
        },
      },
    ],
  });

  /** Her banners fall over his, and the army kneels. */
  function* takeThrone(): Script {
    // He and Mulan will go up there while the last line is read.
    set.area('台阶', 250, 530, 500, 500).with(AboveBubbles);
    // Both go up to her, which lifts their faces above the result.
    const [his, hers] = [set.at(392, 800), set.at(634, 806)];
    yield 0.25;
    hero.walkTo(his.x, his.y)(() => hero.face(wife).play(sigh));
    yield 0.55;
    Common5.playRecipe(effects.gong);
    smoke(wife, { colour: '#ffe9a0', scale: 1.4, silent: true });
    wife.become(EMPRESS).hold(held(art.cushion)).mood('sad');
    for (const { old, hers } of banners) {
      tween(hers)
        .to(0.6, { scaleY: 1 }, 'backOut')
        .call(() => old.destroy())
        .start();
    }
    for (const soldier of soldiers) soldier.face(wife).play(kneel);
    mulan.walkTo(hers.x, hers.y)(() => mulan.face(wife).play(kneel));
  }

  return { act, takeThrone };
}
