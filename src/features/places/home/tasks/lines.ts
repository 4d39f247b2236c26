/*
 * Keeps the hint and the result texts of two home tasks as plain data. LOST_CHILD has a question
 * with two button labels where BIRTH has its success strings.
 */
import { numbered } from '../../../../ui/numbered';
import type { TaskResultText, Walkthrough } from '../../../story';

interface TaskTexts {
  hint: Walkthrough;
  result: TaskResultText;
}

export const BIRTH: TaskTexts = {
  hint: {
    tipIndex: 1,
    text: `按顺序把工具拖到帘子上
药水→剪刀→药水→纱布→包被`,
  },
  result: {
    successStr: '恭喜，母子平安!',
    successBtnStr: '确认',
    failStr: '操作不当导致感染，需要医药费10000!',
    failADBtnStr: '免费治疗',
    failContinueBtnStr: '掏钱治病',
  },
};

/**
 * The 30000 in failStr is also DOCTORS_FEE in lost-child.ts, which is what pay really takes, so
 * the two change together.
 */
export const LOST_CHILD: TaskTexts = {
  hint: {
    tipIndex: 2,
    text: numbered([
      '拉开抽屉，点击里面的信件',
      '点击地上的鞋印',
      '点击宝宝换下的衣服',
      '点击床脚的紫色纸包，再点放大的药包',
      '点击桌上的硬币',
    ]),
  },
  result: {
    selectContentStr: '经过多番查证，孩子被林家抱走了',
    selectLeftBtnStr: '抢回孩子',
    selectRightBtnStr: '忍气吞声',
    failStr: '寡不敌众被打伤赶出门，花费医药费30000!',
    failADBtnStr: '免费治疗',
    failContinueBtnStr: '确定',
  },
};
