/*
 * Holds what the in-laws level says and what its finds are worth. LINES are spoken apart from the
 * finds, while RECORD ties each item to its worth, its speaker and one line. The type Name is
 * taken from RECORD, so the level can only name items that are listed here.
 */
import { type ItemOf, type Line, line, type MapRecord } from '../shared';

/** The numbers of the voices; the newsreader has no bubble. */
const [WIFE, MOTHER, NEWSREADER] = [0, 1, 2];

/**
 * The level passes these to talk or voice itself. They carry no points, so any cost, like that of
 * a tap on the cooler, is paid there.
 */
export const LINES = {
  wifeWontSweep: line(WIFE, '不知道我在坐月子吗', { mood: 'angry' }),
  motherWontSweep: line(MOTHER, '我是你家保姆吗', { mood: 'angry' }),
  thrift: line(MOTHER, '心静自然凉，不能浪费电', { mood: 'angry' }),
  news: line(NEWSREADER, '本市某小区，一男性因家庭婆媳矛盾跳楼'),
};

/** No tap finds an item of this map: each is the outcome of a move. */
const item = (
  desc: string,
  money: 1 | -1,
  speaker: number,
  words: string,
  mood: NonNullable<Line['mood']>,
) => ({ desc, money, isCanTouch: false, lines: [line(speaker, words, { mood })] });

/**
 * Ten items are worth 1 and three cost 1. The ten add up to exactly the target of 10, so there is
 * no point to spare.
 */
export const RECORD = {
  ChaNode: {
    ChiNanGua: item('吃南瓜', -1, MOTHER, '吃了十二个南瓜了，养不起啊', 'worried'),
    HeJiTang: item('喝鸡汤', 1, MOTHER, '辛苦了，喝点鸡汤吧', 'happy'),
    KaiKongTiao: item('开空调', 1, MOTHER, '咱家不差那点电费，放心用', 'happy'),
    ErZiSaoDi: item('儿子扫地', 1, MOTHER, '就你最清闲', 'cross'),
    HongXiaoHai: item('哄小孩', 1, MOTHER, '多替你媳妇分担', 'cross'),
    GouWuCheShanChu: item('购物车', -1, MOTHER, '挣点钱容易吗，就知道买买买', 'angry'),
    GouWuCheQingKong: item('购物车', 1, MOTHER, '儿媳妇辛苦了，该花就得花', 'love'),
    DianShiXinWen: item('电视新闻', 1, WIFE, '一家人就要和和睦睦的', 'worried'),
    FangChanZheng: item('房产证', 1, MOTHER, '一家人，不分你我', 'happy'),
    YiFuGeiXiFu: item('衣服', -1, MOTHER, '就知道给你媳妇买，我的呢', 'angry'),
    YiFuGeiPoPo: item('衣服', 1, WIFE, '妈，这是孝敬您的新衣服', 'happy'),
    BingLi: item('病例', 1, WIFE, '妈，您辛苦了', 'sad'),
    JinZhiHeJiu: item('禁止喝酒', 1, MOTHER, '在小孩面前你还喝酒！', 'angry'),
  },
  PrefabInfo: { targetMoney: 10, overTime: 1.5 },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
