import { Ending, type Node, type Script } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { fadeAway, show } from '../../../../kit/visibility';
import { held, type Mood } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cry, idle, kneel, laugh } from '../../../../people/movements/basics';
import { exercise } from '../../../../people/movements/chores';
import { salute, shiver } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { lurch } from '../../../../people/undead';
import { stink } from '../../../../props/effects/clouds';
import { impact } from '../../../../props/effects/stars';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { behindSwipe, type ClueLevel, hop } from '../shared';
import backdrops from './backdrops.pictures';
import { changeBackground } from './backgrounds';
import { IN_THE_YARD as LINES, zombieLog } from './lines';
import { INFECTED, REPORTER } from './looks';
import art from './pictures';

type Item = keyof typeof INFECTED;
type Place = readonly [x: number, y: number];

/** Where each item lies, and where the one stands whom it drives off, and how he takes it. */
const ACTIONS: Record<Item, { lies: Place; stands: Place; mood: Mood; does: Movement }> = {
  牛肉: { lies: [470, 1110], stands: [440, 910], mood: 'love', does: laugh },
  砖: { lies: [720, 1110], stands: [580, 890], mood: 'determined', does: exercise },
  打火机: { lies: [590, 1250], stands: [370, 670], mood: 'scared', does: shiver },
  手电筒: { lies: [720, 1250], stands: [726, 800], mood: 'shocked', does: cry },
  鞋子道具: { lies: [600, 1110], stands: [290, 840], mood: 'dizzy', does: kneel },
  符咒: { lies: [700, 400], stands: [540, 650], mood: 'shy', does: salute },
};

/** Six of the infected bar the door, and each has his weak spot. */
export function yard(level: ClueLevel) {
  const set = sceneSet('院子', backdrops.yard, { far: [650, 0.72], near: [1280, 1.06] });
  const reporter = set.stand(person('记者', REPORTER), 316, 1290).loop(shiver);
  const intercom = set.put(picture('喇叭', art.intercom), 670, 290);
  const backpack = set.put(picture('背包', art.backpack), 460, 1226);
  const crowd = set.area('感染者', 210, 500, 420, 400);
  const girl = set.area('女孩', 670, 540, 120, 260);
  const cleared = new Ending();
  let left = Object.keys(ACTIONS).length;

  const act = level.layer(set, {
    title: '赶走它们',
    tip: '上划背包将牛肉丢给感染者吃',
    answer: [
      '上划背包，把牛肉丢给感染者',
      '把地上的砖丢给感染者',
      '把打火机拖向感染者',
      '用手电筒照白衣女孩',
      '把臭鞋子丢给感染者',
      '把墙上的符咒拖给感染者',
    ],
    speakers: [reporter, intercom],
  });

  function* driveOff(name: Item, item: Node, creature: Person): Script {
    const { mood, does } = ACTIONS[name];
    if (item.checkNode === crowd) show(crowd);
    impact(creature.mood(mood).hold(held(art[name])));
    if (does.stance) creature.loop(idle).play(does);
    else creature.loop(does);
    yield level.say(zombieLog[name]);
    yield fadeAway(creature, 1);
    if (--left === 0) cleared.reach();
  }

  for (const name of Object.keys(ACTIONS) as Item[]) {
    const { lies, stands } = ACTIONS[name];
    const creature = set.stand(person(`怕${name}的`, INFECTED[name]), ...stands).loop(lurch);
    if (stands[0] > 400) creature.face('left');
    const item = set.addChild(picture(name, art[name], set.at(...lies)));
    item.add(ANodeCheckScript, { checkNode: name === '手电筒' ? girl : crowd });
    act.on(item, () => driveOff(name, item, creature));
    if (name === '鞋子道具') stink(item, { lasting: true, silent: true, scale: 0.5 });
    if (name === '牛肉') {
      behindSwipe(act, item, set.area('背包口', 390, 1156, 140, 140), 'UP', () => hop(backpack));
    }
  }

  function* play(): Script {
    yield* level.openLayer();
    yield* level.converse([LINES.fright, LINES.plan]);
    act.locked = false;
    yield cleared.wait;
    reporter.mood('happy').loop(idle);
    yield 3;
    level.sound('开门');
    yield changeBackground(set, backdrops.openYard);
    yield level.say(LINES.welcome);
    const { x, y } = set.at(500, 680);
    reporter.mood('determined').walkTo(x, y);
    yield level.say(LINES.conclusion);
  }
  return { act, play };
}
