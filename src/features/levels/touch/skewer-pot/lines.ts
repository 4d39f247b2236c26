/*
 * Lists the fourteen moves that fill the bowl, each with its hint and the narrator's remark.
 */
import { NARRATOR, type Steps, step } from '../shared';

/**
 * A key does three jobs: it names the node dropped, its reaction and its picture. Rename it in all
 * three places. `satisfies` checks the shape yet keeps the exact keys for `keyof typeof STEPS`.
 */
export const STEPS = {
  窗帘: step('把窗帘拖进钵里', NARRATOR, '一张豆皮，还遮光！'),
  西蓝花: step('把盆栽拖进钵里', NARRATOR, '养了三年的西蓝花，今天出息了。'),
  油漆桶: step('把油漆桶拖进钵里', NARRATOR, '红油！颜色正，还防水。'),
  围巾: step('把衣架上的绿围巾拖进钵里', NARRATOR, '海带一条，自带保暖。'),
  地毯: step('把地毯拖进钵里', NARRATOR, '好大一片毛肚，七上八下！'),
  灯笼: step('向左滑开厕所门，把小灯笼拖进钵里', NARRATOR, '灯笼椒，吃了肚里亮堂。'),
  皮衣: step('向右滑开衣柜，把皮衣拖进钵里', NARRATOR, '头层猪皮，有嚼劲！'),
  蘑菇伞: step('点开墙角坛子里的伞，再拖进钵里', NARRATOR, '下雨天才撑开的蘑菇，新鲜！'),
  秋葵: step('把衣柜顶上的秋葵拖进钵里', NARRATOR, '它爬那么高，还是没躲过。'),
  猪: step('点开电视，把里面的猪拖进钵里', NARRATOR, '高清五花肉，现场直送！'),
  鸡蛋: step('把楼上的篮球拖给母鸡，再把鸡蛋拖进钵里', NARRATOR, '吓出来的蛋，格外紧实。'),
  篮球: step('下蛋以后，把篮球拖进钵里', NARRATOR, '手打牛丸，弹得很！'),
  烤鸡: step('下蛋以后，把母鸡拖进微波炉，再把烤鸡拖进钵里', NARRATOR, '钵钵鸡，总算有鸡了！'),
  鱿鱼: step(
    '把剪刀拖到厕所里的拖把上，再把剪下的须拖进钵里',
    NARRATOR,
    '鱿鱼须，一直泡着，新鲜！',
  ),
} satisfies Steps;
