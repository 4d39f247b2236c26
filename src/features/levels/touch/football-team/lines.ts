import { type Steps, step } from '../shared';

/** The bubbles: the wife, the husband, the grandmother; then the husband with the rattle, and at the bed. */
export const STEPS = {
  能量饮料: step('把架子上的功能饮料拖给老婆', 0, '来劲了！这个能踢满全场！', {
    mood: 'determined',
  }),
  点击纸币: step('向左滑开颜色不一样的地砖，点下面的钱', 0, '好啊，私房钱！气死我了！', {
    mood: 'angry',
  }),
  大锣鼓: step('向上掀起床单，把床下的铜锣拖给老公', 0, '吓我一跳！哎，出来了！', {
    mood: 'shocked',
  }),
  金镯子: step('把桌上的金镯子拖给老婆', 1, '老婆加油，这回是真金的！', { mood: 'happy' }),
  螺蛳粉: step('把架子上的螺蛳粉拖给老婆', 0, '呕！孩子都给熏出来了！', { mood: 'disgusted' }),
  烤地瓜: step('把桌上的烤地瓜拖给老婆', 1, '吃口地瓜，顺顺气。', { mood: 'sly' }),
  老公: step('把老公拖到老婆身边', 4, '疼就掐我……啊！真掐啊！', { mood: 'hurt' }),
  开门: step('向右滑动，打开房门', 2, '乖孙快出来，奶奶发红包！'),
  点击窗户: step('向左拉开窗帘，再点窗户', 0, '是我偶像！宝宝快来看！', { mood: 'love' }),
  拨浪鼓: step('把婴儿床里的拨浪鼓拖给老公', 3, '宝宝，先出来的先玩哦！', { mood: 'laughing' }),
} satisfies Steps;
