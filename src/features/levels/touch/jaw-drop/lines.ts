import { line, numbered } from '../shared';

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

export const TIP = '新娘像十八？戴上眼镜看看。\n新娘的腿，长得不像话。';

export const ANSWER = numbered([
  '眼镜拖到新娘脸上',
  '看清新娘后，再看她的腿',
  '电视',
  '金条',
  '名画',
  '跑车',
  '名牌包',
  '熊猫',
  '吊灯',
  '向右滑开电视柜的门',
  '柜里的房产证',
]);
