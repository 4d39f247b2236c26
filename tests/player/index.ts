export { expect } from 'vitest';
export { playThrough } from './play-through';
export type { Player } from './player';
