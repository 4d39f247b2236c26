import type { Node } from '../../../../engine';
import { held } from '../../../../people/look';
import { sitOn, wave } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { door } from '../../../../props/furniture/door';
import { desk, table } from '../../../../props/furniture/tables';
import { HIDDEN, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { mapSet } from '../shared';
import { HUSBAND, NEIGHBOUR, WIFE } from './cast';
import closeUps from './close-ups.pictures';
import art from './pictures';
import type { Name } from './record';

/** Things with a secret: a tap on the thing opens its close-up, and a press on that finds the item. */
export const SECRETS = {
  shouJi1: { area: 'nanShouJiTouchArea', item: 'LaoGongDeShouJi', thing: 'phone', at: [336, 910] },
  shouJi2: {
    area: 'nvShouJiTouchArea',
    item: 'LaoPoDeShouJi',
    thing: 'pinkPhone',
    at: [650, 1186],
  },
  diQiuYi: { area: 'diQiuYiTouchArea', item: 'DiQiuYi', thing: 'globe', at: [696, 356] },
  dianNao: { area: 'dianNaoTouchArea', item: 'XueXiZiLiao', thing: 'computer', at: [760, 604] },
  huiYuanKa: {
    area: 'huiYuanKaTouchArea',
    item: 'XiYuDianHuiYuan',
    thing: 'card',
    at: [500, 1170],
  },
} as const satisfies Record<string, { area: string; item: Name; thing: string; at: number[] }>;

export type Secret = keyof typeof SECRETS;

/** A living room. He has sat in that wheelchair ever since the housework was to be shared. */
export function livingRoom() {
  const set = mapSet('livingRoom', art.room);
  const entrance = set.stand(door('门', { colour: '#b8804c' }), 230, 720);
  const laowangSpine = set
    .stand(person('laowangSpine', NEIGHBOUR, { scale: 0.95, ...HIDDEN }), 234, 730)
    .loop(wave);
  set.item('GeBiLaoWang', art.neighbour, [140, 340, 180, 380]);
  set.tapArea('menTouchArea', [140, 340, 180, 380]);
  set.stand(desk('书桌'), 760, 800);
  set.putItem('ShenBao', art.tonic, 792, 360);

  set.stand(picture('轮椅', art.wheelchair, { anchorY: 0 }), 450, 1090);
  const nanSpine = set
    .stand(person('nanSpine', HUSBAND, { scale: 1.15 }), 460, 1092)
    .starts(sitOn(70));
  set.item('XiTiaoFanYing', art.knee, [500, 970, 90, 90]);
  const nvSpine = set.stand(person('nvSpine', WIFE, { scale: 1.15 }), 730, 1130).face('left');
  nvSpine.hold(held(art.mallet));
  set.tapArea('nvRenTouchArea', [660, 760, 150, 370]);

  const board = set.stand(table('茶几', { scale: 0.9 }), 250, 1250);
  set.putItem('LvSeShiWu', art.greens, 190, 1088, board);
  const shuibeiSpine = set.put(picture('shuibeiSpine', art.emptyCup), 310, 1092, board);
  set.item('Cha', art.fullCup, shuibeiSpine);
  const shuiBeiTouchArea = set.area('shuiBeiTouchArea', 240, 1000, 150, 150);
  // Straight below the cup, because a drag also pans the map.
  const yehuSpine = set.put(picture('yehuSpine', art.pot), 300, 1200, shuibeiSpine);

  const views = {} as Record<Secret, Node>;
  for (const name of Object.keys(SECRETS) as Secret[]) {
    const { area, item, thing, at } = SECRETS[name];
    const node = set.put(picture(thing, art[thing]), at[0], at[1], board);
    set.item(item, art[thing], node);
    set.tapArea(area, node);
    // On the wall above the two, where nothing else can be tapped.
    views[name] = set.addChild(
      picture(name, closeUps[name], { ...set.at(476, 430), ...HIDDEN }).with(PopIn),
    );
  }
  const banner = set.addChild(picture('横幅', art.banner, { ...set.at(500, 420), ...HIDDEN }));
  return {
    set,
    entrance,
    laowangSpine,
    nanSpine,
    nvSpine,
    shuibeiSpine,
    shuiBeiTouchArea,
    yehuSpine,
    views,
    banner,
  };
}
