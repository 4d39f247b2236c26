import { line } from '../../../kit/clues/speech';

/** He has fished for it because it thaws her. */
export const SEAL_CAUGHT = line(0, '玉玺！珊珊，我这就回家接你！', { mood: 'laughing' });
