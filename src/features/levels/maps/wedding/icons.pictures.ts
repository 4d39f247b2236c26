import { type Drawing, pictures } from '../../../../../art/drawing';
import { cutOut, icon } from '../../../../../art/icons';
import { face } from '../../../../../art/people/still';
import { snapshot } from '../../../../../art/snapshot';
import type { Look } from '../../../../people/look';
import { cat } from '../../../../props/animals/cat';
import { BRIDE, CHILD, GOLDEN_BOY, JADE_GIRL, MATCHMAKER, ZHONG_KUI } from './cast';

/** The middle of a drawn head; a child's is smaller. */
function headOf(look: Look): Drawing {
  const { width, height, svg } = face(look);
  return icon(cutOut(width / 2, height * 0.54, width * (look.age === 'child' ? 0.72 : 0.94), svg));
}

const kitten = snapshot(cat(''));

export default pictures({
  LaoTaiTaiLian: headOf(BRIDE),
  JingZhongLian: headOf(MATCHMAKER),
  XiaoHaiLian: headOf(CHILD),
  ZhongKuiLian: headOf(ZHONG_KUI),
  JinTongLian: headOf(GOLDEN_BOY),
  YuNvLian: headOf(JADE_GIRL),
  MaoLian: icon(cutOut(kitten.width * 0.8, kitten.height * 0.36, 104, kitten.svg)),
});
