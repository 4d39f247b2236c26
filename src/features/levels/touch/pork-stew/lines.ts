import { type Steps, step } from '../shared';

/** The bubbles are the four guests, from the left. */
export const STEPS = {
  盐巴: step('把第一位客人的汗衫拖到锅上烤，再把烤出的盐拖进锅', 0, '三年没洗，纯天然海盐！', {
    mood: 'smug',
  }),
  粉条: step('向上滑开第四位客人腿上的绷带，把粉条拖进锅', 3, '我说大夫缠得咋这么筋道！', {
    mood: 'shocked',
  }),
  五花肉石头: step('把水瓢拖到石头上，再把洗出的五花肉石头拖进锅', 1, '硬菜！这才叫硬菜！', {
    mood: 'laughing',
  }),
  大葱: step('把第三位客人手里的大葱拖进锅', 2, '那是我的拐棍儿啊！', { mood: 'shocked' }),
  油光: step('把第二位客人头顶的油光拖进锅', 1, '头道油，一般人我不给。', { mood: 'smug' }),
  酱油: step('把第三位客人手里的酱油拖进锅', 2, '我就是个打酱油的……', { mood: 'sad' }),
  罐头: step('向右滑开门，把紫色的罐头拖进锅', 2, '这罐头，比我孙子都大。', { mood: 'worried' }),
  木耳: step('把木棍上的木耳拖进锅', 1, '拖把棍儿上长的，绝对野生！', { mood: 'happy' }),
  白菜: step('把第四位客人的白菜裙拖进锅', 3, '白菜价买的，真是白菜啊？', { mood: 'worried' }),
} satisfies Steps;
