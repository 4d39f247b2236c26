import { type ItemOf, line, lockedAtFirst, type MapRecord } from '../shared';

const [OWNER, BUTLER] = [0, 1];

export const LINES = {
  opening: line(OWNER, '才一百万？我这房子值一个亿！', { mood: 'cross' }),
  obliged: line(BUTLER, '得嘞', { mood: 'happy' }),
};

/** An item, and how the owner talks it up. */
const item = (desc: string, money: number, words: string) => ({
  desc,
  money,
  lines: [line(OWNER, words, { mood: 'smug' })],
});
const locked = lockedAtFirst(item);

export const RECORD = {
  ChaNode: {
    DuBiDiaoXiang: locked('独臂雕像', 20_000_000, '少条胳膊，那才叫艺术'),
    TianRanYongChi: locked('天然泳池', 6_000_000, '下床就能游，还是活水'),
    HuangJinMaTong: locked('黄金马桶', 10_000_000, '纯金的！先别坐，没干'),
    AnBaoQuan: locked('安保犬', 6_500_000, '持证上岗，管饭就行'),
    DaLuoBo: locked('大萝卜', 5_000_000, '什么萝卜？这是千年人参'),
    GuanJia: item('管家', 2_000_000, '二大爷，给客人鞠个躬'),
    HuLu: locked('古玩葫芦', 15_000_000, '瞧这包浆，盘了三百年'),
    DianShiJi: locked('电视机', 500_000, '触屏电视，一拍就亮'),
    YaoYaoChuang: locked('摇摇床', 4_000_000, '全自动哄睡，还不费电'),
    PenZai: locked('盆栽', 30_000_000, '大师亲手剪的迎客松'),
  },
  PrefabInfo: { startMoney: 1_000_000, targetMoney: 100_000_000, isShowMark: true },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
