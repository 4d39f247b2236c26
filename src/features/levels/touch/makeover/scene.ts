import type { Node } from '../../../../engine';
import { kneel } from '../../../../people/movements/basics';
import { beg, stamp } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bouquet } from '../../../../people/wardrobe/things';
import { stink } from '../../../../props/effects/clouds';
import { tvStand } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { television } from '../../../../props/furniture/television';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { byTheMiddle, covering, dragOnto, ONCE, tappable, zoomable } from '../shared';
import { BEAUTY, COACH, EX, FIANCEE, GIRL, pose, scratchHead } from './cast';
import art from './pictures';
import worn from './worn.pictures';

export const GIRL_SCALE = 1.3;

export function bedsit() {
  const map = sceneSet('mapNode', art.room);
  const put = (name: string, look: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    map.put(picture(name, art[look]), x, y, inFrontOf);

  const bather = group('浴缸spine', {});
  const petals = forLater(picture('玫瑰', art.petals));
  const foam = forLater(picture('泡沫', art.foam));
  const tub = map.put(picture('浴缸', art.tubBack, { scale: 0.94 }), 342, 630);
  tub.addChildren(petals, bather, picture('缸沿', art.tubFront), foam);

  const stand = map.stand(tvStand('电视柜', { colour: '#fff0d8', scale: 0.94 }), 646, 700);
  const tv = stand.top.put(television('电视', { scale: 0.84 }), 46);
  tv.screen.addChild(picture('健身操', art.workout));
  const vase = put('花瓶', 'vase', 536, 580, stand);
  const lowTable = map.stand(table('茶几', { colour: '#f4dcb8', scaleY: 0.5 }), 506, 1316);

  const girl = person('女孩', GIRL, { scale: GIRL_SCALE }).loop(scratchHead);
  const renwu = map.put(byTheMiddle('renwu', girl), 500, 900);
  const tufts = [-1, 1].map((side, i) =>
    girl.skeleton.attach(
      picture(`yemao${i + 1}`, worn.tuft, {
        x: side * 35,
        y: 64,
        scaleX: -side * 0.46,
        scaleY: 0.7,
      }),
      'chest',
    ),
  );

  const areas = {
    tub: map.area('yugangcheck', 200, 520, 190, 140),
    tv: map.area('dianshicheck', 580, 450, 220, 170),
    poster: map.area('haibaocheck', 216, 200, 190, 260),
    crack: map.area('qiangpiCheck', 440, 180, 170, 170),
    machine: map.area('fengrenjiCheck', 200, 800, 190, 230),
    face: map.area('facecheck', 400, 670, 200, 190),
    armpits: map.area('yemaoCheck', 390, 840, 220, 130),
    legs: map.area('tuimaoCheck', 410, 970, 180, 160),
    body: map.area('shentiCheck', 400, 670, 200, 460),
    unready: map.area('renwulanCheck', 400, 670, 200, 460),
    ready: map.area('renwuCheck', 400, 670, 200, 460).set(HIDDEN),
    yoga: map.area('yujiaCheck', 400, 670, 200, 500),
  };
  /** While she is in the tub, what is meant for her is dropped in vain. */
  const forHer = (item: Node, ...targets: Node[]) =>
    dragOnto(item, targets, { allowEmitNode: renwu, movesAlways: true });
  dragOnto(renwu, areas.tub);
  dragOnto(put('花朵1', 'rose', 536, 520, vase), areas.tub);
  dragOnto(put('电视遥控器', 'remote', 514, 1236, lowTable), areas.tv);
  dragOnto(put('剪刀', 'scissors', 604, 1230, lowTable), areas.poster);
  dragOnto(put('菜刀', 'knife', 424, 1236, lowTable), [areas.armpits, areas.crack]);
  forHer(put('毛线球', 'yarn', 272, 1110), areas.legs);
  forHer(put('吸尘器', 'vacuum', 726, 1180), areas.body);
  forHer(put('瑜伽垫卷', 'rolledMat', 276, 1234), areas.yoga);

  const machine = put('缝纫机桌子', 'sewingMachine', 296, 920);
  tappable(put('手机', 'news', 500, 410).set({ order: -2 }), ONCE);

  return {
    ...{ root: zoomable(map), map, girl, renwu, tufts, areas, tub, bather, petals, foam },
    ...{ tv, machine },
    smell: stink(girl, { lasting: true, scale: 0.6 }),
    coach: map.stand(person('教练spine', COACH, HIDDEN).face('left'), 706, 1000),
    coachButton: tappable(map.area('教练check', 630, 660, 160, 340), ONCE).set(HIDDEN),
    keepsake: forLater(put('签名照', 'signedPhoto', 468, 468).set({ angle: 8 })),
    poster: put('海报', 'poster', 310, 330),
    cutPoster: put('海报裁剪', 'cutPoster', 310, 330).set(HIDDEN),
    mat: forLater(put('瑜伽垫', 'mat', 530, 1110).set({ order: renwu.order - 1 })),
    hair: dragOnto(put('腋毛move', 'hairPile', 650, 1090), areas.machine).set(HIDDEN),
    wig: forLater(forHer(put('假发', 'wig', 280, 846, machine), areas.body)),
    lime: forHer(put('石灰move', 'lime', 520, 372), areas.face).set(HIDDEN),
    dress: forHer(
      put('裙子move', 'dress', 710, 322).set({ scale: 0.8 }),
      areas.ready,
      areas.unready,
    ).set(HIDDEN),
  };
}

export type Bedsit = ReturnType<typeof bedsit>;

/** She turns up at the engagement party. */
export function party() {
  const set = covering(sceneSet('完美状态', art.hall));
  set.stand(person('未婚妻', FIANCEE, { scale: 1.05 }).loop(stamp), 290, 1270);
  const ex = person('前男友', EX, { scale: 1.1 }).starts(kneel).hold(bouquet()).loop(beg);
  return {
    set,
    ex: set.stand(ex.face('left'), 700, 1260),
    beauty: set.stand(person('美人', BEAUTY, { scale: 1.55 }).loop(pose), 500, 1050),
  };
}
