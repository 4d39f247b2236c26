/*
 * Lists the level's flaws with their view, price and excuse, along with the settings for its tap
 * areas and its counter. The level's names, unlocking rules and speech are all derived from this
 * record, so the keys must match the item and area names used in the scene.
 */
import { type ItemOf, line, type MapRecord } from '../shared';

/** The two views of the showroom, and the part that always shows. */
type View = 'scene1' | 'scene2' | 'scene3';

/**
 * Kept outside the flaws because tapping the visitor speaks it; the sound bank therefore has to
 * add it separately.
 */
export const NO_ICE_CREAM = line(0, '冰淇淋已经发完了', { mood: 'smug' });

/** `bSwitch` is whether it is unlocked from the start; `money` is in hundreds of millions. */
const flaw = (desc: string, bindScene: View, bSwitch: boolean, excuse: string, money = 1) => ({
  desc,
  money,
  bindScene,
  bSwitch,
  lines: [line(0, excuse, { mood: 'worried' })],
});
/**
 * Both wheels share this one object, so their description, price and excuse cannot drift apart.
 */
const hub = flaw('轮毂断裂', 'scene1', false, '这是我们最新的豹纹设计，怎么样是不是很酷');
const lamp = flaw('掉落的车灯', 'scene1', false, '不要在意，这个只是师傅没装好');

/**
 * The prices must add up to startMoney: 12 for the ice cream and 1 for each of nine other finds
 * give 21. There are twelve entries but ten finds, since wheels and lamps come in pairs. Using
 * satisfies checks the shape yet keeps the exact keys, from which Name is made.
 */
export const RECORD = {
  ChaNode: {
    ZhengQiangBingQiLin: flaw('整墙冰淇淋', 'scene1', false, '这个是我们公司的备用资源', 12),
    ZhiBoXiaoJieJie: flaw('直播小姐姐', 'scene3', true, '那个是来捣乱的，我们马上解决'),
    LinShiGong: {
      ...flaw('临时工', 'scene3', false, '我只是刚毕业的，你就不能对我多一点宽容吗'),
      bindNodeName: 'zhengJianFangDa',
    },
    LunGuDuanLie1: hub,
    LunGuDuanLie2: hub,
    DiaoLuoDeCheDeng1: lamp,
    DiaoLuoDeCheDeng2: lamp,
    FuJiaShiKuQi: flaw('副驾驶哭泣', 'scene1', false, '我们这车多好呀，小姐姐坐上就哭了呢'),
    PaoShuiChe: flaw('泡水车', 'scene1', false, '别哭了别哭了，洗车两百块呢'),
    ZhiHuChe: flaw('纸糊车', 'scene2', true, '这个车轻，省油'),
    ShaCheShiLing: flaw(
      '刹车失灵',
      'scene2',
      true,
      '这些都是前任车主们自己操作不当，我们刹车是绝对没有问题的',
    ),
    CheQianBaiHua: flaw('车前白花', 'scene2', true, '你是不是色盲呀，这明明是红色的'),
  },
  FeiChanDian: {
    zhiBoTouchArea: { repeats: true },
    zhengJianTouchArea1: { repeats: true },
    zhengJianTouchArea2: { isCanTouch: false },
    cheQianGaiTouchArea: { repeats: true },
    meiNvTouchArea: { repeats: true },
  },
  PrefabInfo: { startMoney: 21, targetMoney: 0, overTime: 2 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
/**
 * Object.keys returns plain strings, hence the cast. The order is that of the record.
 */
export const NAMES = Object.keys(RECORD.ChaNode) as Name[];

/** Each pair counts as one find. */
export const TWINS: readonly (readonly Name[])[] = [
  ['LunGuDuanLie1', 'LunGuDuanLie2'],
  ['DiaoLuoDeCheDeng1', 'DiaoLuoDeCheDeng2'],
];
