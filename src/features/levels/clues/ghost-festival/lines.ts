import { narration } from '../shared';

export const LINES = {
  arrival: narration('七月十五，我一个人回到了老宅。'),
  knock: narration('十二点了，有人敲门！得带上点什么。'),
  visitors: narration('门外的影子……是哥哥和嫂子？'),
  welcome: narration('我写下“回家”两个字，门自己开了。'),
  anger: narration('我们大老远回来，你就拿狗血招待？！'),
};

export const CLUES = {
  黄历: narration('今天是中元节，宜归家。'),
  合影: narration('哥哥和嫂子，走了整整三年了。'),
  三副碗筷: narration('就我一个人，桌上怎么有三副碗筷？'),
  湿脚印: narration('一串湿脚印，走到一半就没了。'),
  字条: narration('是哥哥的字：妹，门上写“回家”，我们才进得去。'),
  饺子: narration('桌上多了一盘饺子，是嫂子包的花边。'),
  补好的屋顶: narration('漏了三年的屋顶，补好了。'),
  存折: narration('哥哥藏的私房钱，密码是我的生日。'),
  哥哥: narration('他说：看你过得好，我们就放心了。'),
};
