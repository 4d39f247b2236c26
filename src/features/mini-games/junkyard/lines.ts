import { speech } from '../../../sound';
import type { Speaker } from '../../../sound/speech';

const remark = (line: string, speaker: Speaker) => ({ line, voice: speech(line, speaker) });

/** What the regulars say, in the order of their bubbles. */
export const REMARKS = [
  remark('纸壳子归我，别的随你！', 'old-woman'),
  remark('这桶有人了，你翻那个。', 'man'),
  remark('当年，我也是豪门女婿。', 'old-man'),
];

export const BOARD_TIP = {
  title: '重要提示',
  line: '已获得道具<color=#d8392c>[木板]</c>,<br>老婆在家瑟瑟发抖<br>赶紧回家修复窗户',
  button: '立即回家',
};
