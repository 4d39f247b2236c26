import { point, shakeHead } from '../../../../people/movements/basics';
import { sigh, stamp, startle } from '../../../../people/movements/feelings';
import { line, narration } from '../shared';

const [WIFE, HUSBAND] = [0, 1];

export const AT_HOME = {
  opening: line(HUSBAND, '这日子没法过了！', { delayTime: 2, gesture: stamp }),
  lipstick: line(WIFE, '衬衫上的口红印是谁的？', { mood: 'angry', gesture: point }),
  cake: line(WIFE, '结婚七周年，我等你到半夜！', { mood: 'sad' }),
  photo: line(HUSBAND, '婚纱照你也舍得摔？', { mood: 'sad', gesture: sigh }),
  divorce: line(HUSBAND, '离就离，谁不签谁是小狗！', { mood: 'angry', gesture: stamp }),
  wine: line(HUSBAND, '这酒谁送的？喝完头好晕……', { mood: 'dizzy' }),
  savings: line(WIFE, '好啊，还背着我藏私房钱！', { mood: 'angry', gesture: stamp }),
  policy: line(HUSBAND, '五百万的保险？你想害我！', { mood: 'scared', gesture: startle }),
};

export const IN_THE_CELLAR = {
  opening: line(HUSBAND, '这是哪儿？老婆，你没事吧！', { mood: 'scared' }),
  chain: line(HUSBAND, '咱俩被锁在一起了！', { mood: 'worried', gesture: shakeHead }),
  door: line(HUSBAND, '铁门上连个锁眼都没有！', { mood: 'cross' }),
  spikes: line(WIFE, '头顶上……全是尖刺！', { mood: 'scared', gesture: startle }),
  gift: line(WIFE, '你攒钱、试口红，是为了送我？', { mood: 'shy' }),
  policy: line(HUSBAND, '你保的是自己，钱全留给我？', { mood: 'crying' }),
};

export const THE_GAME = {
  alarm: line(HUSBAND, '快看，电视动了！', { delayTime: 2, mood: 'shocked' }),
  rule: {
    ...narration('不是过不下去了吗？来猜一局拳，只有赢的那个能走出这扇门。'),
    delayTime: 5,
  },
  proposal: line(WIFE, '说好都出石头。以后……记得吃早饭。', { mood: 'sad' }),
  afterScissors: line(WIFE, '傻瓜，你也想故意输给我！', { mood: 'love' }),
  afterPaper: line(WIFE, '布赢石头……你居然想赢我？', { delayTime: 2, mood: 'shocked' }),
  afterRock: line(WIFE, '你赢了，快走！我留下……', { mood: 'crying' }),
};
