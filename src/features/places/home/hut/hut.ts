import { ui } from '../../../../core/pictures';
import { HEIGHT, type Node } from '../../../../engine';
import { BABY, HERO_IN_VEST, WIFE } from '../../../../people/cast';
import { person } from '../../../../people/person';
import { bed } from '../../../../props/furniture/bed';
import { stool } from '../../../../props/furniture/seats';
import { desk } from '../../../../props/furniture/tables';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { withSky } from '../../shared/daylight';
import dirt from './dirt.pictures';
import * as moving from './furnishings';
import { standing } from './furnishings';
import art from './household.pictures';
import { rat } from './rats';
import walls from './walls.pictures';

const OLD_WOOD = '#dcab70';
const COLD_LIGHT = 0x1c2c66;

/** All that the first home ever holds. Which of it shows is a matter of `looks.ts`. */
export function buildHut() {
  const set = sceneSet('mainNode', walls.hut, { far: [860, 1], near: [1150, 1.36] });
  const hang = <N extends Node>(node: N, x: number, y: number) => set.put(node, x, y);
  /** What lies flat on the floor is behind all that stands. */
  const lay = (node: Node, x: number, y: number) => set.put(node, x, y, set.backdrop);

  const stove = set.put(standing('炉子', art.stove), 268, 858);
  const couch = set.stand(bed('床', { colour: OLD_WOOD, quiltColour: '#7fa5b5' }), 628, 880);
  const table = set.stand(desk('桌子', { colour: OLD_WOOD, scale: 0.9 }), 220, 1160);
  const rats = [
    rat(1).set({ x: -84, y: 6 }),
    rat(1.3).set({ y: 16 }).face('left'),
    rat(0.8).set({ x: 78, y: 16 }).face('left'),
  ];
  const seat = (name: string, angle = 0) => stool(name, { colour: OLD_WOOD, angle });

  const fixtures = {
    rats: set.put(group('老鼠', {}, rats), 652, 792, couch),
    rubbish: set.stand(moving.filth('垃圾堆', dirt.rubbish).set({ scale: 0.9 }), 672, 1160),
    leftovers: table.top.put(moving.filth('剩饭', dirt.leftovers), 74).set({ y: -20, scale: 0.8 }),
    fallenStool: set.stand(seat('凳子1', 100), 616, 950),
    cobweb: hang(moving.cobweb(), 724, 452),

    roofHole: hang(withSky('破洞', { day: walls.roofHoleByDay, night: walls.roofHole }), 470, 222),
    roofSnow: hang(moving.draught('漏雪', 120, 620), 470, 250),
    bucket: set.stand(standing('水桶', art.bucket), 566, 950),
    puddle: lay(picture('水渍', walls.puddle), 490, 1110),
    brokenWindow: hang(
      withSky('窗户', { day: walls.brokenWindowByDay, night: walls.brokenWindow }),
      368,
      490,
    ),
    windowSnow: hang(moving.draught('风雪', 200, 380, 28), 350, 491),
    snowdrift: hang(picture('站姿覆盖雪', walls.snowdrift), 368, 574),

    stool: set.stand(seat('凳子3'), 386, 886),
    lamp: hang(moving.lamp(), 540, 350),
    shelf: hang(picture('搁板', art.shelf), 700, 470),
    roofPatch: hang(
      withSky('雨伞', { day: walls.roofPatchByDay, night: walls.roofPatch }),
      466,
      246,
    ),
    boardedWindow: hang(moving.boardedWindow(), 368, 490),
    fire: stove.addChild(moving.stoveFire()),
    supper: table.top.put(picture('热饭', art.supper), 26),

    curtain: set.put(moving.curtain().set({ scale: 1.08 }), 620, 930),
    hotWater: set.stand(moving.hotWater(), 736, 1040),
    cradle: set.stand(moving.cradle(), 716, 1050),
    washing: hang(moving.washing(), 700, 346),
    luck: hang(picture('福', art.luck), 548, 560),
    rug: lay(picture('地毯', art.ragRug, { scale: 1.1 }), 570, 1080),
    photo: hang(picture('照片', art.photo), 700, 590),
    flowers: table.top.put(picture('花', art.flowers), 30),
  };
  /** Once the hero has brought the hen. */
  const soup = table.top.put(moving.soup().set({ scale: 0.8, active: false }), 70);
  const hero = set.stand(person('男人', HERO_IN_VEST), 420, 980);
  const wife = set.stand(person('女人', WIFE), 620, 1000);
  const baby = set.addChild(person('宝宝', BABY, { active: false }));
  // It lies on the walls and the floor, so that faces keep their colour.
  const chill = picture('寒意', ui.white, { width: 1000, height: HEIGHT, tint: COLD_LIGHT });
  set.put(chill, 500, HEIGHT / 2);
  return { set, bed: couch, table, rats, fixtures, soup, hero, wife, baby, chill };
}

export type Hut = ReturnType<typeof buildHut>;
export type Fixture = keyof Hut['fixtures'];
