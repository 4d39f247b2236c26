/*
 * Holds the disguise scene's wording: the four steps of its hint, and the message and button of
 * its result.
 */
import { numbered } from '../../../../ui/numbered';
import type { Walkthrough } from '../../hint';
import type { TaskResultText } from '../../result';

export const HINT: Walkthrough = {
  tipIndex: 16,
  text: numbered(['把头发拖到头上', '把肌肉衣拖到身上', '把领带拖到脖子上', '把眼镜拖到脸上']),
};

export const RESULT: TaskResultText = {
  successStr: '易容成功，获得参加王后宫健美大赛资格',
  successBtnStr: '即刻出发',
};
