/*
 * Builds the diner scene once per call and hands back the nodes that a script needs to animate or
 * reveal. Things are added from the back wall to the front, and many calls name an earlier node as
 * their last argument, so that node has to exist first. `putItem` shows a picture and registers it
 * as a find in one go, while `put` followed by `item` is used where the two differ. Idle movements
 * are started here, so the scene is already alive when it is returned.
 */
import { Mask } from '../../../../engine';
import { foldArms, laugh, sitOn } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cat } from '../../../../props/animals/cat';
import { dog } from '../../../../props/animals/dog';
import { chair, stool } from '../../../../props/furniture/seats';
import { bobbing } from '../../../../props/idling';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { huxiEffect, mapSet } from '../shared';
import {
  brandish,
  COOK,
  GARLIC_KING,
  GRANNY,
  GUARD,
  LACKEY,
  LANDLADY,
  NEIGHBOUR,
  POTATO_KING,
  rubBelly,
  scratchFoot,
} from './cast';
import art from './diner.pictures';
import things from './things.pictures';

/**
 * Puts a picture's origin at its foot, so the y given to `stand` is the line where it meets the
 * floor.
 */
const STANDING = { anchorY: 0 };

/** A diner on a winter's night: two bosses at one table, their men, and the staff who suffer them. */
export function diner() {
  const set = mapSet('diner', art.diner);

  // Along the wall
  const granny = person('蒜妈', GRANNY, { x: 22, y: -190, scale: 0.8 });
  // The group has the same 236 by 186 size as the mist picture and is put at the same point, so
  // the two coincide.
  const street = group('街上', { width: 236, height: 186 }, [
    granny.loop(brandish),
    person('小孩', NEIGHBOUR, { x: -72, y: -150, scale: 0.7 }).loop(laugh),
  ]);
  set.put(street.with(Mask), 268, 343);
  const wuqi = set.putItem('wuqi', things.wuqi, 268, 343, street);
  set.put(picture('窗框', art.frame), 268, 347, wuqi);
  const nuanqi = set.putItem('nuanqi', things.nuanqi, 268, 585);
  const kitten = set.put(cat('猫', {}, { scale: 0.8 }), 290, 536, nuanqi).loop('sleep');

  const shaqi = set.put(picture('杀气', things.shaqi), 515, 440);
  const guard = set.stand(person('保镖', GUARD, { scale: 0.9 }), 515, 720).face('left');
  // Registered apart from its picture, which is put in before the guard is stood at the same x.
  set.item('shaqi', things.shaqi, shaqi);
  guard.loop(foldArms);

  const cook = set.stand(person('厨子', COOK, { scale: 0.8 }), 812, 610).face('left');
  cook.loop(fidget);
  const counter = set.stand(picture('灶台', art.counter, STANDING), 820, 680);
  const zhengqi = set.putItem('zhengqi', things.zhengqi, 708, 434, counter);
  // Starts hidden, like anqi and kouqi below; the node is returned so that a script can bring it
  // out.
  const buns = set.put(picture('包子', things.buns, { ...STANDING, ...HIDDEN }), 708, 500, counter);
  const ranqi = set.putItem('ranqi', things.ranqi, 826, 676, counter);

  // At the table
  const seat = { colour: '#8a4a2c', scale: 1.15 } as const;
  set.stand(chair('左椅', seat), 285, 1020);
  set.stand(chair('右椅', seat), 715, 1020).face('left');
  // The same scale as the chairs, so the sitters and their seats keep their proportions.
  const boss = { scale: 1.15 };
  const potatoKing = set.stand(person('potatoKing', POTATO_KING, boss), 285, 1022);
  const garlicKing = set.stand(person('garlicKing', GARLIC_KING, boss), 715, 1022).face('left');
  potatoKing.starts(sitOn()).loop(rubBelly);
  garlicKing.starts(sitOn()).loop(brandish);
  const table = set.stand(picture('圆桌', art.table, STANDING), 500, 1080);
  // The drop target for the potato. It runs from x 200 to 380, around potatoKing at 285, so
  // dropping on garlicKing at 715 misses it.
  const area = set.area('area', 200, 680, 180, 320);
  const anqi = set.putItem('anqi', things.anqi, 176, 880).set(HIDDEN);
  const kouqi = set.putItem('kouqi', things.kouqi, 570, 790, table).set(HIDDEN);
  // Kouqi itself is still hidden, so this separate area around garlicKing takes the tap that lets
  // it out.
  set.tapArea('kouqi', [650, 700, 128, 150]);

  // In front
  set.stand(stool('板凳', { scale: 0.9 }), 436, 1322);
  const lackey = set.stand(person('小弟', LACKEY, { scale: 0.9 }), 436, 1324);
  lackey.starts(sitOn()).loop(scratchFoot);
  const jiaoqi = set.put(picture('脚气', things.footCloud), 548, 1200);
  // The icon that is found shows a foot, while the scene shows just the cloud, so the touch area
  // is given by hand: x 490 to 610 and y 1150 to 1280, around the cloud at 548, 1200.
  set.item('jiaoqi', things.jiaoqi, [490, 1150, 120, 130]);
  set.stand(dog('狗', {}, { scale: 0.7 }), 165, 1230).loop('sit');
  const oven = set.stand(picture('烤炉', art.oven, STANDING), 285, 1326);
  const hongshu = set.put(picture('hongshu', things.hongshu), 285, 1166, oven);
  const crate = set.stand(picture('汽水箱', art.crate, STANDING), 660, 1326);
  const qishui = set.putItem('qishui', things.qishui, 660, 1206, crate);
  const landlady = set.stand(person('老板娘', LANDLADY, { scale: 0.85 }), 820, 1328).face('left');
  // `loop` returns its node, so this argument both sets the landlady moving and names the node
  // that nvqi is put in with.
  const nvqi = set.putItem('nvqi', things.nvqi, 828, 1008, landlady.loop(brandish));

  for (const node of [shaqi, nvqi]) huxiEffect(node);
  for (const node of [zhengqi, jiaoqi, anqi, kouqi]) bobbing(node, 7, 0.9);
  set.hangBanner(things.banner, 500, 250, table);
  // Whatever is left out here, such as the table, the dog and the oven, stays plain scenery to the
  // caller.
  return {
    set,
    people: { potatoKing, garlicKing, guard, cook, lackey, landlady },
    gases: { wuqi, nuanqi, shaqi, zhengqi, ranqi, anqi, kouqi, jiaoqi, qishui, nvqi },
    area,
    hongshu,
    kitten,
    granny,
    buns,
  };
}
