import { caption, line, narration, numbered } from '../shared';

export const TITLES = ['找出可疑的点', '发生了什么', '找出老公是凶手的证据'];

export const TIPS = [
  '抱枕和长裙都遮着东西，滑开看看',
  '老婆的袖子里也有线索',
  '再看看快递箱，还有老公鼓鼓的裤兜',
];

export const ANSWERS = [
  numbered([
    '点击墙上的保证书',
    '点击沙发上的皮带',
    '点击沙发上的手机',
    '向右滑开抱枕，点击孕检单',
    '向上滑动裙摆，点击脚踝',
  ]),
  numbered([
    '点击快递员',
    '点击老婆',
    '点击碎裂的茶几',
    '点击快递箱',
    '点击墙上的保证书',
    '向右滑动袖子，点击伤痕',
  ]),
  numbered(['点击快递箱', '向上滑动老公的裤兜，点击手机']),
];

export const BEFORE = {
  ankle: narration('脚踝肿得老高。她说是自己摔的，这个月已经“摔”了三回。'),
  report: narration('她怀孕了，却把单子藏在抱枕下，不敢让老公知道。'),
  pledge: narration('第八份保证书。看来前七份都没管用。'),
  belt: narration('皮带断成了两截，这得下多狠的手？'),
  debt: narration('老公赌输了八十万，今晚就是最后期限。'),
};

export const CALL = narration('“喂，110吗？快递员把我老婆打晕了！我刚到家，什么都不知道！”');

/** The husband explains everything. */
export const HIS_STORY = {
  courier: line(0, '就是他！被我一拳放倒了！', { mood: 'angry' }),
  wife: line(0, '老婆啊！你可千万别醒……别有事啊！', { mood: 'crying' }),
  table: line(0, '茶几是他砸的，我进门前亲眼看见的！', { mood: 'determined' }),
  bruise: line(0, '这是旧伤……不对，是他刚打的！', { mood: 'worried' }),
  parcel: line(0, '一个破箱子，有什么好看的！', { mood: 'scared' }),
  pledge: line(0, '这个嘛……是风撕的。', { mood: 'sly' }),
};

export const QUESTION = caption('为什么是老公？你有证据吗？');
export const DENIAL = line(0, '冤枉啊！我可是模范丈夫！', { mood: 'shocked' });

export const PROOF = {
  parcel: narration('箱子是空的，寄件人正是老公：快递员是他约来背锅的！'),
  message: narration('案发前一小时，他就在问保险能赔多少钱！'),
};

export const JUSTICE = narration(
  '老公打人骗保，还想栽赃，这回保证书得去牢里写了。母子平安，她也领到了离婚证！',
);
export const INJUSTICE = narration('快递员只是来送个件，却把自己送了进去。真凶正数着钱偷笑呢……');
