import type { Node } from '../../../../engine';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import cash from '../../../../props/effects/money.pictures';
import { bobbing, swaying } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { pile, spendOn, zoomable } from '../shared';
import { GRANNY } from './cast';
import { Grandpa } from './grandpa';
import art from './pictures';
import { inWater, Sea } from './sea';
import sea from './sea.pictures';
import { shark } from './shark';
import { cruiseShip } from './ship';

const NOTES = 12;
const MONEY = [500, 1146] as const;

function barrel(set: SceneSet) {
  const granny = person('老太木桶spine', GRANNY, { y: 30, scale: 1.05 }).face('left').loop(shiver);
  const node = group('木桶', {}, [
    picture('旗', art.flag, { x: -166, y: 320 }),
    picture('桶口', art.barrelBack, { anchorY: 0 }),
    granny,
    picture('桶', art.barrel, { anchorY: 0 }),
  ]);
  set.put(swaying(node, 4, 1.1), 520, 770);
  return {
    granny,
    parts: [node, set.put(picture('foam', sea.foam, { scale: 1.1 }), 520, 771)],
  };
}

/** A suitcase with an untidy pile of notes. */
function money(set: SceneSet): Node[] {
  set.put(picture('钱箱', art.suitcase), MONEY[0], MONEY[1] - 6);
  return [...set.put(pile('qianNode', cash.note, NOTES), ...MONEY).children];
}

export function seaside() {
  const map = sceneSet('mapNode', sea.polluted);
  const root = zoomable(map);
  const ship = cruiseShip(map);
  const fish = shark();
  map
    .put(inWater('鲨鱼', fish.set({ scale: 0.86 })), 620, 1000)
    .addChild(picture('foam', sea.foam, { x: 128, scale: 0.36 }));

  // Where two overlap, the first takes the note.
  const targets = {
    grandpa: map.area('ck_daYe', 230, 790, 180, 200),
    table: map.area('ck_zhuoZi', 546, 540, 140, 96).set(HIDDEN),
    buoy: ship.buoy.set(HIDDEN),
    barrel: map.area('ck_muTong', 405, 600, 230, 180),
    granny: map.area('ck_muTongLaoTai', 420, 370, 220, 230),
    seatedLady: map.area('ck_chuanLaoTaiZuo', 450, 350, 130, 230).set(HIDDEN),
    railing: map.area('ck_sheDeng', 210, 626, 570, 110).set(HIDDEN),
    poster: ship.poster.set(HIDDEN),
    shark: map.area('ck_shaYu1', 530, 780, 230, 220),
    tameShark: map.area('ck_shaYu2', 530, 780, 230, 220).set(HIDDEN),
    soda: map.area('ck_雷碧', 350, 436, 100, 120).set(HIDDEN),
    water: map.area('ck_海面', 0, 480, 1000, 584),
  };
  const wish = bobbing(
    map.put(picture('心愿', art.wish, { scale: 1.1 }), 660, 350).set({ order: -2 }),
    8,
    0.8,
  );
  spendOn(money(map), Object.values(targets), { returnSeconds: 0 });
  return {
    root,
    map,
    targets,
    ship,
    wish,
    shark: fish,
    sea: new Sea(map),
    barrel: barrel(map),
    grandpa: new Grandpa(map),
  };
}
