/*
 * Holds the texts, rewards and starting state of the ten finds, from which the item names are also
 * derived. Each find pays 10, so all ten together reach the targetMoney of 100.
 */
import { type ItemOf, type Line, line, type MapRecord } from '../shared';

/** The numbers of the bubbles. */
const [WIFE, HUSBAND] = [0, 1];

const he = (words: string) => line(HUSBAND, words, { mood: 'scared' });
const locked = (desc: string, ...lines: Line[]) => ({ desc, money: 10, isCanTouch: false, lines });
/**
 * The override has to follow the spread, or the false from `locked` would win.
 */
const open = (desc: string, ...lines: Line[]) => ({ ...locked(desc, ...lines), isCanTouch: true });

export const OPENING = line(WIFE, '求求你让我可怜的老公站起来', { mood: 'sad' });

/**
 * `satisfies` checks the shape but keeps the exact keys, which `Name` needs.
 */
export const RECORD = {
  ChaNode: {
    LaoPoDeShouJi: locked(
      '老婆的手机',
      line(WIFE, '等下我妹妹来看看你'),
      line(HUSBAND, '小姨子在哪小姨子在哪？', { mood: 'happy' }),
    ),
    DiQiuYi: locked('地球仪', he('这是给我自己治腿的医疗费')),
    LaoGongDeShouJi: locked('老公的手机', he('垃圾信息而已')),
    XiYuDianHuiYuan: locked('洗浴店会员', he('这是我的康复中心的会员卡')),
    LvSeShiWu: open('绿色食物', line(HUSBAND, '绿油油的怎么吃啊', { mood: 'disgusted' })),
    GeBiLaoWang: locked('隔壁老王', line(HUSBAND, '老王，你怎么又来了', { mood: 'angry' })),
    ShenBao: open('肾宝', line(HUSBAND, '我是腿有毛病，不是肾有毛病', { mood: 'cross' })),
    XiTiaoFanYing: locked('膝跳反应'),
    XueXiZiLiao: locked('学习资料', he('宁死也不愿社死')),
    Cha: locked('茶', he('你不要过来啊')),
  },
  PrefabInfo: { targetMoney: 100, overTime: 1.5, isShowMark: true },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
