/** Of each outfit, on its rack and when it is worn. */
export const COLOURS = {
  quilted: { cloth: '#e8382f', trim: '#3fae5a' },
  peach: { cloth: '#ffb0c8', trim: '#fff6ee' },
  moon: { cloth: '#8fb4f4', trim: '#fff3c0' },
  hen: { cloth: '#ffd83c', trim: '#ff8a2c' },
  phoenix: { cloth: '#9c3cb4', trim: '#ffd05a' },
} as const;

export type Outfit = keyof typeof COLOURS;
