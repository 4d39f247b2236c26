/*
 * Holds what is said and what can be taken in the level, with the worth of each item in the debt
 * of 200,000. Items name the node that stands for them, and those made with locked can't be found
 * until the level script unlocks them. The item names give the type Name, which the script and
 * TRAPS are checked against.
 */
import { type ItemOf, line, lockedAtFirst, type MapRecord } from '../shared';

/**
 * These numbers are positions in the script's speakers and in its list of voices.
 */
const [DECORATOR, OWNER] = [0, 1];

export const LINES = {
  demand: line(DECORATOR, '房子都装修完一个月了，今天必须把工钱还给我', { mood: 'angry' }),
  refusal: line(OWNER, '说了没钱！', { mood: 'cross' }),
  threatened: line(OWNER, '别打我我没钱给你快滚蛋！', { mood: 'scared' }),
  freezing: line(OWNER, '好冷呀你想要什么我都给你', { mood: 'crying' }),
};

const WRECKING = '不给工钱，我就把你装修好的全砸了';
const MILK_BATH = '欠我的工钱不给，你还有心思泡牛奶浴';
/**
 * The mood is chosen by comparing the text itself, so an angry line must use one of these
 * constants.
 */
const ANGRY = [WRECKING, MILK_BATH];

const item = (desc: string, bindNodeName: string, money: number, words: string) => ({
  desc,
  bindNodeName,
  money,
  lines: [line(DECORATOR, words, { mood: ANGRY.includes(words) ? 'angry' : 'smug' })],
});
const locked = lockedAtFirst(item);

/**
 * The ten items outside TRAPS add up to exactly 200,000, so changing one sum means balancing
 * another. Taking the toilet's 1,200 in place of the egg's 50,000 would leave 48,800.
 */
export const RECORD = {
  ChaNode: {
    GangQin: item('钢琴', 'gangQin', 2000, '这个不值钱，我家也有一个一样的，只是小了点'),
    QingHuaCi: item('青花瓷', 'qingHuaCi', 10_000, '这花瓶看着值不少钱，我拿走了'),
    YuGangZhengChang: item('浴缸', 'yuGang', 20_000, '你用过的浴缸能值多少钱'),
    YuGangNiuNai: locked('牛奶浴缸', 'niuNaiYuGang', 50_000, MILK_BATH),
    BingXiang: item('冰箱', 'bingXiang', 8000, '这破烂冰箱，谁爱要谁要'),
    FangXiangPan: item('方向盘', 'fangXiangPan', 20_000, '我就是秋名山的车神！'),
    HuangJin: locked('黄金', 'huangJin', 30_000, '原来好东西都藏在这呢'),
    JinDan: locked('金蛋', 'jinDan', 50_000, '这马桶里面怎么还有这玩意儿'),
    MaTong: item('马桶', 'maTong', 1200, '这马桶里面是啥啊，这么大的味儿'),
    ChuangHu: locked('窗户', 'chuanghuSpine', 10_000, WRECKING),
    DiBanZhuan: locked('地板砖', 'lanDiBanChaDian', 10_000, WRECKING),
    QiangMianCaiLiao: locked('墙面材料', 'suiQiangXie', 10_000, WRECKING),
  },
  FeiChanDian: { daSaoTouchArea: { repeats: true } },
  PrefabInfo: { startMoney: 200_000 },
} satisfies MapRecord;

/**
 * Possible because satisfies checks the record without widening its keys.
 */
export type Name = ItemOf<typeof RECORD>;

/** With either of these the debt isn't paid in full. */
export const TRAPS: Name[] = ['YuGangZhengChang', 'MaTong'];
