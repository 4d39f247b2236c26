import { line } from '../../../kit/clues/speech';

/** He has fished for it because it thaws her. */
export const SEAL_CAUGHT = line(0, '玉玺！珊珊等着，我来接你回家！', { mood: 'laughing' });
