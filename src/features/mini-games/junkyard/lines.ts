/** What the regulars say, by their bubbles. */
export const REMARKS = [
  { str: '纸壳子归我，别的随你！', qiPaoPos: 0 },
  { str: '这桶有人了，你翻那个。', qiPaoPos: 1 },
  { str: '当年，我也是豪门女婿。', qiPaoPos: 2 },
] as const;

export const BOARD_TIP = {
  title: '重要提示',
  line: '已获得道具<color=#d8392c>[木板]</c>,<br>老婆在家瑟瑟发抖<br>赶紧回家修复窗户',
  button: '立即回家',
};
