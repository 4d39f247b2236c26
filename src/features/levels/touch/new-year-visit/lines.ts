/*
 * Holds what is said and hinted in the visit. The level picks from LINES by index and the sound
 * bank voices the same objects, so their order matters.
 */
import { laugh, point, talk } from '../../../../people/movements/basics';
import { line } from '../shared';

/**
 * Positions in the level's speakers array, and also in the list of voices that goes with LINES.
 */
const [GIRL, BOY] = [0, 1];
const SHORT = { delayTime: 1 };

export const LINES = [
  line(GIRL, '就这样去见我妈？她只喜欢稳重的！', { mood: 'cross', gesture: point }),
  line(GIRL, '这个呢？', { ...SHORT, gesture: talk }),
  line(BOY, '我选左边！', SHORT),
  line(BOY, '我选右边！', SHORT),
];

/** What her mother says at the door. */
export const WELCOME = line(0, '一看就靠谱！红包拿好，叫妈！', {
  mood: 'laughing',
  gesture: laugh,
});
export const REFUSAL = line(0, '这是来拜年，还是来砸场子？出去！', { mood: 'angry' });

export const TIP = '丈母娘喜欢干净、稳重、喜庆的女婿，七样里错一样都不行。';
/**
 * Spells out APPROVED together with the sides in PAIRS, so a change to either has to be repeated
 * here.
 */
export const ANSWER =
  '清爽短发（左）、红围巾（右）、呢子大衣（右）、黑西裤（左）、洗面奶（左）、黑皮鞋（右）、金丝眼镜（右）。';
