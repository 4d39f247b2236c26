import { pictures } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';

export default pictures({
  yinXiao: thing('musical-notes', { size: 56, tint: '#d9663f' }),
  zhenDong: thing('vibration-mode', { size: 56 }),
});
