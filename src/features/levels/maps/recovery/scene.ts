import type { Node } from '../../../../engine';
import { held } from '../../../../people/look';
import { sitOn, wave } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { door } from '../../../../props/furniture/door';
import { HIDDEN, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { mapSet } from '../shared';
import { HUSBAND, NEIGHBOUR, WIFE } from './cast';
import closeUps from './close-ups.pictures';
import art from './pictures';
import type { Name } from './record';
import ward from './ward.pictures';

/** Things with a secret: a tap on the thing opens its close-up, and a press on that finds the item. */
export const SECRETS = {
  shouJi1: { area: 'nanShouJiTouchArea', item: 'LaoGongDeShouJi', thing: 'phone', at: [616, 884] },
  shouJi2: {
    area: 'nvShouJiTouchArea',
    item: 'LaoPoDeShouJi',
    thing: 'pinkPhone',
    at: [826, 448],
  },
  diQiuYi: { area: 'diQiuYiTouchArea', item: 'DiQiuYi', thing: 'globe', at: [728, 442] },
  dianNao: { area: 'dianNaoTouchArea', item: 'XueXiZiLiao', thing: 'computer', at: [776, 606] },
  huiYuanKa: {
    area: 'huiYuanKaTouchArea',
    item: 'XiYuDianHuiYuan',
    thing: 'card',
    at: [356, 978],
  },
} as const satisfies Record<string, { area: string; item: Name; thing: string; at: number[] }>;

export type Secret = keyof typeof SECRETS;

/** A living room. He has sat in that wheelchair ever since the housework was to be shared. */
export function livingRoom() {
  const set = mapSet('livingRoom', ward.room);
  const entrance = set.stand(door('门', { colour: '#d8a068' }), 230, 744);
  const laowangSpine = set.stand(person('laowangSpine', NEIGHBOUR, HIDDEN), 234, 754).loop(wave);
  set.item('GeBiLaoWang', art.neighbour, [124, 376, 216, 290]);
  set.tapArea('menTouchArea', [140, 364, 180, 380]);
  set.putItem('ShenBao', art.tonic, 814, 312);

  // Well behind him, so that he stays in front of it when he hops.
  const wheelchair = set.put(picture('轮椅', art.wheelchair), 476, 1070);
  set.put(picture('病历袋', art.bag), 356, 1034);
  const nanSpine = set
    .stand(person('nanSpine', HUSBAND, { scale: 1.4 }), 476, 1210)
    .starts(sitOn(70));
  set.item('XiTiaoFanYing', art.knee, [520, 1060, 90, 90]);
  const nvSpine = set.stand(person('nvSpine', WIFE, { scale: 1.36 }), 772, 1240).face('left');
  nvSpine.hold(held(art.mallet));
  set.tapArea('nvRenTouchArea', [680, 790, 180, 450]);

  set.putItem('LvSeShiWu', art.greens, 176, 1004);
  const shuibeiSpine = set.put(picture('shuibeiSpine', art.emptyCup), 268, 1008);
  set.item('Cha', art.fullCup, shuibeiSpine);
  const shuiBeiTouchArea = set.area('shuiBeiTouchArea', 180, 920, 160, 150);
  const yehuSpine = set.put(picture('yehuSpine', art.pot), 236, 1160);

  const views = {} as Record<Secret, Node>;
  for (const name of Object.keys(SECRETS) as Secret[]) {
    const { area, item, thing, at } = SECRETS[name];
    const node = set.put(picture(thing, art[thing]), at[0], at[1]);
    set.item(item, art[thing], node);
    set.tapArea(area, node);
    // On the wall above the two, between the neighbour and the globe, where nothing else can be tapped.
    views[name] = set.addChild(
      picture(name, closeUps[name], { ...set.at(510, 430), ...HIDDEN }).with(PopIn),
    );
  }
  set.hangBanner(art.banner, 500, 300);
  return {
    set,
    entrance,
    wheelchair,
    laowangSpine,
    nanSpine,
    nvSpine,
    shuibeiSpine,
    shuiBeiTouchArea,
    yehuSpine,
    views,
  };
}
