/*
 * Sets up the inspection in the dormitory and the scene that follows it in the corridor. The ten
 * offences share one kind of clue, but differ in how they come to light: some lie open, some are
 * uncovered by a swipe, and others wait until something else has been done. The first function
 * returns the act with its basket for the caller, the second a finished set. Both scenes use the
 * same looks and pictures, so the culprits and the evidence stay recognisable.
 */
import { glide, type Script, tween } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { show } from '../../../../kit/visibility';
import { fixedTo, wearing } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cry, foldArms, point, sitUp } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { fidget, shiver, sigh } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { chopsticks } from '../../../../people/wardrobe/things';
import { steam, stink } from '../../../../props/effects/clouds';
import { swaying, twinkling } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { behindSwipe, type ClueLevel, cluesBy, hop, spotOver } from '../shared';
import backdrops from './backdrops.pictures';
import { ANSWER, CLUES, EXCUSE } from './lines';
import { LOOKOUT, MATRON, SWOT, VISITOR } from './looks';
import art from './pictures';

/**
 * The armband is added to the matron's look once, for both scenes.
 */
const ON_DUTY = wearing(MATRON, { side: 'near', pieces: [['upperArm', art.袖章]] });
const LASTING = { lasting: true, silent: true };

/** With both arms spread. */
const barTheWay: Movement = {
  length: 0.8,
  keys: {
    0: { near: [-76, 10], far: [98, -8], nearHand: 'open', farHand: 'open', lean: -3 },
    0.4: { near: [-74, 20], far: [96, -20], lean: 2 },
  },
};

const clue = cluesBy(CLUES);
/**
 * The picture's name doubles as the name of the node, and the type keeps it to names that exist.
 */
const thing = (name: keyof typeof art) => picture(name, art[name]);

