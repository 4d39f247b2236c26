import type { PictureSet } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';

export default {
  bundle: 'CommonRes',
  pictures: { 'things/bell': thing('bell', { size: 150 }) },
} satisfies PictureSet;
