import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { rgb } from '../../../../people/colour';
import { sitOn } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { smoke, steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { bobbing, swaying, twinkling } from '../../../../props/idling';
import type { SceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { GRAND_LADY, lounge, serve, TYCOON, WAITER } from './cast';
import art from './ship.pictures';

/** The old woman's height in the map, on her stool and on the deck. */
const SEATED_Y = 140;
export const DANCING_Y = 80;
const WATERLINE = 825;
const PEOPLE_SCALE = 0.72;
/** Where the lamps stand on the railing, their colours, and how they lean in degrees. */
const LAMPS = [
  [232, '#ff9ad8', -16],
  [470, '#fff27a', 0],
  [700, '#7ae8ff', 16],
] as const;

/** Hides a node until it is bought; then it springs up. */
const forSale = <N extends Node>(node: N): N =>
  node.set({ active: false }).with(PopIn, { from: 0.2 });

/** A star that comes and goes on something precious. */
export const glint = (on: Node, x: number, y: number, seconds = 0.5) =>
  on.addChild(twinkling(picture('glint', art.glint, { x, y }), seconds));

/** The cruise ship and all that can be bought for it, from back to front. */
export function cruiseShip(set: SceneSet) {
  const node = set.put(group('游轮', { active: false }, []), 500, WATERLINE).set({ y: 0 });
  const put = <N extends Node>(thing: N, x: number, y: number) =>
    node.addChild(thing.set(set.at(x, y)));
  const hung = (name: string, look: keyof typeof art, x: number, y: number) =>
    put(picture(name, art[look]), x, y);
  const stood = (name: string, look: keyof typeof art, x: number, y: number) =>
    hung(name, look, x, y).set({ anchorY: 0 });
  const aboard = { scale: PEOPLE_SCALE };

  steam(hung('船', 'ship', 500, 535), { lasting: true, x: 60, y: 280, scale: 0.7 });
  const beams = LAMPS.map(([x, colour, angle], i) =>
    swaying(
      stood('光束', 'beam', x, 632).set({ tint: rgb(colour), angle, active: false }),
      18,
      0.8 + i / 5,
    ),
  );
  const beachChair = forSale(stood('沙滩椅', 'beachChair', 372, 368));
  beachChair.addChild(picture('阳伞', art.parasol, { x: -116, y: 182, angle: 8, scale: 0.8 }));
  const tycoon = forSale(
    put(person('大爷躺下', TYCOON, aboard).starts(lounge).loop(lounge), 366, 367),
  );
  hung('空海报', 'emptyPoster', 292, 468);
  const poster = hung('海报', 'poster', 292, 468);
  const stool = stood('凳子', 'stool', 508, 592);
  const lady = node.addChild(
    person('老太船spine', GRAND_LADY, { ...aboard, x: 8, y: SEATED_Y })
      .starts(sitOn(0))
      .face('left'),
  );
  const buoy = hung('游泳圈', 'buoy', 740, 510);
  const toilet = forSale(stood('黄金马桶', 'toilet', 722, 622));
  glint(toilet, -36, 70);
  glint(toilet, 44, 140, 0.7);
  const waiter = put(person('服务员', WAITER, { ...aboard, active: false }).loop(serve), 292, 540);
  const tray = waiter.addChild(picture('托盘', art.tray, { x: 122, y: 184 }));
  const soda = tray.addChild(picture('雷碧', art.soda, { anchorY: 0 }));
  const wine = forSale(tray.addChild(picture('红酒', art.wine, { anchorY: 0 })));
  glint(wine, -36, 110);
  stood('餐桌', 'table', 616, 654);
  const seafood = forSale(stood('海鲜', 'seafood', 616, 590));
  hung('围栏', 'railing', 500, 535);
  const deadLamp = hung('破灯', 'deadLamp', 470, 652).set({ angle: -24 });
  const spotlights = node.addChild(group('射灯', { active: false }, []));
  spotlights.addChildren(
    twinkling(picture('光晕', art.halos, set.at(500, 535)), 0.35),
    picture('彩灯', art.bulbsLit, set.at(500, 535)),
  );
  for (const [x, , angle] of LAMPS) {
    spotlights.addChild(picture('灯', art.lamp, { ...set.at(x, 652), angle }).with(PopIn));
  }

  return {
    ...{ lady, stool, waiter, poster, buoy },

    *launch(): Script {
      smoke(set, { scale: 2.6, silent: true });
      yield glide(node.set({ active: true, scale: 0.25 }), 0.55, { scale: 1 }, 'backOut');
      bobbing(node, 5, 1.4);
    },
    /** He leaps out of the poster, and leaves his shape in it. */
    *callWaiter(): Script {
      show(waiter.set({ scale: 0.4 }));
      glide(waiter, 0.45, aboard);
      yield tween(waiter).jumpTo(0.45, set.at(312, 668), 70).play();
      hearts(lady.mood('love'));
    },
    pourWine(): void {
      hide(soda);
      show(wine);
      lady.mood('smug');
    },
    layTable(): void {
      show(seafood);
      steam(seafood, { lasting: true, scale: 0.5, silent: true });
      lady.mood('laughing');
    },
    lightUp(): void {
      hide(deadLamp);
      show(spotlights, ...beams);
    },
    installToilet: () => show(toilet),
    welcomeGrandpa(): void {
      show(beachChair, tycoon);
      hearts(lady.mood('love'), { lasting: true });
    },
  };
}
