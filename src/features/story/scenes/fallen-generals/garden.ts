/*
 * Builds the garden with its people and four clues, and scripts how the two generals fall and are
 * laid to rest. Scripts run side by side and meet through two signals: act.touched, which tells
 * when spots have been found, and the fallen set, which tells who is already lying. The clues can
 * be found in different orders, so each script waits for what it needs and does not count on a
 * sequence. The screen uses the returned act for the clues and calls mourn for the ending.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Script, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import { ANCIENT, GENERALS } from '../../../../people/cast';
import { wearing } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cry, into, kneel, LYING } from '../../../../people/movements/basics';
import { sigh } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { dirt, scarf } from '../../../../people/wardrobe/accessories';
import { spear } from '../../../../people/wardrobe/things';
import { swaying } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

/** How long 红玉 still stands after her last words have begun. */
const LAST_WORDS_SECONDS = 3;
const PETALS = 14;

/** Kept upright only by what the far hand holds, so many units below the neck. */
const holdOn = (grip: number): Movement => ({
  length: 4,
  keys: {
    0: { far: [80, -grip], farHand: 'fist', lean: 6, head: 9, hip: [0, -6] },
    2: { head: 11 },
  },
});
const sink = into({ ...LYING, level: 0 }, 1);
/**
 * It has no keys, so as a loop it merely takes the place of holdOn.
 */
const rest: Movement = { length: 1, keys: {} };
const bowHead: Movement = {
  length: 3,
  keys: { 0: { lean: 5, head: 6, look: [0, -1] }, 1.5: { head: 8 } },
};

