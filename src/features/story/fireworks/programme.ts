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
  { words: '3', shells: [shell(500, 290, 190, BLUE)] },
  { words: '2', shells: [shell(500, 290, 220, GREEN)] },
  { words: '1', shells: [shell(500, 290, 250, PINK)] },
  {
    words: '卫卫\n零岁快乐',
    shells: [shell(500, 290, 290, GOLD), shell(280, 500, 100, RED), shell(710, 150, 100, BLUE)],
  },
  { shells: [shell(330, 160, 130, PINK), shell(690, 190, 120, GREEN), shell(330, 470, 130, BLUE)] },
  {
    shells: [
      shell(500, 290, 290, RED),
      shell(300, 160, 110, GOLD),
      shell(700, 150, 110, PINK),
      shell(330, 500, 120, GREEN),
    ],
  },
];
