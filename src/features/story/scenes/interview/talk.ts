import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

/** One of two things that the hero can say, and what comes of it. */
export interface Answer {
  /** His whole line; the answer bubble shows it up to the bar. */
  player: string;
  npc: string;
  /** The change in hearts. */
  score: number;
  /** Seconds that her reply stays. */
  time: number;
}

const right = (player: string, npc: string, time: number): Answer => ({
  player,
  npc,
  score: 1,
  time,
});
const wrong = (player: string, npc: string, time: number): Answer => ({
  player,
  npc,
  score: -1,
  time,
});

export const opening = ({ player }: Answer) => `${player.split('|')[0]}……`;
export const wholeLine = ({ player }: Answer) => player.replace('|', '');

export const LV10042Config = {
  initScore: 0,
  totalScore: 7,
  startWord: '顾总，您看我合适吗？',
  succText: '顾总，我今晚就想加班！保险柜交给我吧！',
  failText: '八国语言我都会，没有一国能形容您。告辞！',
  content: [
    [
      right('你的眼镜|真亮，一看就有远见。', '过奖，我看密码……看文件特别快。', 2.2),
      wrong('你的学历|是哪个天桥底下办的？', '您礼貌吗？', 1.2),
    ],
    [
      right('我缺的不是|助理，是个信得过的人。', '那您可找对了！', 1.1),
      wrong('我缺的就是|个不要钱的苦力。', '生产队的驴，好歹还管草料呢。', 2.2),
    ],
    [
      right('工资随你|开，不要也得要。', '我自己拿就行。', 1.2),
      wrong('工资既然|不要，那饭也自己带吧。', '您这袖子，也是抠没的吧？', 2.1),
    ],
    [
      right('加班的时候|，夜宵算我的。', '您先睡，别等我。', 1.2),
      wrong('下班的时候|，顺手把下水道通了。', '……我穿的是裙子。', 1.2),
    ],
    [
      right('别人看简历|，我只看人品。', '幸好您不看简历……我是说，真感动！', 2.1),
      wrong('我看你长得|有点像林家那个厉娜。', '不认识！没有表姐！', 1.1),
    ],
    [
      right('公司很大|，可你的工位离我最近。', '离那个铁柜子再近一点，就更好了。', 2.1),
      wrong(
        '公司很小|，你就坐门口那个桶上吧。',
        '我读了二十年书，不是为了来您家门口坐水桶的。',
        3.2,
      ),
    ],
    [
      right('从今天起|，钥匙归你管。', '全部的钥匙吗？', 1.3),
      wrong('试用期嘛|，先定个三十年。', '三十年？判都判不了这么久！', 2.3),
    ],
  ] as [Answer, Answer][],
};

export const HINT: Walkthrough = {
  tipIndex: 4,
  text: `依次选择这样开头的回答
${numbered([
  '你的眼镜……',
  '我缺的不是……',
  '工资随你……',
  '加班的时候……',
  '别人看简历……',
  '公司很大……',
  '从今天起……',
])}`,
};

export const RESULT: TaskResultText = {
  successTitle: '剧情事件',
  // The scene passes this sentence with the real amount.
  successStr: '美女竟是林家奸细，盗取了公司重要机密，损失xxxx万!',
  successBtnStr: '确认',
  successBtnStr2: '追回资产',
  failStr: '失败了',
  failADBtnStr: '钞能力',
  failContinueBtnStr: '再来一次',
};
