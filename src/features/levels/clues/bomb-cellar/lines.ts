import { caption, line, narration, written } from '../shared';

export const IN_THE_CELLAR = {
  opening: line(0, '明天就要结婚，谁把我绑这儿了？'),
  chain: narration('门上缠着锁链……可绑匪走得急，锁忘了扣。'),
  rope: narration('麻绳捆得比粽子还紧，得找个锋利的东西。'),
  petrol: narration('汽油漏了一地，一点火星都不能有！'),
  pipe: narration('头顶横着根铁管，抡什么都会弹回来。'),
};

/** Over the tools, and what he says when they come. */
export const TOOLS_NOTE = '选一样工具，给他松绑';
export const WHICH_TOOL = written(0, '危险都看清了！快，用哪样给我松绑？');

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

/** What looks dangerous and isn't. */
export const REMARKS = {
  timer: caption('表不会害人，看看它边上都有什么。'),
  tooEarly: caption('先别剪！屋里的危险还没看全。'),
  veil: caption('别剪她的头纱，红线在炸弹上！'),
  lamp: caption('灯还亮着，绑他的人没走远。'),
  hurry: written(0, '别看表了，快找找办法！'),
  herFeet: written(0, '我不敢动！你看我脚下！'),
  lookAround: written(0, '别光看人，看看四周！'),
  theBomb: written(0, '背不背先别管，看看炸弹！'),
};
