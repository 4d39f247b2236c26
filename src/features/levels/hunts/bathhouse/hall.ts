import { glide, type Script } from '../../../../engine';
import { inFarHand } from '../../../../people/look';
import { lieOn, walk } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { clap, shiver, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bowl, chopsticks } from '../../../../people/wardrobe/things';
import { steam } from '../../../../props/effects/clouds';
import { dizziness } from '../../../../props/effects/stars';
import { bobbing } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { chatCloseUp, OFFICER, type Search } from '../shared';
import backdrops from './backdrops.pictures';
import { IN_THE_HALL as LINES } from './lines';
import { BATHERS, FAINTED, GUEST, SUSPECTS } from './looks';
import art from './pictures';

const LASTING = { lasting: true, silent: true };
const GUEST_SCALE = 1.65;

function pool(name: string): SceneSet {
  const set = sceneSet(name, backdrops.hall);
  const bathers = BATHERS.map((look, i) =>
    set
      .put(person('泡澡的', look), 300 + i * 170, 776)
      .wear({ slot: 'head', pieces: [['head', art.bathCap, i ? '#ffe08c' : '#f8a8c0']] })
      .loop(shiver),
  );
  const front = set.put(picture('池沿', backdrops.poolFront), 500, 715, bathers[0]);
  bobbing(set.put(picture('鸭子', art.duck), 568, 646, front), 5);
  for (const x of [220, 600]) steam(set, { ...set.at(x, 600), ...LASTING });
  return set;
}

/** She totters in from the left, and is in the middle after four seconds. */
export function entrance(): { set: SceneSet; totter: () => Script } {
  const set = pool('layer0');
  const guest = set.stand(person('走路spine', GUEST, { scale: GUEST_SCALE }), 290, 1040).loop(walk);
  function* totter(): Script {
    yield glide(guest, 4, { x: 0 });
    guest.mood('dizzy').play(lieOn());
  }
  return { set, totter };
}

/** Where she fell. */
export function hall(): Search {
  const set = pool('layer1');
  set.put(picture('污渍', art.stain, { scale: 1.2 }), 300, 1070).order = set.backdrop.order + 1;
  set.put(picture('地上的划痕', art.clawMarks), 570, 1084);
  set.put(picture('地上的手机', art.phone, { angle: 60 }), 450, 1096);
  set.stand(picture('包包', art.bag, { anchorY: 0, angle: -12 }), 706, 1140);
  set.stand(person('警察', OFFICER, { scale: 1.25 }).face('left').loop(think), 700, 890);
  set.stand(person('女人', FAINTED, { scale: GUEST_SCALE }), 520, 1030).starts(lieOn());
  dizziness(set, { ...set.at(350, 822), scale: 0.8, ...LASTING });
  const closeUp = chatCloseUp(
    '妈妈',
    '闺女，吃饭了没？',
    '我：不饿。就是眼前有点发黑',
    '喂？人呢？',
  );
  const spots = [
    { area: set.area('地上的包包', 650, 1010, 130, 130), icon: art.bag, line: LINES.bag },
    { area: set.area('手机', 404, 1054, 92, 84), icon: art.phone, line: LINES.phone, closeUp },
    { area: set.area('头部流血', 220, 1036, 160, 90), icon: art.stain, line: LINES.stain },
    { area: set.area('指甲的抓痕', 516, 1042, 110, 86), icon: art.clawMarks, line: LINES.nails },
    { area: set.area('惨白的脸色', 262, 846, 180, 166), icon: art.paleFace, line: LINES.face },
  ];
  return { set, spots };
}

/** All that she needed was a meal. */
export function recovery(): SceneSet {
  const set = sceneSet('真相', backdrops.canteen);
  const places = [
    [310, 880],
    [706, 900],
    [540, 840],
  ] as const;
  for (const index of [0, 1, 2] as const) {
    const [x, y] = places[index];
    const suspect = set.stand(person('嫌疑人', SUSPECTS[index], { scale: 1.05 }), x, y);
    suspect
      .mood('happy')
      .loop(clap)
      .face(index ? 'left' : 'right');
  }
  const guest = set.stand(person('女人', GUEST, { scale: 1.8 }), 440, 1340);
  guest.mood('happy').wear(chopsticks(), inFarHand(bowl())).loop(eat);
  const table = set.put(picture('饭桌', art.table), 500, 1230, guest);
  steam(set.put(picture('面', art.noodles, { scale: 1.4 }), 680, 1110, table), LASTING);
  set.put(picture('空碗', art.emptyBowls, { scale: 1.1 }), 280, 1130, table);
  set.put(picture('药瓶', art.pills, { angle: 80, scale: 0.9 }), 490, 1166, table);
  return set;
}