/** The two still stand before the gate, one at her spear and one at the flag. */
export function garden() {
  const set = sceneSet('mainNode', art.garden, { far: [800, 0.88], near: [1146, 1.08] });
  const pole = set.put(picture('旗杆', art.pole, { anchorY: 0 }), 532, 840);
  swaying(set.put(picture('帅旗', art.flag, { anchorX: 0 }), 532, 328, pole), 2, 1.4);
  const xianYing = set.stand(person('冼英', wearing(GENERALS.冼英, dirt(), spear())), 384, 776);
  xianYing.mood('sleeping').loop(holdOn(70));
  const hongYu = set.stand(person('红玉', wearing(GENERALS.红玉, dirt())), 612, 850);
  hongYu.face('left').mood('tired').loop(holdOn(34));
  set.stand(picture('破鼓', art.drum, { anchorY: 0 }), 540, 1130);
  const hero = set.stand(person('男主', wearing(ANCIENT.HERO, scarf('#2fa89a'))), 304, 1150);
  hero.mood('sad');
  const sister = set.stand(person('妙真', GENERALS.妙真), 700, 1160).face('left');
  sister.starts(kneel).mood('sad').loop(bowHead);
  scatterPetals(set);

  const flag = set.area('junQiTouchArea', 530, 243, 236, 170);
  const hongYusFace = spotOver(hongYu, 'hongYuLianTouchArea');
  set.area('红玉倒下的位置', 640, 730, 130, 135).with(AboveBubbles);
  // A general enters once her fall is over; layToRest waits for that.
  const fallen = new Set<Person>();

  // Lets one general sink to the ground with a shadow fading in under her. The shadow takes the
  // order below hers so that she covers it.
  function* fall(general: Person): Script {
    const { x, y, order } = general;
    const shade = picture('影子', art.shade, { x, y: y + 4, order: order - 1, opacity: 0 });
    glide(set.addChild(shade), 1, { opacity: 255 });
    // The grip has to go before she sinks: the far hand is emptied and the holdOn loop replaced.
    // The yield holds the script until she is down, so she is not counted as fallen too early.
    yield general.takeOff('farHand').loop(rest).play(sink);
    fallen.add(general.mood('sleeping'));
  }

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    speakers: [hero, hongYu],
    clues: [
      {
        name: '秦字帅旗',
        icon: art.flag,
        spot: flag,
        line: LINES.flag,
        after() {
          Common5.playRecipe(effects.wind);
          sister.loop(cry);
        },
      },
      {
        name: '冼英的脸',
        icon: art.xianYing,
        spot: spotOver(xianYing, 'xianYingLianTouchArea'),
        line: LINES.xianYing,
        // She falls as soon as her own clue is done, with no second condition.
        after: () => fall(xianYing.mood('crying')),
      },
      {
        name: '红玉的脸',
        icon: art.hongYu,
        spot: hongYusFace,
        line: LINES.hongYu,
        // There is no fall here, since 红玉 also waits for the flag; relieveHongYu sees to it.
        after() {
          hongYu.mood('sad');
        },
      },
      {
        name: '男主的脸',
        icon: art.hero,
        spot: spotOver(hero, 'nanZhuLianTouchArea'),
        line: LINES.hero,
        after() {
          hero.play(sigh);
        },
      },
    ],
  });

  /** She lets go only when he has seen the flag, and her. */
  function* relieveHongYu(): Script {
    // Both spots are needed, in either order. If her face is found first, she stays on her feet
    // until the flag is found too.
    yield act.touched(flag, hongYusFace);
    yield LAST_WORDS_SECONDS;
    yield* fall(hongYu.mood('sleeping'));
  }
  // Started at once, so that it is already waiting when the first spot is tapped.
  act.run(relieveHongYu());

  /** She is covered with the colours, and a light rises for her. */
  function* layToRest(general: Person): Script {
    // When the mourning begins, 红玉 may still be speaking or sinking. The bare yield gives the
    // other scripts their turn between checks; without it this loop would never end, as her fall
    // could not go on.
    while (!fallen.has(general)) yield;
    const { x, y, order } = general;
    // It is 1 or -1 with the way she is turned. For 1 the pall lies at x + 50 and the lantern
    // starts at x - 30; for -1 they are at x - 50 and x + 30.
    const towardsFeet = Math.sign(general.scaleX);
    const pall = picture('覆旗', art.pall, {
      x: x + 50 * towardsFeet,
      y: y + 70,
      order: order + 1,
      opacity: 0,
    });
    // The pall comes down while it fades in: from y + 70 by -32 to y + 38.
    tween(set.addChild(pall)).by(0.5, { y: -32, opacity: 255 }, 'sineOut').start();
    const light = set.addChild(
      picture('天灯', art.skyLantern, { x: x - 30 * towardsFeet, y: 40, opacity: 0 }),
    );
    // The light fades in during the first 0.6 of its four seconds of rising, which take it from 40
    // to 210. Only its x comes from the general, so both lights start at the same height.
    glide(light, 0.6, { opacity: 255 });
    tween(swaying(light, 4, 1.2))
      .by(4, { y: 170 }, 'sineOut')
      .start();
  }

  /** He kneels before them. */
  function* mourn(): Script {
    yield 0.6;
    const { x, y } = set.at(350, 1120);
    yield hero.walkTo(x, y);
    Common5.playRecipe(effects.toll);
    // Each general gets a script of her own, so one who is still falling does not hold up the
    // other or the hero's kneeling.
    for (const general of [xianYing, hongYu]) act.run(layToRest(general));
    yield hero.play(kneel);
    hero.loop(bowHead);
  }

  return { act, mourn };
}

/** The pear trees shed their blossom, on and on. */
function scatterPetals(set: SceneSet): void {
  // The multipliers scatter the petals without chance: petal 0 starts at (240, 120), petal 1 at
  // (503, 271), petal 2 at (766, 422). The remainders keep x within 240 to 879 and y within 120 to
  // 679.
  for (let i = 0; i < PETALS; i++) {
    const start = { ...set.at(240 + ((i * 263) % 640), 120 + ((i * 151) % 560)), opacity: 0 };
    // The fade of -255 undoes the +255, so a petal is invisible when it jumps back to its start.
    // The middle leg grows with i, so a round takes 4 seconds for the first petal and 6.6 for the
    // last, and they drift out of step.
    tween(set.addChild(picture('花瓣', art.petal, start)))
      .by(1, { x: -24, y: -70, angle: 80, opacity: 255 })
      .by(2 + i / 5, { x: -80, y: -260, angle: 300 })
      .by(1, { x: -24, y: -70, angle: 80, opacity: -255 })
      .to(0, start)
      .repeat()
      .start();
  }
}
