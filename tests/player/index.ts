export { expect } from 'vitest';
export type { Script } from './beginning';
export { playThrough } from './play-through';
export type { Player } from './player';
