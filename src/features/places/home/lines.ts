import type { DialogueLine } from '../../../ui/speech-bubble';

const says = (qiPaoPos: number, ...lines: string[]): DialogueLine[] =>
  lines.map((str) => ({ str, qiPaoPos, effectUrl: `sound/${str}` }));

/** What the two say when they are tapped, in turn. */
export const HERO_LINES = says(
  0,
  '珊珊，我一定让你过上好日子。',
  '炉子修好了，今晚不冷。',
  '总有一天，我们要堂堂正正地回去。',
);

export const WIFE_LINES = says(
  1,
  '有你在的地方，就是家。',
  '被子我补好了，你看，还挺好看。',
  '粥快好了，趁热喝。',
);
