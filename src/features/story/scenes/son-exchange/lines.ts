import { line } from '../../../../kit/clues/speech';

export const BUNDLE = 'HuanHuiErZi';

/** The bubbles: hero, queen, son. */
export const LINES = {
  hand: line(0, '一个换一个。先把你的手，从我儿子肩上拿开。', { mood: 'angry' }),
  queen: line(1, '林霸！你还犹豫？！你居然还在犹豫！', { mood: 'angry' }),
  son: line(2, '爸爸，这回……真的不堵车了吗？', { mood: 'crying' }),
};