/** A dormitory on the night of the inspection. */
export function dormitory(level: ClueLevel) {
  const set = sceneSet('宿舍', backdrops.dormitory);
  set.put(person('上铺', SWOT, { scale: 0.88 }).starts(sitUp).loop(shiver), 262, 458);
  // The keys are for this function's own use; the values become the clues below. Litter and basket
  // start inactive, the litter until the broom has been under the bed.
  const things = {
    cat: set.put(thing('猫'), 500, 402),
    pot: set.put(thing('电火锅'), 516, 942),
    sockets: set.put(thing('插排'), 672, 1004),
    socks: set.put(thing('臭袜子'), 456, 540),
    candle: set.put(thing('蜡烛'), 408, 398),
    dummy: set.put(thing('替身'), 340, 634),
    tiles: set.put(thing('麻将'), 575, 1094),
    guest: set.put(thing('外校同学'), 710, 634),
    litter: set.put(thing('垃圾').set({ active: false }), 476, 780),
    basket: set.put(thing('吊篮').set({ active: false }), 690, 346),
  };
  // Anchored at the left edge, so that shrinking scaleX folds the leaves towards their hinge
  // instead of their middle.
  const leaves = set.put(thing('柜门板').set({ anchorX: 0 }), 612, 615, things.guest);
  // A picture apart from the desk, so that it can slide while the desk stays put.
  const drawer = set.put(thing('抽屉面'), 575, 1112);
  const lookout = set
    .put(person('挡路的同学', LOOKOUT, { scale: 1.08 }), 672, 900)
    .face('left')
    .loop(barTheWay);
  const matron = set.put(person('宿管', ON_DUTY, { scale: 1.4 }), 322, 1246).loop(foldArms);
  steam(things.pot, { ...LASTING, scale: 0.5 });
  stink(things.socks, { ...LASTING, scale: 0.4 });
  swaying(things.basket, 3, 0.8);
  twinkling(things.sockets.addChild(picture('火星', art.火星, { x: 30, y: 36 })), 0.2);
  const broom = set.put(thing('扫把').set({ angle: 8, scale: 1.1 }), 746, 1062);
  const underBed = set.area('床底', 220, 700, 320, 120);
  broom.add(ANodeCheckScript, { checkNode: underBed });
  // Inactive while the lookout bars the way. The guest therefore takes three steps: send the
  // lookout off, swipe the doors open, tap the guest.
  const doors = set.area('柜门', 614, 450, 180, 320).set({ active: false });
  const blocker = spotOver(lookout, '挡');

  const act = level.layer(set, {
    title: '找出宿舍中的不和谐之处',
    tip: '点击猫',
    answer: ANSWER,
    speakers: [lookout],
    clues: Object.values(things).map((found) =>
      clue(found, () => {
        // Each find angers the matron, whichever clue it is.
        matron.mood('angry').play(point);
        hop(found, 18);
      }),
    ),
  });
  behindSwipe(act, things.dummy, set.put(thing('被子'), 372, 636, things.dummy), 'RIGHT');
  // The front slides as the swipe goes: y counts upwards for nodes, so -44 moves it down.
  behindSwipe(act, things.tiles, set.area('抽屉', 468, 1070, 214, 90), 'DOWN', () =>
    tween(drawer).by(0.2, { y: -44 }, 'quadOut').start(),
  );
  behindSwipe(act, things.guest, doors, 'LEFT', () =>
    glide(leaves, 0.3, { scaleX: 0.1 }, 'quadOut'),
  );
  act.on(blocker, function* (): Script {
    // Turns a point of the backdrop into the set's own coordinates, which walkTo needs. From 672
    // to 584 he clears most of the locker.
    const { x, y } = set.at(584, 900);
    lookout.loop(fidget).walkTo(x, y);
    // The block spans the walk and the excuse, and has to be lifted again before the handler ends,
    // or the player could do nothing more. The doors become swipeable last.
    level.block();
    yield 1;
    yield level.say(EXCUSE);
    level.unblock();
    show(doors);
  });
  act.on(broom, function* (): Script {
    const { litter } = things;
    // Read before the next line overwrites them: these are the resting place on the floor, to
    // which the litter glides back after being moved under the bed.
    const { x, y } = litter;
    litter.set({ active: true, scale: 0.2, x: underBed.x, y: underBed.y });
    // Input is held while the litter slides out and grows from 0.2 to full size.
    yield level.blocking(glide(litter, 1, { x, y, scale: 1 }));
  });
  return { act, caozuo: things.basket };
}

/** The culprits line the corridor, melon and all, and the matron sees to the evidence. */
export function reckoning(): SceneSet {
  // Nothing here is a clue any more; it is a closing picture with loops that run by themselves.
  const set = sceneSet('走廊', backdrops.corridor);
  set.put(thing('通报').set({ angle: 3 }).with(PopIn), 500, 310);
  for (const [look, x, movement] of [
    [SWOT, 296, sigh],
    [LOOKOUT, 450, cry],
    [VISITOR, 622, sigh],
  ] as const) {
    // The written apology goes over each culprit's own look, leaving the looks used in the
    // dormitory as they are.
    const culprit = person('同学', wearing(look, fixedTo('chest', art.检讨)), { scale: 1.08 });
    set.stand(culprit, x, 830).mood('sad').loop(movement);
  }
  // Turned a quarter from how it lay under the quilt, to join the line of culprits.
  set.put(thing('替身').set({ angle: -90 }), 752, 726);
  // Kept in a constant because the pot and the cat are both placed with reference to it.
  const table = set.put(thing('饭桌'), 410, 1180);
  steam(set.put(thing('电火锅'), 470, 1062, table), { ...LASTING, scale: 0.6 });
  set.put(thing('猫'), 318, 1070, table);
  const matron = set.stand(person('宿管', ON_DUTY, { scale: 1.4 }), 680, 1310);
  matron.face('left').mood('happy').wear(chopsticks()).loop(eat);
  return set;
}
