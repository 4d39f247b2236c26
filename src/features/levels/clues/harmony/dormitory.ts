import { type Script, tween } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { show } from '../../../../kit/visibility';
import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { twinBuns } from '../../../../people/wardrobe/hair';
import { pyjamas, slippers } from '../../../../people/wardrobe/modern';
import { steam, stink } from '../../../../props/effects/clouds';
import { bunkBed } from '../../../../props/furniture/bunk-bed';
import { desk } from '../../../../props/furniture/tables';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { behindSwipe, type ClueLevel, cluesBy, standing } from '../shared';
import { ANSWER, CLUES, EXCUSE } from './lines';
import art from './pictures';

const LOOKOUT: Look = {
  woman: true,
  mood: 'worried',
  wears: [twinBuns(), pyjamas('#f8b860'), slippers('#fff')],
};

const clue = cluesBy(CLUES);
const thing = (name: keyof typeof art) => picture(name, art[name]);

/** A dormitory on the night of the inspection. */
export function dormitory(level: ClueLevel) {
  const set = sceneSet('宿舍', art.dormitory);
  const bunk = set.put(bunkBed('双层床', { scale: 0.74 }), 360, 800);
  const closet = set.put(
    wardrobe('衣柜', { colour: '#a8c4b8', empty: true, scale: 0.8 }),
    700,
    790,
  );
  const table = set.put(desk('书桌', { scale: 0.9 }), 340, 1130);
  const things = {
    cat: set.put(thing('猫'), 310, 452, bunk),
    pot: set.put(thing('电火锅'), 290, 966, table),
    sockets: set.put(thing('插排'), 610, 1100),
    socks: set.put(thing('臭袜子'), 660, 970),
    candle: set.put(thing('蜡烛'), 430, 450, bunk),
    dummy: set.put(thing('替身'), 320, 704, bunk),
    tiles: set.put(thing('麻将'), 410, 1060, table),
    guest: closet.inside.put(standing('外校同学', art.外校同学)),
    litter: set.put(thing('垃圾').set({ active: false }), 330, 850),
    basket: set.put(thing('吊篮').set({ active: false }), 560, 330),
  };
  const lookout = set
    .put(person('挡路的同学', LOOKOUT, { scale: 0.94 }), 690, 860)
    .face('left')
    .loop(foldArms);
  steam(things.pot, { lasting: true, silent: true, scale: 0.5 });
  stink(things.socks, { lasting: true, silent: true, scale: 0.4 });
  twinkling(things.sockets.addChild(picture('火星', art.火星, { x: 40, y: 30 })), 0.2);
  const broom = set.put(thing('扫把'), 750, 1040);
  broom.add(ANodeCheckScript, { checkNode: set.area('床底', 220, 740, 290, 110) });
  const doors = set.area('柜门', 610, 450, 180, 300).set({ active: false });
  const blocker = set.area('挡', 630, 540, 140, 320);

  const act = level.layer(set, {
    title: '找出宿舍中的不和谐之处',
    tip: '点击猫',
    answer: ANSWER,
    speakers: [lookout],
    clues: Object.values(things).map((found) => clue(found)),
  });
  behindSwipe(act, things.dummy, set.put(thing('被子'), 332, 700, things.dummy), 'RIGHT');
  behindSwipe(act, things.tiles, set.area('抽屉', 350, 1020, 120, 90), 'DOWN', () =>
    table.drawer.open(),
  );
  behindSwipe(act, things.guest, doors, 'LEFT', () => closet.doors.open());
  act.on(blocker, function* (): Script {
    const { x, y } = set.at(540, 1010);
    lookout.loop(fidget).walkTo(x, y);
    yield level.blocking(1);
    yield level.blocking(level.say(EXCUSE));
    show(doors);
  });
  act.on(broom, function* (): Script {
    const { litter } = things;
    const { x, y } = litter;
    litter.set({ active: true, scale: 0.2, ...set.at(360, 790) });
    yield level.blocking(tween(litter).to(1, { x, y, scale: 1 }, 'quadOut').play());
  });
  return { act, caozuo: things.basket, lookout };
}
