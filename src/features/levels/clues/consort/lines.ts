/*
 * Holds the dialogue, the button choices and the help text. Each line names its speaker by number
 * and carries its own delayTime, so rewording a line may call for a new time.
 */
import { line } from '../shared';

const [CONSORT, KING] = [0, 1];

export const LINES = {
  greeting: line(KING, '爱妃，寡人今天不上朝，专门陪你！', { delayTime: 3.5 }),
  game: line(CONSORT, '那大王猜猜臣妾想穿什么？', { delayTime: 2.3 }),
  blossoms: line(CONSORT, '去赏桃花，穿哪件好呢？', { delayTime: 2.5 }),
  badTaste: line(CONSORT, '大王，您是闭着眼选的吧？', { delayTime: 2.7 }),
  moon: line(CONSORT, '真美！晚上赏月又穿哪件？', { delayTime: 2.8 }),
  newRobe: line(CONSORT, '像不像仙子？还有件绣了三年的凤袍呢！', { delayTime: 3.7 }),
  heavy: line(CONSORT, '凤袍足足十八斤，热死了，谁来帮我往上提一提呀！', {
    delayTime: 4,
    mood: 'tired',
  }),
  offended: line(CONSORT, '哼，白绣了！', { delayTime: 1.5 }),
  foxHead: line(CONSORT, '呀，一困就露馅！', { delayTime: 1.8 }),
  tails: line(CONSORT, '糟了，尾巴跳出来了！', { delayTime: 2.3 }),
  relieved: line(CONSORT, '还是家常衣服舒服，大王最懂我！', { delayTime: 2.5 }),
};

/**
 * The buttons' texts are also what the play tests tap. Both evening buttons lose; the way out is
 * the swipe named last in HELP.
 */
export const CHOICES = {
  side: { btnArray: ['左边', '右边'], isRow: true },
  robe: { btnArray: ['穿', '不穿'], isRow: true },
  evening: { btnArray: ['直接就寝', '欣赏舞曲'], isRow: true },
};

export const HELP = {
  title: '选择正确的穿搭',
  tip: '第一次：选右边',
  answer: [
    '第一次：选右边',
    '第二次：选左边',
    '第三次：选“穿”',
    '第四次：都不选，向上划走她的凤袍',
  ],
};
