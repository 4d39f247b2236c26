/*
 * Builds the room afresh on each call and returns the nodes that the level changes in play. Things
 * that move or change are put as nodes, the finds are tied to a node or a box, and tap areas mark
 * what can be worked. The names of finds must be keys of RECORD, and those of tap areas must match
 * the level's handlers. The level uses one such room for play and hands the function itself to its
 * hints.
 */
import type { Look } from '../../../../people/look';
import { foldArms } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { goldChain } from '../../../../people/wardrobe/accessories';
import { dress, pearls, perm, pumps, shirt, shorts } from '../../../../people/wardrobe/basics';
import { crewCut, moustache } from '../../../../people/wardrobe/hair';
import { slippers } from '../../../../people/wardrobe/modern';
import { bobbing, swaying } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import art from './pictures';
import { RECORD } from './record';
import room from './room.pictures';

const BUYER: Look = {
  woman: true,
  body: 'fat',
  mood: 'disgusted',
  wears: [perm(), dress('#389078'), pearls(), pumps('#c82c30')],
};
const OWNER: Look = {
  body: 'thin',
  mood: 'sly',
  wears: [
    crewCut(),
    moustache(),
    shirt('#f0a030'),
    goldChain(),
    shorts('#485878'),
    slippers('#4888b8'),
  ],
};

/** One room with everything in it, and nothing in order. */
export function flat() {
  const set = mapSet('flat', room.flat);
  const { put } = furnishing(set, art, RECORD);

  const curtain = put('窗帘', 258, 430);
  const cooler = put('空调', 258, 290, curtain);
  const thermometer = put('温度20', 430, 420);
  const wall = put('小裂缝', 572, 380);
  const telly = put('电视', 774, 404);
  const toilet = put('马桶', 204, 684);
  const fountain = put('喷泉', 350, 650, undefined, HIDDEN);
  const plug = swaying(put('塞子', 340, 614, fountain), 6, 0.3);
  // Lies wholly behind the cloth, which reaches from y = 522 to 786.
  const hammer = put('chuziNode', 560, 730, undefined, { angle: 30 });
  const cloth = put('红布', 560, 654, hammer);
  const bugs = bobbing(put('虫子', 774, 636), 5, 0.12);
  const doors = put('柜子关', 774, 633, bugs);
  const padlock = put('锁完好', 774, 636, doors);
  const bed = put('床完整', 316, 916);
  const rat = swaying(put('老鼠', 210, 1150), 3, 0.25);

  const buyer = set.stand(person('dasaoSpine', BUYER, { scale: 1.04 }), 744, 1220);
  const owner = set.stand(person('fangzhuSpine', OWNER, { scale: 1.04 }), 560, 1220).face(buyer);
  buyer.face(owner).loop(foldArms);
  owner.loop(fidget);

  // Each find has the picture of its defect, even where the node still looks whole, as the bed
  // does. Window, basin and altar are part of the backdrop, so they get boxes in room coordinates.
  set.item('poChuang', art.床破损, bed);
  set.item('zaMaTong', art.碎马桶, toilet);
  set.item('chuangHu', room.窗户, [140, 326, 236, 208]);
  // Ends at y = 316, above the window's box, which starts at 326, so a tap can't mean both.
  set.item('kongTiao', art.空调开, [140, 206, 236, 110]);
  set.item('dianShi', art.电视开, telly);
  set.item('laoShu', art.老鼠, rat);
  set.item('xiShouPan', room.洗手盆, [276, 546, 150, 220]);
  set.item('zhuoZi', room.供桌, [468, 530, 184, 250]);
  set.item('guiZi', art.虫子, doors);
  // This box and the next two finds share one patch of wall. The level locks one before it opens
  // another, which keeps a tap there from being ambiguous.
  set.item('qiangBiLieFeng', art.小裂缝, [520, 296, 104, 164]);
  set.item('chuiziChuiQiang1', art.大裂缝, wall);
  set.item('chuiziChuiQiang2', art.古董, [512, 320, 120, 120]);
  set.tapArea('guiziArea', doors);
  // Same node as the large crack. It stays switched off until the second blow, or tapping that
  // crack would open the safe.
  set.tapArea('baoxianguiArea', wall);
  set.tapArea('saiziArea', [280, 566, 140, 124]);
  set.tapArea('chuanlianArea', curtain);
  set.tapArea('kongtiaoArea', [140, 206, 236, 100]);
  set.tapArea('dianshiArea', telly);

  // The red flash covers the full set and is hidden until the room heats up.
  const whole = { width: set.width, height: set.height };
  set.hangBanner(art.banner, 500, 240);
  return {
    set,
    curtain,
    cooler,
    thermometer,
    wall,
    telly,
    toilet,
    fountain,
    plug,
    hammer,
    cloth,
    doors,
    padlock,
    bed,
    buyer,
    owner,
    hongbuArea: set.area('hongbuArea', 520, 610, 80, 80),
    suoArea: set.area('suoArea', 700, 560, 148, 150),
    matongArea: set.area('matongArea', 126, 584, 140, 200),
    liefengArea: set.area('liefengArea', 472, 280, 200, 200),
    reSpr: set.addChild(picture('reSpr', art.reSpr, { ...whole, ...HIDDEN })),
  };
}
