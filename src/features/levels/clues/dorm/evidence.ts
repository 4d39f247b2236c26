/*
 * Builds the last layer, in which the warden searches the broken bedroom and five clues lead to
 * the culprit. Three clues can be tapped at once, the hammer's handle waits behind the locker
 * doors, and the dent waits for the hammer head to be dragged onto the cooler. The scene is built
 * first because the clues refer to its nodes; the two handlers at the end then open the way to the
 * hidden ones.
 */
import { things } from '../../../../core/pictures';
import { tween } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { nod, shakeHead } from '../../../../people/movements/basics';
import { startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { table } from '../../../../props/furniture/tables';
import { twinkling } from '../../../../props/idling';
import { picture, redraw } from '../../../../ui/build';
import { type ClueAct, type ClueLevel, hop, spotOver, standing, thingClue } from '../shared';
import { AT_THE_SCENE as LINES } from './lines';
import { WARDEN } from './looks';
import { inspect } from './movements';
import art from './pictures';
import { room } from './room';
import { roommates } from './roommates';
import walnuts from './walnuts.pictures';

/** The warden searches the room, and the four watch her from the balcony. */
export function evidence(level: ClueLevel): ClueAct {
  const { set, window, balcony, cooler, locker } = room('现场', 'broken');
  const { zhuang, qian, han, wen } = roommates();
  // They are children of the balcony instead of standing on the set, so position and scale are
  // given by hand. Here y grows upward: the pair at -160 is lower than the pair near -80, and is
  // added after it to be drawn in front.
  balcony.addChildren(
    zhuang.set({ x: -52, y: -76, scale: 0.5 }).mood('sad'),
    wen.set({ x: 26, y: -80, scale: 0.5 }),
    han.set({ x: -52, y: -160, scale: 0.5 }),
    qian.set({ x: 28, y: -160, scale: 0.5 }),
  );
  sweat(zhuang, { lasting: true, silent: true });
  const warden = set.stand(person('宿管阿姨', WARDEN), 290, 1144).loop(inspect);
  const note = set.put(picture('认罪书', art.note, { angle: 5, scale: 0.88 }), 492, 540, window);
  const stool = set.stand(standing('翻倒的凳子', art.stool), 500, 866);
  const desk = set.stand(table('桌子', { scale: 0.95 }), 680, 1110);
  const shells = desk.top.put(standing('核桃壳', walnuts.shells));
  const handle = locker.inside.put(standing('镶钻的锤柄', art.handle), 30);

  const hammerHead = set.addChild(
    picture('锤头', art.hammerHead, { ...set.at(496, 1082), angle: 14 }),
  );
  // The cooler is the target and has to stay visible after the drop, since it carries the fitted
  // head that appears then.
  hammerHead.add(ANodeCheckScript, { checkNode: cooler, isHideCheckNode: false });
  const fitted = cooler.addChild(picture('凹坑', art.hammerHead, { x: -30, y: 16, active: false }));
  const walnut = picture('半个核桃', walnuts.half, { active: false });
  set.put(walnut, 520, 390, stool);
  // Inactive until the hammer head has been matched, which keeps the fifth clue from being found
  // too early.
  const dent = spotOver(cooler, '砸痕').set({ active: false });

  const act = level.layer(set, {
    title: '找出砸空调的人',
    tip: '把地上的金锤头拖到空调上比一比',
    answer: [
      '点击窗上的认罪书',
      '点击翻倒的凳子',
      '点击桌上的核桃壳',
      '点开柜门，点击锤柄',
      '把锤头拖到空调上，再点它',
      '砸空调的是钱少',
    ],
    clues: [
      thingClue(note, LINES.note, () => {
        // Both notes are 130 by 140, as both stools are 150 by 110, so the drawings can be swapped
        // without moving the node.
        redraw(note, art.circledNote);
        han.mood('shocked').play(shakeHead);
      }),
      thingClue(stool, LINES.stool, () => {
        redraw(stool, art.climbedStool);
        hop(stool);
        qian.mood('worried');
      }),
      thingClue(shells, LINES.shells, () => {
        hop(shells, 18);
        qian.play(startle);
        sweat(qian, { lasting: true, silent: true });
      }),
      thingClue(handle, LINES.handle),
      {
        name: '金锤头',
        icon: art.dent,
        spot: dent,
        line: LINES.dent,
        after: () => void warden.mood('smug').play(nod),
      },
    ],
  });

  // The area starts at its top left corner: it covers x 600 to 808 and y 420 to 780, with the
  // glittering gap near its middle.
  const doors = set.area('柜门', 600, 420, 208, 360);
  const gap = set.put(picture('门缝', art.gap), 712, 612, locker);
  twinkling(gap.addChild(picture('闪光', things.sparkle, { x: 20, y: -60, scale: 0.6 })), 0.7);
  act.on(doors, () => {
    // The sparkle is a child of the gap and goes with it.
    gap.destroy();
    locker.doors.open();
  });

  // Follows the drop on the cooler. It finds no clue by itself: it shows the head in its dent,
  // turns on the spot to be tapped, and lets the half walnut leap from the cooler, at y 390, to
  // the floor at y 1060.
  act.on(hammerHead, () => {
    fitted.active = walnut.active = dent.active = true;
    impact(fitted, { scale: 0.7 });
    tween(walnut).jumpTo(0.7, set.at(500, 1060), 60).start();
  });
  return act;
}
