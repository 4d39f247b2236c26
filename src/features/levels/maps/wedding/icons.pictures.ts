import { pictures } from '../../../../../art/drawing';
import { face } from '../../../../../art/people/still';
import { BRIDE, CHILD, GOLDEN_BOY, JADE_GIRL, MATCHMAKER, ZHONG_KUI } from './cast';

/** Slots show them at less than half their size. */
const icon = (...of: Parameters<typeof face>) => ({ ...face(...of), scale: 0.8 });

export default pictures({
  LaoTaiTaiLian: icon(BRIDE),
  JingZhongLian: icon(MATCHMAKER),
  XiaoHaiLian: icon(CHILD),
  ZhongKuiLian: icon(ZHONG_KUI),
  JinTongLian: icon(GOLDEN_BOY),
  YuNvLian: icon(JADE_GIRL),
});
