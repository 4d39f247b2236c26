/*
 * Plays two searches in one room. Both layers and all the figures are built at once, with the
 * director, the open door and the syringe inactive. The script runs the search for evidence, hands
 * the set over to the second layer, lets the director in and runs the search on him. The set is
 * shared by both layers but has one parent at a time, so the order of building and of the
 * hand-over matters.
 */
import type { Script } from '../../../../engine';
import type { Clue } from '../../../../kit/clues/act';
import { TouchBEndScript } from '../../../../kit/clues/clue-point';
import { Common } from '../../../../kit/level';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import { holdOut } from '../../../../people/movements/chores';
import { shiver, startle, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sweat } from '../../../../props/effects/water';
import { table } from '../../../../props/furniture/tables';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueLevel, cluesBy, spotOn, standing } from '../shared';
import backdrops from './backdrops.pictures';
import { DIRECTOR_TIP, IN_THE_LAB, THE_DIRECTOR } from './lines';
import { DIRECTOR, REPORTER } from './looks';
import art from './pictures';

/**
 * The last answer asks for no choice but for the syringe to be dragged to the director. The script
 * below does not handle that; the syringe and the director are returned for it.
 */
const ANSWER = [
  '点击墙上的实验日期、监控',
  '点击培养罐、绿色药桶',
  '点击实验记录、垃圾桶里的配方',
  '点击所长的脖子、眼睛、绿爪子',
  '点击所长的尾巴、身上的钥匙',
  '都不选，把桌上的针管拖向所长',
];

/** One room and two sets of clues: first the evidence, then the director who walks in on it. */
export function lab(level: ClueLevel) {
  const set = sceneSet('实验室', backdrops.lab);
  const openDoor = set.put(picture('开门', art.openDoor, { active: false }), 700, 579);
  const bench = set.stand(table('实验台', { colour: '#c4d4dc', scale: 0.8 }), 490, 790);
  const reporter = set.stand(person('记者', REPORTER, { scale: 1.05 }), 320, 1140).loop(think);
  const director = set.stand(person('角色', DIRECTOR, { scale: 1.35, active: false }), 632, 1090);
  director.face('left').loop(holdOut);
  const syringe = set.put(
    picture('针', art.syringe, { active: false, scale: 0.9 }),
    436,
    672,
    bench,
  );

  // The order here is the order of the evidence clues, which are made from these values.
  const things = {
    date: set.put(picture('实验日期', art.实验日期), 490, 380),
    tank: set.stand(standing('培养罐', art.培养罐), 290, 750),
    monitor: set.put(picture('监控', art.监控), 700, 330),
    records: bench.top.put(standing('实验记录', art.实验记录), 40),
    barrel: set.stand(standing('绿色药桶', art.绿色药桶), 484, 1140),
    formula: set.stand(standing('解药配方', art.解药配方), 744, 890),
  };

  // Makes a clue that sits on the director's body, tied to a bone by name. The type of the name
  // admits just the keys that have both a line and a picture, so a misspelt one does not compile.
  // The height is 70 unless given; the tail asks for 104.
  const giveaway = (
    name: keyof typeof THE_DIRECTOR & keyof typeof art,
    bone: string,
    x: number,
    y: number,
    height = 70,
  ): Clue => ({
    name,
    icon: art[name],
    spot: spotOn(director, bone, name, { x, y, width: 84, height }).with(TouchBEndScript),
    line: THE_DIRECTOR[name],
    // Drops what sweat returns, so that the callback itself returns nothing.
    after: () => void sweat(director),
  });
  // Built before the evidence although it is played after it; the returned acts are in playing
  // order.
  const suspect = level.layer(set, {
    clues: [
      giveaway('绿色汁液', 'chest', 0, 82),
      giveaway('红眼睛', 'head', 10, 0),
      giveaway('绿爪子', 'farHand', 14, -4),
      giveaway('尾巴', 'chest', -80, -22, 104),
      giveaway('大门钥匙', 'chest', 8, -6),
    ],
  });
  // Made last, so that it holds the set until the director comes.
  const evidence = level.layer(set, {
    title: '找到证据逃出去',
    tip: '点击墙上的实验日期',
    answer: ANSWER,
    clues: Object.values(things).map((thing) => cluesBy(IN_THE_LAB)(thing)),
  });

  function* play(): Script {
    yield* level.openLayer();
    yield* level.converse([IN_THE_LAB.enter]);
    yield evidence.findClues();
    yield 3;
    hide(evidence.node);
    // The set moves out of the layer that has just been hidden, or the room would vanish with it.
    // Index 0 puts it beneath whatever the new layer already holds.
    suspect.node.addChild(set, 0);
    // Raised before openLayer is called again, so that the call finds the second layer as the
    // current one.
    level.curLayerIndex++;
    yield* level.openLayer();

    show(openDoor);
    level.sound('开门');
    reporter.mood('scared').loop(shiver).play(startle);
    // She has pocketed the records.
    hide(things.records);
    yield 1;
    // The door has stood open for a second by now, and the director speaks after he has fully
    // appeared.
    yield fadeIn(director, 1);
    yield level.say(THE_DIRECTOR.enter);
    // Swaps the last tip for the director's and keeps the others: tips A and B become A and
    // DIRECTOR_TIP. Both slice and the spread copy, so level.hints keeps its own list.
    Common.GameSubTipConfigs = [...level.hints.tips.slice(0, -1), DIRECTOR_TIP];
    yield suspect.findClues();
    yield 3;
    level.hideStrip();
  }
  // The figures and the syringe go out with the acts, because the syringe is still inactive when
  // play ends.
  return { acts: [evidence, suspect], play, set, reporter, director, syringe };
}
