import type { Garment } from '../../../people/look';
import { foldArms, talk, wave } from '../../../people/movements/basics';
import { browse, call, drink, mopUp } from '../../../people/movements/chores';
import {
  boots,
  cap,
  glasses,
  hairBow,
  hardHat,
  headband,
  scarf,
  strawHat,
  sunHat,
} from '../../../people/wardrobe/accessories';
import { hairpin, robe, tunic } from '../../../people/wardrobe/ancient';
import {
  BROWN_HAIR,
  bun,
  dress,
  GREY_HAIR,
  longHair,
  pearls,
  pumps,
  shirt,
  shoes,
  shorts,
  suit,
  tee,
  trousers,
} from '../../../people/wardrobe/basics';
import {
  bob,
  coiledHair,
  pigtails,
  ponytail,
  tightBun,
  wavyHair,
} from '../../../people/wardrobe/hair';
import {
  apron,
  coat,
  gloves,
  jacket,
  jumper,
  narrowSkirt,
  sneakers,
} from '../../../people/wardrobe/modern';
import { type Employer, ZhaoMuGameType } from '../../../rules';
import type { WorkerRow } from './worker';

const look = (...wears: Garment[]) => ({ wears });

/** Who can be hired, page by page. The smelter buys engines instead. */
export const STAFF: Record<Employer, WorkerRow[]> = {
  [ZhaoMuGameType.KuaiDi]: [
    [
      '跑单秘书 · 小满',
      '您还没下单，我已经到楼下了',
      look(
        ponytail(BROWN_HAIR),
        cap('#f99c22'),
        trousers('#44506c'),
        jacket('#f99c22'),
        sneakers('#fff'),
      ),
      wave,
    ],
    [
      '客服秘书 · 甜甜',
      '再凶的差评，聊完都改五星',
      look(bob(), hairBow(), narrowSkirt('#54485a'), shirt('#f8b8cc'), pumps('#d8546c')),
      call,
    ],
    [
      '调度秘书 · 方姐',
      '十万个包裹，一个也别想迷路',
      look(bun(), glasses(), narrowSkirt('#3c5488'), suit('#3c5488'), pumps('#3a2a2a')),
      foldArms,
    ],
  ],
  [ZhaoMuGameType.SongHuaJiang]: [
    [
      '渔场秘书 · 阿渔',
      '我一撒网，鱼都排着队进来',
      look(pigtails(), strawHat(), shorts('#4a84c8'), jumper('#4ab0f0'), boots('#ffcb38')),
      wave,
    ],
    [
      '档口秘书 · 海棠',
      '一条咸鱼，也能卖出龙虾价',
      look(ponytail(), headband(), trousers('#54485a'), tee('#fff'), apron('#3ca890'), boots()),
      talk,
    ],
    [
      '外贸秘书 · 珍珠',
      '鱼还在江里，订单已经出国了',
      look(wavyHair(BROWN_HAIR), sunHat(), dress('#6cc8d8'), pearls(), pumps('#fff')),
      browse,
    ],
  ],
  [ZhaoMuGameType.XiaShuiDao]: [
    [
      '保洁秘书 · 净净',
      '经我的手，井盖都能当镜子',
      look(
        bob(BROWN_HAIR),
        trousers('#4c8c6c'),
        tee('#8fd8a0'),
        apron('#fff'),
        gloves('#f8a8c8'),
        boots('#f2688c'),
      ),
      mopUp,
    ],
    [
      '工程秘书 · 通通',
      '天底下没有我通不了的管子',
      look(
        pigtails(BROWN_HAIR),
        hardHat(),
        trousers('#44506c'),
        jacket('#f0683a', '#ffe45c'),
        boots(),
      ),
      wave,
    ],
    [
      '寻宝秘书 · 金姐',
      '别人闻着是味儿，我闻着是钱',
      look(
        longHair('#6a3c4c'),
        glasses('#c8962c'),
        trousers('#54485a'),
        coat('#d8a464'),
        scarf('#8c5ac8'),
        boots('#8a5230'),
      ),
      foldArms,
    ],
  ],
  ChaChang: [
    [
      '采茶女 · 青芽',
      '山歌还没唱完，茶篓就满了',
      { wears: [pigtails(), strawHat(), trousers('#3c5488'), tunic('#5a9be0'), shoes()] },
      wave,
    ],
    [
      '炒茶娘 · 云香',
      '我一开锅，香得隔壁部落来投降',
      { wears: [coiledHair(), hairpin('#f2688c'), robe('#f8a8a0'), shoes()] },
      foldArms,
    ],
    [
      '老茶师 · 茶婆婆',
      '抿一口，就知道是哪棵树偷了懒',
      { age: 'old', wears: [tightBun(GREY_HAIR), robe('#8c6ab0'), shoes()] },
      drink,
    ],
  ],
  YeLianChang: [],
};
