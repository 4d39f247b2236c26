import type { Point } from '../../src/engine';
import { taskName } from '../../src/rules/story/task-ids';
import { taskTable } from '../../src/rules/story/task-table';
import { justStart, launchOf, type PlayThrough } from '../player/beginning';
import { Bundled, type CompiledGame } from '../player/bundled';
import type { TouchKind } from '../player/driver';
import { FIRST_DATE } from '../player/virtual';

/** Where a finger came down and where it left. */
export type Stroke = [from: Point, to: Point];

/** A way into the game. The robot takes over after any of its steps. */
export interface Entrance extends PlayThrough {
  steps: number;
  /** The touches of the play-through. In another order, they still reach more than random ones. */
  strokes: Stroke[];
}

/** Takes down what a play-through does and which screens it comes to. */
class Recorder extends Bundled {
  readonly strokes: Stroke[] = [];
  readonly #starts = new Map<number, Point>();

  override async finger(event: TouchKind, id: number, x: number, y: number) {
    if (event === 'start') this.#starts.set(id, { x, y });
    if (event === 'end') this.strokes.push([this.#starts.get(id) ?? { x, y }, { x, y }]);
    await super.finger(event, id, x, y);
  }
}

/**
 * A new player, every prepared save, every play-through, and every direct start. A screen that a
 * play-through reaches is not opened directly: there it gets what its opener hands it.
 */
export async function findEntrances(game: CompiledGame, plays: PlayThrough[]): Promise<Entrance[]> {
  const entrances: Entrance[] = [];
  const reached = new Set<string>();
  for (const play of plays) {
    const recorder = new Recorder(game);
    recorder.isJudged = false;
    await recorder
      .follow(play, () => {
        for (const { name } of recorder.game.shownScreens()) reached.add(name);
      })
      .catch((error) => {
        throw new Error(`The play-through "${play.title}" fails: ${error.message}`);
      });
    entrances.push({ ...play, steps: recorder.steps.length - 1, strokes: recorder.strokes });
  }
  const { game: scout } = await new Bundled(game).start(launchOf({}, FIRST_DATE));
  const starts = scout.directStarts().filter(({ scene }) => !reached.has(`${scene}`));
  const tasks = taskTable.map(({ TaskId }) => {
    const task = taskName(TaskId);
    return { ...justStart({ task }), title: `task: ${task}` };
  });
  const direct = [...[{}, ...starts].map(justStart), ...tasks].map((play) => ({
    ...play,
    steps: 0,
    strokes: [],
  }));
  return [...direct, ...entrances];
}
