/*
 * Keeps the words of both rooms apart from the scenes, grouped by room. The scenes pick a clue's
 * line by key, while the sound bank takes each group whole, so a line added to a group is voiced
 * too.
 */
import { line, narration } from '../shared';

export const IN_THE_CELLAR = {
  opening: line(0, '明天就要结婚，谁把我绑这儿了？'),
  chain: narration('门上缠着锁链……可绑匪走得急，锁忘了扣。'),
  rope: narration('麻绳捆得比粽子还紧，得找个锋利的东西。'),
  petrol: narration('汽油漏了一地，一点火星都不能有！'),
  pipe: narration('头顶横着根铁管，抡什么都会弹回来。'),
};

export const IN_THE_STORE = {
  opening: line(0, '亲爱的，先别过来！'),
  phone: narration('手机上是绑匪的备忘录：“别忘了，剪红线就停。”'),
  plate: narration('她脚下踩着压力板，一离开就会爆炸！'),
  bomb: narration('炸弹就摆在木箱上，红线露在外面。'),
  pliers: narration('地上有把钳子，这绑匪真是丢三落四。'),
};

export const CHOICE = { chooseTitle: '是否背起未婚妻', btnArray: ['背', '不背'] };

export const BLOWN_UP = narration('轰！背不背，炸弹都还在。两人顶着爆炸头去拍婚纱照吧。');
export const DEFUSED = narration('红线剪断，倒计时停了。天亮了，正好赶上婚礼！');
