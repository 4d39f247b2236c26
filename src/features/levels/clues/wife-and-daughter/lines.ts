import { caption, line, narration } from '../shared';

/** The numbers of the bubbles. */
const [FATHER, DAUGHTER, WIFE] = [0, 1, 2];

export const CLUES = {
  白水面: narration('连着一个月，晚饭都是白水面。'),
  空首饰盒: narration('结婚时的金镯子，不见了。'),
  创可贴: narration('她的手上全是烫伤，说是切菜切的。'),
  止痛药: narration('老周天天吃止痛药，只说是维生素。'),
  碎存钱罐: narration('攒了五年的存钱罐，砸了。'),
  空琴盒: narration('她最宝贝的小提琴，也没了。'),
  剪短的头发: narration('一头长发说剪就剪，她说是嫌热。'),
  日记: narration('日记上只有一句：还差三万。'),
  红薯炉: narration('原来每天晚上，娘俩都在这儿摆摊。'),
  钱盒: narration('钱盒里全是一块一块的零钱。'),
  作业本: narration('作业是蹲在路灯下写的。'),
  冻红的脸: narration('她冻得直跺脚，却一个红薯也舍不得吃。'),
  诊断书: narration('他藏起来的诊断书，她们早就看见了。'),
  缴费单: narration('手术费，今天刚好交齐。'),
  小提琴: narration('他卖了自己的手表，把琴赎了回来。'),
  全家福: narration('这个家，一个都不能少。'),
};

export const TALKS = {
  room: [
    line(FATHER, '琴呢？钱呢？你们娘俩瞒着我干什么！', { mood: 'angry' }),
    line(DAUGHTER, '我……我不爱拉了还不行吗！', { mood: 'sad' }),
  ],
  street: [
    line(WIFE, '烤红薯，热乎的烤红薯！', { mood: 'happy' }),
    line(DAUGHTER, '妈，再卖一个月就够了吧？', { mood: 'happy' }),
    line(FATHER, '这大冷的天……', { mood: 'shocked' }),
  ],
  ward: [
    line(FATHER, '傻闺女，头发还能长，爸的脸往哪儿搁。', { mood: 'crying' }),
    line(DAUGHTER, '搁枕头上！你给我好好躺着！', { mood: 'laughing' }),
  ],
};

export const TIME_SKIPS = ['第二天，女儿的房间……', '当天夜里，他悄悄跟了出去……', '一个月后……'].map(
  caption,
);
