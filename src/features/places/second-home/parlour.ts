import { soft, ui } from '../../../core/pictures';
import { HEIGHT, type Node, type Picture } from '../../../engine';
import { ANCIENT, HERO_IN_VEST, SON, WIFE } from '../../../people/cast';
import type { Look } from '../../../people/look';
import { cry, lieOn } from '../../../people/movements/basics';
import { shiver } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { blanket } from '../../../people/wardrobe/accessories';
import { fire } from '../../../props/effects/fire';
import { snow } from '../../../props/effects/water';
import { sofa } from '../../../props/furniture/seats';
import { swaying } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import art from './keepsakes.pictures';
import walls from './parlour.pictures';

const NIGHT_LIGHT = 0x1a2a90;

const FROZEN_WIFE: Look = { ...WIFE, complexion: '#d4e6fa', mood: 'tired' };

const standing = (name: string, shown: Picture) => picture(name, shown, { anchorY: 0 });

function hearth(): Node {
  const node = group('炉火', {}, [picture('glow', soft.glow, { y: 50, width: 360, height: 320 })]);
  for (const x of [-24, 22]) fire(node, { lasting: true, x, y: 6, scale: 0.8 });
  return node;
}

/** The cold of the frost pill creeps out of her into the room. */
function frostAir(): Node {
  const node = group('寒气', { width: 420, height: 520 });
  snow(node, { lasting: true });
  return node;
}

/** All that the mansion's living room ever holds. Which of it shows is a matter of `looks.ts`. */
export function buildParlour() {
  const set = sceneSet('mainNode', walls.parlour, { far: [860, 0.92], near: [1150, 1.2] });
  const hang = (name: string, shown: Picture, x: number, y: number) =>
    set.put(picture(name, shown), x, y);
  const lay = (name: string, shown: Picture, x: number, y: number) =>
    set.put(picture(name, shown), x, y, set.backdrop);

  const couch = set.stand(sofa('沙发', { colour: '#e8b860' }), 622, 890);
  const dayWindow = hang('白天', walls.dayWindow, 672, 536);
  const fixtures = {
    dayWindow,
    nightWindow: hang('夜晚', walls.nightWindow, 672, 536),
    sunlight: lay('阳光', walls.sunlight, 520, 1010),
    moonlight: lay('月光', walls.moonlight, 520, 1010),
    fire: set.put(hearth(), 317, 806),
    emptyFrame: hang('空相框', art.emptyFrame, 317, 490).set({ angle: 6 }),
    mendedPhoto: hang('照片', art.mendedPhoto, 317, 490),
    crack: hang('裂缝', art.crack, 478, 500),
    hole: hang('墙洞', art.hole, 478, 500),
    horse: set.stand(swaying(standing('木马', art.rockingHorse), 3, 1.1), 284, 1146),
    excavator: set.stand(standing('挖掘机', art.excavator), 716, 1120),
    brokenToy: set.stand(standing('踩坏的挖机', art.brokenExcavator), 500, 1146),
    mendedToy: set.stand(standing('粘好的挖机', art.mendedExcavator), 520, 1146),
    noodles: set.stand(standing('泡面', art.noodles), 716, 1060),
    tornPhoto: lay('碎照片', art.scraps, 300, 880),
    shoe: set.stand(standing('童鞋', art.shoe), 580, 1120),
    frost: lay('霜', art.frost, 560, 930),
    ice: set.stand(standing('冰', art.ice), 622, 912),
    icicles: set.put(picture('冰凌', art.icicles), 672, 330, dayWindow),
    frostAir: set.put(frostAir(), 622, 660, couch),
    sewing: set.stand(standing('坐垫', art.sewing), 710, 1140),
    flowers: set.put(standing('花', art.flowers), 424, 602),
  };
  const people = {
    hero: set.stand(person('男人', HERO_IN_VEST), 400, 1010),
    cryingSon: set.stand(person('哭泣小男孩', SON).face('left').loop(cry), 590, 1070),
    princeSon: set.addChild(person('小男孩古装', ANCIENT.SON)),
    illWife: couch.cushions.put(
      person('女_病倒', FROZEN_WIFE)
        .wear(blanket('#f08878'))
        .starts(lieOn())
        .loop(shiver)
        .set({ scale: 0.84 }),
      14,
    ),
    wife: set.stand(person('女_站', WIFE).face('left'), 660, 990),
  };
  // It lies on the walls and the floor, so that faces keep their colour.
  const dusk = picture('夜色', ui.white, { width: 1000, height: HEIGHT, tint: NIGHT_LIGHT });
  set.put(dusk, 500, HEIGHT / 2);
  return { set, fixtures, dusk, ...people };
}

export type Parlour = ReturnType<typeof buildParlour>;
export type Fixture = keyof Parlour['fixtures'];
