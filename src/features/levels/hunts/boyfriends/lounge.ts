import { type Node, type Script, tween } from '../../../../engine';
import { hop } from '../../../../kit/motion/hop';
import { foldArms, sitOn } from '../../../../people/movements/basics';
import { pushUps } from '../../../../people/movements/chores';
import { type Person, person } from '../../../../people/person';
import { sofa } from '../../../../props/furniture/seats';
import { swaying } from '../../../../props/idling';
import { group, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { emerge, type Flat } from './flat';
import type { Hiders } from './hiders';
import { GIRL } from './looks';
import art from './pictures';

/** The middle of the flat, where the play begins. Returns its mistress. */
export function lounge(flat: Flat): Person {
  upholstery(flat);
  coffeeTable(flat);
  airConditioner(flat);
  return flat.set.stand(person('渣女', GIRL), 706, 1010).loop(foldArms);
}

function upholstery(flat: Flat): void {
  const { level, set } = flat;
  const couch = set.stand(sofa('沙发', { colour: '#58b0a8' }), 980, 700);
  flat.hide('沙发上的', [820, 430, 150, 276], couch).posed(0.9, sitOn(66)).active = true;
  const bear = set.stand(picture('大熊1', art.bear, { anchorY: 0 }), 1104, 990);

  const seam = (name: string, x: number, y: number, on: Node, inside: Hiders) => ({
    area: set.area(name, x - 110, y - 100, 220, 200),
    slit: set.put(forLater(picture('裂口', art.slit)), x, y, on),
    inside: inside.set({ order: on.order + 2 }),
  });
  set.put(picture('补丁', art.stitches), 1066, 586, couch);
  const seams = [
    seam(
      'checkShafa',
      1066,
      586,
      couch,
      flat.hide('沙发里面的', [996, 452, 140, 140]).packed(0.76),
    ),
    seam(
      'checkxiong',
      1104,
      910,
      bear,
      flat.hide('玩具熊里面的', [1045, 786, 130, 130]).packed(0.7),
    ),
  ];
  flat.whenFound.玩具熊里面的 = () => {
    for (const part of [bear, seams[1]?.slit]) part?.set({ active: false });
  };

  const scissors = set.put(picture('剪刀', art.scissors), 1100, 1066);
  const uncut = new Set(seams);
  function* cut(target: Node): Script {
    const hit = seams.find(({ area }) => area === target);
    if (hit && uncut.delete(hit)) {
      const snipping = set.addChild(picture('剪', art.scissors, { x: target.x, y: target.y }));
      swaying(snipping, 18, 0.12);
      level.sound('剪刀剪');
      yield 1;
      snipping.destroy();
      hit.slit.active = true;
      emerge(hit.inside);
    }
    scissors.active = true;
  }
  level.onDrop(
    scissors,
    seams.map(({ area }) => area),
    cut,
  );
}

function coffeeTable(flat: Flat): void {
  const { level, set } = flat;
  const athlete = flat.hide('茶几下面的', [790, 760, 230, 130]).posed(0.7, pushUps, -14);
  const table = set.stand(picture('茶几', art.table, { anchorY: 0 }), 904, 920);
  const shoe = set.put(picture('鞋', art.shoe), 811, 896);
  const phone = table.addChild(picture('手机', art.phone, { x: 46, y: 142 }));
  swaying(phone, 4, 0.15);
  let isSeePhone = false;
  level.onSwipe(set.area('chajiDMCheck', 790, 826, 230, 96), 'DOWN', () => {
    athlete.active = true;
    shoe.active = false;
    if (isSeePhone) phone.active = false;
    tween(table).by(0.4, { y: -200 }, 'quadOut').start();
  });

  const closeUp = set.addChild(forLater(picture('手机放大', art.videoCall, set.at(900, 560))));
  const callers = flat.hide('手机里面的', [750, 396, 300, 330]).packed(0.76, 3).set({ order: 1 });
  closeUp.order = 0.5;
  level.onTap(phone.addChild(group('手机Check', { width: 90, height: 84 })), function* () {
    closeUp.active = true;
    level.sound('手机消息');
    yield 0.2;
    emerge(callers);
  });
  flat.whenFound.手机里面的 = () => {
    isSeePhone = true;
    closeUp.active = false;
  };
}

function airConditioner(flat: Flat): void {
  const { level, set } = flat;
  // Head first.
  const man = flat.hide('空调里面的', [660, 286, 150, 190]).packed(0.72).set({ angle: 180 });
  const casing = set.put(picture('空调', art.airConditioner), 760, 262, man);
  const tie = swaying(
    casing.addChild(picture('领带', art.tie, { x: -24, y: -22, anchorY: 1 })),
    8,
    0.7,
  );
  const remote = set.put(picture('遥控器', art.remote), 700, 1074);
  level.onTap(remote.addChild(group('遥控器Check', { width: 120, height: 84 })), () => {
    hop(remote, 18);
    level.sound('扫码');
    tie.active = false;
    emerge(man, 0.5);
  });
}
