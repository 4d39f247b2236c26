import { line, narration } from '../shared';

/** The numbers of the bubbles. In the street the priest has the nanny's. */
const [NANNY, WIFE, HUSBAND] = [0, 1, 2];
const PRIEST = NANNY;

export const CLUES = {
  炸毛的猫: narration('从不理人的猫，一见她就炸了毛。'),
  尾巴: narration('她说，这是今年流行的腰带。'),
  简历: narration('工作经验：五百年。大概是笔误。'),
  爪印: narration('她穿的是高跟鞋，留下的却是梅花印。'),
  全鸡宴: narration('一天三顿，顿顿是鸡。'),
  紫色的汤: narration('只有妻子的这碗汤，是紫色的。'),
  丈夫的脸: narration('才三天，丈夫就像熬了三年夜。'),
  鸡毛: narration('她的嘴角，还沾着一根生鸡毛。'),
  照妖镜: narration('照妖镜，九块九，包邮。'),
  符纸: narration('买镜子，还送一张符。'),
  镜中的脸: narration('镜子里的她，长着一对尖耳朵！'),
  鸡骨头: narration('衣柜里，藏着一座鸡骨头山。'),
  迷魂香: narration('闻了这香，人就只会傻笑着转账。'),
  账本: narration('账本上记着：已吃垮九十九家。'),
  保姆的脸: line(NANNY, '哎呀，被发现了。冰箱里还有鸡吗？', { mood: 'shocked' }),
};

/** What is said before and after the clues of each layer. */
export const TALKS = [
  {
    before: [line(NANNY, '我不要工资，管鸡就行～')],
    after: [line(HUSBAND, '这么便宜？就她了！', { mood: 'laughing' })],
  },
  {
    before: [line(NANNY, '太太，趁热喝嘛～')],
    after: [line(WIFE, '这汤……怎么天旋地转的……', { mood: 'dizzy' })],
  },
  {
    before: [
      line(PRIEST, '施主，你一身的鸡毛味啊。'),
      line(WIFE, '大师，我家保姆不对劲！', { mood: 'scared' }),
    ],
    after: [line(PRIEST, '挂在卧室里，记得给好评。')],
  },
  {
    before: [line(NANNY, '先生，明天再买一百只鸡嘛～')],
    after: [narration('原来是只馋嘴的狐狸！一家人的鸡，总算保住了。')],
  },
];

export const PRIESTS_LINES = [TALKS[2]?.before[0], TALKS[2]?.after[0]].flatMap(
  (said) => said ?? [],
);
