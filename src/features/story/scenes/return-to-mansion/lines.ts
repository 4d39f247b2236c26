/*
 * Keeps the words and shared settings of the comeback. The number that opens each line, like
 * `qiPaoPos`, is a place in the speaker list of the act that uses it, so reordering one means
 * reordering the other.
 */
import { line } from '../../../../kit/clues/speech';
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';

export const BUNDLE = 'ChongFanHaoMen';
export const TITLE = '找出重返豪门后的惊天秘密';
/**
 * Spread into the settings of both acts, so a change here reaches the door and the hall alike.
 */
export const MANNER = { bundle: BUNDLE, hold: 3.5 };

/** The bubbles: two passers-by, whose voices aren't heard. */
export const MOCKERY = [
  { qiPaoPos: 0, str: '要饭的让开！我给林家拍马屁呢！' },
  { qiPaoPos: 1, str: '叫花子走开，别挡我跟大门合影！' },
] as const;

/** The bubbles: mother-in-law, hero, son, father-in-law. */
export const AT_THE_DOOR = {
  jade: line(3, '贤婿，这就是皇玉藏宝图。不赶你出门，你哪肯替我找？', { mood: 'sly' }),
  son: line(2, '是送我挖机的爸爸！抱！', { mood: 'happy' }),
  plate: line(1, '我说过，我会从正门走回来。', { mood: 'determined' }),
  mother: line(0, '笑死人了！真当集团是你凭本事赢来的？'),
};

/** The bubbles: wife, father-in-law, son. */
export const IN_THE_HALL = {
  photo: line(0, '一张照片而已。这三年，你就当没过过。', { mood: 'sad' }),
  son: line(2, '卫卫会乖的，妈妈不要走……', { mood: 'crying' }),
  jade: line(1, '珊珊，玉还给他，放回去还得用他的手。戏演完了，跟爸走。', { mood: 'sly' }),
};

/**
 * This is one way through: in the hall, the boy and the jade may also come before the photo.
 */
export const HINT: Walkthrough = {
  tipIndex: 5,
  text: `第一幕
${numbered([
  '把儿子和岳父的头像拖到对应的人影上',
  '点击林家的门牌',
  '点击顾嘉手里的玉佩',
  '点击儿子伸出的手',
  '点击岳母的脸',
])}
第二幕
${numbered(['把顾嘉手里的照片拖给林珊，再点撕碎的照片', '点击儿子哭泣的脸', '点击林珊腰间的玉佩'])}`,
};
