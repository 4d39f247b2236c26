/*
 * Holds the scene's data: heads, clues and spoken lines, with one entry per act, read by the index
 * of the current act. Within an act, a clue and its line share an index, because the scene uses
 * one number to uncover the cell and to pick the line.
 */
import type { ClueIcon } from '../../../../kit/clues/clue-strip';
import type { HeadIcon } from '../../../../kit/clues/head-list';
import type { DialogueLine } from '../../../../ui/speech-bubble';

export const BUNDLE = 'LinJiaDaYuan';

const head = (name: string, url: string): HeadIcon => ({ bandleName: BUNDLE, name, url });
/**
 * The url differs from the name just where a second argument is given: 得意的弟媳 is shown with the
 * picture 得意的穆梅.
 */
const clue = (name: string, url = name): ClueIcon => ({
  bandleName: BUNDLE,
  name,
  url: `texture/茬点/${url}`,
  isCheck: false,
});
/**
 * The text is also the name of its sound, so a changed line asks for another sound.
 */
const line = (qiPaoPos: number, str: string): DialogueLine => ({
  str,
  qiPaoPos,
  effectUrl: `sound/${str}`,
});

/** The heads of each act, in the order of their silhouettes. */
export const HEADS: HeadIcon[][] = [
  [
    head('顾嘉(赘婿）', 'texture/男主'),
    head('林珊(老婆)', 'texture/男主老婆'),
    head('岳母', 'texture/丈母娘'),
    head('林家儿子', 'texture/小舅子'),
  ],
  [head('林家儿媳', 'texture/弟媳')],
];

/** What there is to find in each act, and what is said about it. */
export const CLUES: { chadianIconList: ClueIcon[]; chadianLog: DialogueLine[] }[] = [
  {
    chadianIconList: [clue('受伤的脚'), clue('丈母娘手机'), clue('伤心的老婆'), clue('落魄的男主')],
    chadianLog: [
      line(2, '妈，我的腿受了伤，让我歇一会儿吧。'),
      line(3, '吃林家的住林家的，你还敢偷懒！'),
      line(0, '妈，求您别打了，他是我丈夫啊！'),
      line(1, '这身衣服也是林家买的，给我脱下来！'),
    ],
  },
  {
    chadianIconList: [clue('落魄的男主'), clue('伤心的老婆'), clue('得意的弟媳', '得意的穆梅')],
    chadianLog: [
      line(0, '衣服还给你们，骨气你们拿不走。'),
      line(2, '他走到哪里，我就跟他到哪里！'),
      line(1, '快走吧，别弄脏了我家的地毯。'),
    ],
  },
];

export const ENDING =
  '身无分文的顾嘉，带着不离不弃的妻子林珊，在城郊一间废弃的老屋里，安下了新的家。';
