import { type Node, tween } from '../../../../engine';
import { person } from '../../../../people/person';
import { bobbing, swaying } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { pannable, Tray } from '../shared';
import foods from './foods.pictures';
import { Karaoke } from './karaoke';
import { FERRYMAN, resting, SINGER } from './performers';
import art from './pictures';
import { captionOf, FOOD_NAMES, FOODS, type Food, SONG } from './song';

const STOOLS_X = [305, 500, 695];
/** The stools that a line uses, by the number of its foods. */
const STOOLS_USED = [[], [1], [0, 2], [0, 1, 2]];
/** Units to each side; no further, so that the singers stay in view. */
const MOST_PAN = 90;

/** A food's place on its stool: the `spot` with the words to match, and the `dish` once it is there. */
export interface Serving {
  spot: Node;
  dish: Node;
}

function serving(set: SceneSet, food: Food, stool: number): Serving {
  const x = STOOLS_X[stool] as number;
  const words = text('words', FOODS[food], {}, { size: 36, bold: true, color: 0xc4302c });
  const spot = group(`${food}位`, { width: 190, height: 240, ...HIDDEN }, [
    bobbing(picture('empty', art.emptyPlace, { y: 46 })),
    picture('tag', art.tag, { y: -70 }).addChildren(words),
  ]).with(PopIn);
  const dish = picture(`凳上的${food}`, foods[food], HIDDEN).with(PopIn);
  return { spot: set.put(spot, x, 1014), dish: set.put(dish, x, 968) };
}

function rolling(waves: Node, units: number): Node {
  tween(waves)
    .by(1.4, { x: units }, 'sineInOut')
    .by(1.4, { x: -units }, 'sineInOut')
    .repeat()
    .start();
  return waves;
}

export function theatre() {
  const set = sceneSet('layer0', art.theatre);
  const singer = person('小青', SINGER, { x: -185, y: 6, scale: 1.15 });
  const boatman = person('船夫', FERRYMAN, { x: 190, y: 6, scale: 1.15 })
    .face(singer)
    .loop(resting);
  const cargo = group('cargo', {});
  const boat = group('船', {}, [cargo, singer, boatman, picture('hull', art.boat)]);
  set.put(swaying(boat, 1.2, 1.6), 500, 810);
  set.put(rolling(picture('waves', art.farWaves), 30), 485, 866);
  set.put(rolling(picture('waves', art.nearWaves), -30), 515, 896);
  for (const x of STOOLS_X) set.put(picture('凳子', art.stool), x, 1072).set({ order: boat.order });

  const servings = Object.fromEntries(
    SONG.flatMap(({ unLockUnit }) =>
      unLockUnit.map((food, i) => [
        food,
        serving(set, food, STOOLS_USED[unLockUnit.length]?.[i] as number),
      ]),
    ),
  ) as Record<Food, Serving>;
  const tray = new Tray(
    FOOD_NAMES.map((name) => ({
      name,
      caption: captionOf(name),
      picture: foods[name],
      spot: servings[name].spot,
    })),
  );

  const panning = pannable(set, MOST_PAN);
  const karaoke = new Karaoke();
  const banner = picture('横幅', art.banner, { y: 430, ...HIDDEN }).with(PopIn);
  const root = group('新白三十周年', {}, [panning, karaoke.node, banner, tray.node]);
  return { root, singer, boatman, cargo, servings, tray, karaoke, banner };
}
