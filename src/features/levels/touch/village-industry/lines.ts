/*
 * Holds the level's texts: a hint, a speaker and a spoken line for each step, and two tips for
 * wrong answers. The order of the steps counts, because the level derives hint numbers from it.
 */
import { NARRATOR, type Steps, step } from '../shared';

/**
 * Using satisfies keeps the exact keys in the type, so step() in the level accepts no other names.
 */
export const STEPS = {
  油漆: step('把油漆店门口的油漆拖到甲板上', NARRATOR, '小店的防滑漆，铺跑道正合适！'),
  在天空的飞机: step('把天上的飞机拖到甲板上', NARRATOR, '路过的也别闲着，下来当个样机！'),
  鱼竿: step('把鱼竿拖到飞机上', NARRATOR, '碳纤维鱼竿，拿来加固机翼！'),
  油漆2: step(
    '装好鱼竿后，把铲子拖到汽车上，再把刮下的漆拖到飞机上',
    NARRATOR,
    '测速都拍不到的车漆，隐身！',
  ),
  雷达: step('把杆子上的雷达拖到飞机上', NARRATOR, '村里赶野猪的雷达，八百里都看得见！'),
  钢筋: step('向上滑开店门，把钢索拖到飞机尾部', NARRATOR, '晾被子的钢索，拦飞机也够用！'),
  指挥棒: step('最后把指挥棒拖给甲板上的人', NARRATOR, '各单位注意，走你！'),
} satisfies Steps;

export const WRONG_ANSWERS = {
  paintBeforeRod: '该先装鱼竿，再刷汽车的漆。',
  shopPaint: '油漆店的漆不能刷在飞机上。',
};
