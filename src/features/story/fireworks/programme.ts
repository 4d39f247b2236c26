import type { Shell } from './shell';

/** The rockets that go up with one bang, and what they write into the sky. */
export interface Volley {
  shells: Shell[];
  words?: string;
}

const [RED, GOLD, GREEN, BLUE, PINK] = [
  '#ff6a58',
  '#ffd24a',
  '#78f0a0',
  '#70ccff',
  '#ff8ce0',
] as const;

/** In the coordinates of the backdrop's drawing. */
const shell = (x: number, y: number, radius: number, colour: Shell['colour']) => ({
  x,
  y,
  radius,
  colour,
});

export const PROGRAMME: Volley[] = [
  { words: '3', shells: [shell(500, 380, 190, BLUE)] },
  { words: '2', shells: [shell(500, 380, 220, GREEN)] },
  { words: '1', shells: [shell(500, 380, 250, PINK)] },
  {
    words: '卫卫\n零岁快乐',
    shells: [shell(500, 380, 290, GOLD), shell(300, 690, 100, RED), shell(710, 150, 100, BLUE)],
  },
  { shells: [shell(330, 160, 130, PINK), shell(690, 190, 120, GREEN), shell(330, 640, 130, BLUE)] },
  {
    shells: [
      shell(500, 380, 290, RED),
      shell(300, 160, 110, GOLD),
      shell(700, 150, 110, PINK),
      shell(320, 690, 120, GREEN),
    ],
  },
];
