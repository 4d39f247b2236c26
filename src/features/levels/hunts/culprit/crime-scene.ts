import { tween } from '../../../../engine';
import { spotOver } from '../../../../kit/clues/spots';
import type { Movement } from '../../../../people/movement';
import { into, LYING, lieOn, point } from '../../../../people/movements/basics';
import { call } from '../../../../people/movements/chores';
import { shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { dizziness } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { chatCloseUp, type Hunt, paperCloseUp, type Search } from '../shared';
import backdrops from './backdrops.pictures';
import { HIS_STORY, PROOF } from './lines';
import { bruise, COURIER, HUSBAND, sleeves, slippedCuff, WIFE } from './looks';
import art from './pictures';

/** With both legs stretched out, so that no knee lifts the skirt. */
const lieFlat = into({ ...LYING, farFoot: [150, 18] });

/** Of the arm with the bruise. */
const twitch: Movement = {
  length: 0.5,
  glide: 0.06,
  keys: {
    0: { near: [22, -80] },
    0.1: { near: [-8, -84] },
    0.2: { near: [18, -80] },
    0.35: { near: [-8, -84] },
  },
};

function flatAtNight(name: string, light: number): SceneSet {
  const set = sceneSet(name, backdrops.home);
  set.backdrop.tint = light;
  set.put(picture('门口', backdrops.doorway), 505, 799, set.backdrop);
  return set;
}

/** He calls the police, and is rather pleased with himself. */
export function policeCall(): SceneSet {
  const set = flatAtNight('changelayer', 0x7068a0);
  set.stand(person('老公', HUSBAND, { scale: 2.4 }).loop(call).mood('sly'), 480, 1300);
  return set;
}

/** What the police find: first as the husband tells it, then with the proof against him. */
export function crimeScene(level: Hunt): { hisStory: Search; proof: () => Search } {
  const set = flatAtNight('layer2', 0xa8a4dc);
  set.put(picture('警戒线', backdrops.tape), 500, 196);
  set.put(picture('墙上的纸', art.tornPledge), 310, 380);
  set.stand(picture('茶几', art.brokenTable, { anchorY: 0 }), 334, 1050);
  const parcel = set.stand(picture('箱子', art.parcel, { anchorY: 0 }), 470, 716);
  const courier = person('送件人', COURIER, { scale: 1.2 }).starts(lieOn()).mood('dizzy');
  set.stand(courier, 452, 906);
  const wife = set
    .stand(person('妻子', WIFE, { scale: 1.35 }), 534, 1122)
    .starts(lieFlat)
    .face('left')
    .mood('dizzy')
    .wear(slippedCuff);
  for (const above of [set.at(310, 756), set.at(684, 952)]) {
    dizziness(set, { ...above, scale: 0.7, lasting: true, silent: true });
  }
  // At the back, so that his bubble covers no clue.
  const husband = set.stand(person('老公', HUSBAND, { scale: 1.35 }), 696, 880).face('left');
  husband.loop(point);
  const pocket = set.put(picture('裤兜', art.pocket, { scale: 1.2 }), 714, 752, husband);

  const wrist = set.area('手上伤痕', 464, 1044, 96, 88).set({ active: false });
  const cuff = level.onSwipe(set.area('袖子check', 450, 1038, 112, 96), 'RIGHT', () => {
    wife.takeOff(sleeves, slippedCuff).wear(bruise);
    wrist.active = true;
  });
  cuff.onTouch('end', () => wife.play(twitch));
  const spots = [
    {
      area: spotOver(courier, '快递员').set({ x: -72, y: 56, width: 216, height: 122 }),
      icon: art.courier,
      line: HIS_STORY.courier,
    },
    {
      area: spotOver(wife, '老婆').set({ x: -115, y: 61, width: 126, height: 118 }),
      icon: art.wife,
      line: HIS_STORY.wife,
    },
    {
      area: set.area('碎裂的茶几', 214, 924, 240, 120),
      icon: art.brokenTable,
      line: HIS_STORY.table,
    },
    { area: wrist, icon: art.wrist, line: HIS_STORY.bruise },
    { area: set.area('快递箱', 400, 588, 140, 128), icon: art.parcel, line: HIS_STORY.parcel },
    {
      area: set.area('撕裂的保证书', 236, 302, 150, 156),
      icon: art.tornPledge,
      line: HIS_STORY.pledge,
      closeUp: tornPledge(),
    },
  ];

  function proof(): Search {
    for (const { area } of spots) area.destroy();
    parcel.active = false;
    set.stand(forLater(picture('空箱子', art.emptyParcel, { anchorY: 0 })), 470, 720).active = true;
    const message = set.area('手机短信', 666, 650, 96, 136).set({ active: false });
    level.onSwipe(set.area('手机check', 660, 700, 110, 116), 'UP', () => {
      const handset = set.put(picture('手机', art.phone, { scale: 0.8 }), 714, 740, pocket);
      tween(handset).by(0.3, { y: 36 }, 'backOut').start();
      sweat(husband.mood('scared').loop(shiver), { lasting: true });
      message.active = true;
    });
    const closeUp = chatCloseUp(
      '保险客服',
      '我：老婆在家被人打伤，能赔多少？',
      '八十万。请问是什么时候出的事？',
      '我：一小时以后',
    );
    return {
      set,
      spots: [
        { area: set.area('快递箱', 394, 576, 152, 144), icon: art.emptyParcel, line: PROOF.parcel },
        { area: message, icon: art.phone, line: PROOF.message, closeUp },
      ],
    };
  }
  return { hisStory: { set, spots, speakers: [husband] }, proof };
}

const tornPledge = () =>
  paperCloseUp(
    '保证书',
    '我保证再也不赌钱，',
    '再也不动手。',
    '再犯就离婚，净身出户！',
    '旁边添了一行字：',
    '“你又犯了，离！”',
  ).addChildren(picture('裂口', art.tear, { x: 130, order: 1 }));
