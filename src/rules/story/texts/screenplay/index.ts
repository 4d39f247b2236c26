import type { Script } from './cast';
import { COMEBACK } from './comeback';
import { GATE } from './gate';
import { KINGDOM } from './kingdom';
import { THRONE } from './throne';
import { VILLAGE } from './village';
import { WAR } from './war';

/** Every conversation, in playing order. The plot and the voices are in docs/story.md. */
export const SCREENPLAY: readonly Script[] = [
  ...VILLAGE,
  ...COMEBACK,
  ...GATE,
  ...KINGDOM,
  ...WAR,
  ...THRONE,
];
