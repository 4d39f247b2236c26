import { line, type Trick } from '../shared';

const [FATHER, BRIDE, OWNER] = [0, 1, 2];

export const OPENING = line(FATHER, '贤婿，入赘我家，你就等着享福吧！');

/** What is said when a spot is seen through, by its name. */
export const EXCUSES = {
  新娘: line(BRIDE, '人家才十八嘛……零三百六十个月。', { mood: 'shy' }),
  腿: line(BRIDE, '说好的一米八，又没说不算高跷！', { mood: 'cross' }),
  电视: line(FATHER, '你就说，上没上电视吧！', { mood: 'smug' }),
  金条: line(FATHER, '金砖金砖，它首先得是块砖嘛。', { mood: 'sly' }),
  名画: line(FATHER, '别摘！那是挡风用的！', { mood: 'shocked', delayTime: 2.9 }),
  跑车: line(OWNER, '租的半个钟头到了，车我开走啦！'),
  名牌包: line(BRIDE, '限量款！全村就这一个装过化肥。', { mood: 'smug' }),
  房产证: line(FATHER, '一家人了，这点债就靠你啦！', { mood: 'laughing' }),
  熊猫: line(BRIDE, '旺财！叫你别舔，又掉色了！', { mood: 'angry' }),
  吊灯: line(BRIDE, '我爸一瓶一瓶喝出来的，纯手工！', { mood: 'happy' }),
};
export type Spot = keyof typeof EXCUSES;

/** What the glasses see through, in the order in which the hints tell it. */
export const HOW: Record<Spot | '柜门', Trick> = {
  新娘: { tip: '新娘说她十八，戴上眼镜再看看。', answer: '眼镜拖到新娘脸上' },
  腿: { tip: '新娘的腿，长得不像话。', answer: '看清新娘后，再看她的腿' },
  电视: { tip: '上电视的，不一定是首富。', answer: '电视' },
  金条: { tip: '金条就这么摆茶几上？', answer: '金条' },
  名画: { tip: '墙上那幅名画，真值一亿？', answer: '名画' },
  跑车: { tip: '门外的跑车，是谁的？', answer: '跑车' },
  名牌包: { tip: '名牌包得凑近了看。', answer: '名牌包' },
  熊猫: { tip: '谁家里养熊猫啊！', answer: '熊猫' },
  吊灯: { tip: '头上的水晶灯，是什么做的？', answer: '吊灯' },
  柜门: { tip: '电视柜的门能往右滑开。', answer: '向右滑开电视柜的门' },
  房产证: { tip: '电视柜里的房产证，也得验一验。', answer: '柜里的房产证' },
};
