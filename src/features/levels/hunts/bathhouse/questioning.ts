import { type Node, type Picture, tween } from '../../../../engine';
import type { Garment, Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { flex } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { pour } from '../../../../props/effects/water';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { chatCloseUp, type Hunt, type Line, type Search } from '../shared';
import backdrops from './backdrops.pictures';
import { FRIEND, PLUMBER, RIVAL } from './lines';
import { SCRUBBER, SUSPECTS } from './looks';
import art from './pictures';

export interface Questioning extends Search {
  opening: Line;
}

const towel: Garment = { side: 'near', pieces: [['forearm', art.towel]] };
const scratches: Garment = { side: 'near', pieces: [['forearm', art.scratches]] };

function room(name: string, backdrop: Picture, look: Look) {
  const set = sceneSet(name, backdrop);
  return { set, suspect: set.stand(person('嫌疑人', look, { scale: 1.8 }), 392, 1136) };
}

/** A thing behind a cover, which is swiped up and lands beside it. Returns the thing's spot. */
function under(
  level: Hunt,
  set: SceneSet,
  cover: Node,
  caption: string,
  thing: Picture,
  x: number,
  y: number,
): Node {
  const hidden = set.put(picture('藏着的', thing, { scale: 0.8, angle: -20 }), x + 24, y + 16);
  set.put(cover, x, y, hidden);
  const spot = set.area(caption, x - 26, y - 34, 100, 100).set({ active: false });
  level.onSwipe(set.area(`${cover.name}check`, x - 70, y - 70, 140, 140), 'UP', () => {
    tween(cover)
      .jumpTo(0.45, set.at(x - 104, y), 110)
      .start();
    spot.active = true;
  });
  return spot;
}

export function friend(level: Hunt): Questioning {
  const { set, suspect } = room('layer2', backdrops.lockers, SUSPECTS[0]);
  suspect.wear(towel);
  const scrubber = set.stand(person('搓澡大姐', SCRUBBER, { scale: 1.08 }), 672, 990);
  scrubber
    .wear({ pieces: [['hand', art.mitt]] })
    .face('left')
    .loop(flex);
  set.put(picture('头发', art.hair), 650, 1084);
  const scratch = set.area('抓痕', 292, 862, 100, 110).set({ active: false });
  level.onSwipe(set.area('毛巾check', 282, 852, 120, 130), 'UP', () => {
    suspect.takeOff(towel).wear(scratches).mood('shocked');
    scratch.active = true;
  });
  const spots = [
    {
      area: under(level, set, picture('包', art.pouch), '催债短信', art.phone, 730, 528),
      icon: art.phone,
      line: FRIEND.debt,
      closeUp: chatCloseUp('闺蜜小美', '借我的五万，今天必须还！', '我：别逼我，澡堂见！'),
    },
    { area: scratch, icon: art.scratchedArm, line: FRIEND.scratch },
    { area: set.area('地下的头发', 560, 1040, 190, 90), icon: art.hair, line: FRIEND.hair },
  ];
  return { set, spots, speakers: [suspect], opening: FRIEND.opening };
}

export function rival(level: Hunt): Questioning {
  const { set, suspect } = room('layer3', backdrops.vanity, SUSPECTS[1]);
  suspect.loop(foldArms);
  set.put(picture('开关', art.lightSwitch), 620, 470);
  set.put(picture('皮带', art.belt), 730, 494);
  const spots = [
    { area: set.area('灯的开关', 575, 415, 90, 110), icon: art.lightSwitch, line: RIVAL.light },
    { area: set.area('细皮带', 684, 410, 92, 170), icon: art.belt, line: RIVAL.belt },
    {
      area: under(level, set, picture('背包', art.backpack), '手机聊天', art.phone, 716, 974),
      icon: art.phone,
      line: RIVAL.chat,
      closeUp: chatCloseUp('姐妹群', '小美又瘦了三斤！', '我：等着，我早晚让她消失'),
    },
  ];
  return { set, spots, speakers: [suspect], opening: RIVAL.opening };
}

export function plumber(level: Hunt): Questioning {
  const { set, suspect } = room('layer4', backdrops.boiler, SUSPECTS[2]);
  pour(set, { ...set.at(676, 634), lasting: true, silent: true });
  steam(set, { ...set.at(250, 300), lasting: true, silent: true });
  set.put(picture('粉钱包', art.wallet), 700, 542);
  const spots = [
    {
      area: under(level, set, picture('工具箱', art.toolbox), '扳手', art.wrench, 714, 1010),
      icon: art.wrench,
      line: PLUMBER.wrench,
    },
    { area: set.area('条纹衣服', 298, 768, 200, 190), icon: art.stripes, line: PLUMBER.stripes },
    { area: set.area('钱包', 650, 492, 100, 100), icon: art.wallet, line: PLUMBER.wallet },
  ];
  return { set, spots, speakers: [suspect], opening: PLUMBER.opening };
}
