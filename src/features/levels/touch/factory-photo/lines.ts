import { line, type Steps } from '../shared';

/** The bubbles: the woman on the left, the man, the woman on the right. */
export const STEPS = {
  开电闸: { hint: '向下滑动墙上的电闸', line: line(1, '摸黑干活，给厂里省电嘛。') },
  横批: { hint: '点击横幅', line: line(1, '挂反了，那面是给自己人看的。') },
  工作服: { hint: '把墙上的工作服拖给左边的女工', line: line(0, '下了班要走红毯，先穿上了。') },
  点击兰花指: { hint: '点击左边女工的兰花指', line: line(0, '八百块的美甲，不能白做！') },
  滑动女生的脸: { hint: '向左滑动左边女工的脸', line: line(0, '我没看他，我在看产量。') },
  扣上扣子: { hint: '换上工作服后，向左滑动她的领口', line: line(0, '扣子怕闷，让它透透气。') },
  右女翰哥衣服: { hint: '把右边女工的大外套拖给男工', line: line(2, '我说今天衣服怎么一股蒜味。') },
  史珍香: {
    hint: '向上滑动男工的口袋，把工牌拖给左边的女工',
    line: line(0, '名字不好听，才藏他那儿的！'),
  },
  手套1: { hint: '把传送带上的手套拖到男工手上', line: line(1, '铁砂掌，本来用不着的。') },
  滑动男生的脸: { hint: '向右滑动男工的脸', line: line(1, '没睡，我在闭眼质检。') },
  滑动头发: { hint: '脸摆正以后，向上滑动他的头发', line: line(1, '这可是我葬了青春换的发型！') },
  皮筋2: {
    hint: '把男工手里的皮筋拖到右边女工的头发上',
    line: line(2, '找了三天，原来他拿去弹苍蝇！'),
  },
  大螺丝: {
    hint: '把奶茶拖进垃圾桶，再把大螺丝拖到她手上',
    line: line(2, '那不是奶茶，是我的润滑油！'),
  },
} satisfies Steps;
