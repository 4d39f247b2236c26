import { line, NARRATOR, type Steps } from '../shared';

const step = (hint: string, words: string) => ({ hint, line: line(NARRATOR, words) });

export const STEPS = {
  油漆: step('把油漆店门口的油漆拖到甲板上', '小店的防滑漆，铺跑道正合适！'),
  在天空的飞机: step('把天上的飞机拖到甲板上', '路过的也别闲着，下来当个样机！'),
  鱼竿: step('把鱼竿拖到飞机上', '碳纤维鱼竿，拿来加固机翼！'),
  油漆2: step('装好鱼竿后，把铲子拖到汽车上，再把刮下的漆拖到飞机上', '测速都拍不到的车漆，隐身！'),
  雷达: step('把杆子上的雷达拖到飞机上', '村里赶野猪的雷达，八百里都看得见！'),
  钢筋: step('向上滑开店门，把钢索拖到飞机尾部', '晾被子的钢索，拦飞机也够用！'),
  指挥棒: step('最后把指挥棒拖给甲板上的人', '各单位注意，走你！'),
} satisfies Steps;

const [MARSHALLER, ANGLER] = [0, 1];

/** What the two say when they, or what is of no use, are touched. The baton's word comes by itself, too. */
export const REMARKS = {
  marshaller: [
    line(MARSHALLER, '全村凑一架大飞机！看上啥，往甲板上拖！'),
    line(MARSHALLER, '买？村里啥没有？天上还飞着一架呢！'),
  ],
  car: [line(MARSHALLER, '整辆车上不了天！要的是它那层漆，拿铲子刮！')],
  bareCar: [line(MARSHALLER, '漆都刮光了，放过这辆车吧！')],
  baton: [line(MARSHALLER, '指挥棒最后再给我！一挥，飞机可就真飞了！')],
  deck: [line(MARSHALLER, '甲板锈成这样，飞机来了都打滑。快找桶漆！')],
  camera: [line(ANGLER, '这摄像头，就没拍着过那辆车。啥漆啊？')],
  angler: [line(ANGLER, '碳纤维的竿！造飞机都够用！'), line(ANGLER, '我就吹一句，你们别真拿啊……')],
} as const;

/** Why the plane came down: the baton was given away too early, or the wrong paint is on it. */
export const CRASHES = {
  noCarPaint: line(MARSHALLER, '指挥棒给早了！没刷车漆，一飞就炸！'),
  shopPaint: line(MARSHALLER, '谁给刷的小店漆？一飞就着！'),
  noRod: line(ANGLER, '看吧，没插我的鱼竿，翅膀就得断！'),
};

export const WRONG_ANSWERS = {
  paintBeforeRod: '该先装鱼竿，再刷汽车的漆。',
  shopPaint: '油漆店的漆不能刷在飞机上。',
};
