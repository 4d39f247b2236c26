import type { Platform } from '../../src/core/platform/platform';
import { Bundled, type CompiledGame } from '../player/bundled';
import { Dice } from './dice';
import type { Entrance } from './entrances';
import { Robot } from './robot';

/** The share of the visits that keep off the way out, or they would never see the end of a scene. */
const STAYING = 0.8;
const GESTURES = { least: 30, most: 400 };
/** Some buttons exist only on these platforms, whose calls here never report back. */
const PLATFORMS: (Platform | undefined)[] = [
  undefined,
  { kind: 'douyin', api: { login() {} } },
  { kind: 'wechat', api: { login() {} } },
];

export interface Visit {
  gestures: number;
  screens: Set<string>;
  /** How it began, and every gesture since. */
  way: string[];
  fault?: string;
}

/** Promises of the game that failed with nobody to catch them. */
const rejections: unknown[] = [];
process.on('unhandledRejection', (reason) => rejections.push(reason));

/** One player from his start until he is tired or meets a fault. The seed decides all of it. */
export async function visit(game: CompiledGame, entrance: Entrance, seed: number): Promise<Visit> {
  const dice = new Dice(seed);
  const lastStep = dice.below(entrance.steps + 1);
  const phone = new Bundled(game);
  phone.isJudged = false;
  const robot = new Robot(phone, dice, entrance.strokes, dice.chance(STAYING));
  let { beginning } = entrance;
  // A play-through depends on its seed and platform, so these change only where none is played.
  if (lastStep === 0) {
    beginning = { ...beginning, seed };
    phone.platform = dice.pick(PLATFORMS);
  }
  let fault: string | undefined;
  try {
    await phone.follow({ ...entrance, beginning }, (step) => step === lastStep);
    phone.game.engine.seedRandom(seed);
    await robot.play(Math.round(dice.between(GESTURES.least, GESTURES.most)));
  } catch (error) {
    fault = error instanceof Error && error.name === 'Error' ? error.message : game.describe(error);
  }
  // Node.js reports rejections only between tasks.
  await new Promise(setImmediate);
  const [rejection] = rejections.splice(0).map(game.describe);
  const start = `"${entrance.title}" in ${phone.platform?.kind ?? 'a browser'}`;
  const way = [start, ...phone.steps.slice(1), 'the robot takes over', ...robot.way];
  return { gestures: robot.gestures, screens: robot.screens, way, fault: fault ?? rejection };
}
