import type { UserGameData } from '../../src/core/save';
import type { GameType } from '../../src/core/screens';
import type { NodeName, Place } from '../../src/dev/inspect';
import type { Point } from '../../src/engine';
import { MainTaskIdEnum, type TaskName } from '../../src/rules/story/task-ids';
import type { Driver } from './driver';

/** Seconds between two movements of a finger. */
const FRAME = 1 / 60;
/** Seconds between two looks at the screen while waiting. */
const LOOK = 1 / 20;

/** How far one notch of a mouse wheel scrolls. */
const NOTCH_UNITS = 120;

/** A finger that is down. */
export interface Finger {
  moveTo(place: Place, seconds?: number): Promise<void>;
  moveBy(x: number, y: number, seconds?: number): Promise<void>;
  lift(): Promise<void>;
}

/**
 * Plays the game with fingers and eyes. Places are node names or points (see src/dev/inspect.ts),
 * lengths are design units, times are seconds of the game's clock.
 */
export class Player {
  #fingers = 0;

  constructor(private readonly driver: Driver) {}

  async tap(place: Place, times = 1): Promise<void> {
    for (let i = 0; i < times; i++) await this.#tapOnce(place);
    await this.driver.stepDone(`tap ${told(place)}`);
  }

  async #tapOnce(place: Place): Promise<void> {
    const { driver } = this;
    if (driver.tap) {
      const { x, y } = await this.#aim(place);
      await driver.tap(++this.#fingers, x, y);
      await driver.ask('reached');
      await driver.play(0.05);
    } else {
      const finger = await this.touch(place);
      await driver.play(0.05);
      await finger.lift();
    }
  }

  /** Taps a second time at once, whatever lies there by then. */
  async doubleTap(place: Place): Promise<void> {
    await this.drum(place, 2, 0);
  }

  /** Taps one place again and again, with so many seconds between, whatever lies there by then. */
  async drum(place: Place, times: number, seconds: number): Promise<void> {
    const { driver } = this;
    const { x, y } = await this.#aim(place);
    for (let i = 0; i < times; i++) {
      if (i > 0 && seconds > 0) await driver.play(seconds);
      const id = ++this.#fingers;
      if (driver.tap) await driver.tap(id, x, y);
      else for (const event of ['start', 'end'] as const) await driver.finger(event, id, x, y);
    }
    await driver.play(0.05);
    await driver.stepDone(`tap ${told(place)} ${times} times in a row`);
  }

  /** Drags one thing onto another. */
  async drag(from: Place, to: Place, seconds = 0.3): Promise<void> {
    const finger = await this.touch(from);
    await finger.moveTo(to, seconds);
    await finger.lift();
    await this.driver.stepDone(`drag ${told(from)} to ${told(to)}`);
  }

  /** Moves a finger by some units, y upward, and lifts it while it is still fast. */
  async swipe(place: Place, x: number, y: number, seconds = 0.15): Promise<void> {
    const finger = await this.touch(place);
    await finger.moveBy(x, y, seconds);
    await finger.lift();
    await this.driver.stepDone(`swipe ${told(place)}`);
  }

  /** Changes the distance of two fingers around a place. */
  async pinch(place: Place, from: number, to: number, seconds = 0.3): Promise<void> {
    const { x = 0, y = 0, ...node } = typeof place === 'string' ? { node: place } : place;
    const left = await this.touch({ ...node, x: x - from / 2, y });
    const right = await this.touch({ ...node, x: x + from / 2, y });
    const steps = Math.max(Math.round(seconds / FRAME), 1);
    for (let i = 0; i < steps; i++) {
      await left.moveBy((from - to) / 2 / steps, 0, 0);
      await right.moveBy((to - from) / 2 / steps, 0, 0);
      await this.driver.play(FRAME);
    }
    await left.lift();
    await right.lift();
    await this.driver.stepDone(`pinch ${told(place)}`);
  }

  /** Turns the mouse wheel over a place, notch by notch; positive is upward. */
  async wheel(place: Place, notches: number): Promise<void> {
    await this.loaded();
    const { x, y } = await this.driver.ask('placeOf', place);
    for (let i = 0; i < Math.abs(notches); i++) {
      await this.driver.wheel(x, y, Math.sign(notches) * NOTCH_UNITS);
      await this.driver.play(0.05);
    }
    await this.driver.stepDone(`wheel ${told(place)}`);
  }

  /** Puts a finger down and leaves it there, for gestures of your own. */
  async touch(place: Place): Promise<Finger> {
    const { driver } = this;
    const id = ++this.#fingers;
    let { x, y } = await this.#aim(place);
    await driver.finger('start', id, x, y);
    try {
      await driver.ask('reached');
    } catch (error) {
      await driver.finger('end', id, x, y);
      throw error;
    }
    driver.judgeTouch?.();
    const moveBy = async (byX: number, byY: number, seconds = 0.2) => {
      const steps = Math.max(Math.round(seconds / FRAME), 1);
      for (let i = 0; i < steps; i++) {
        x += byX / steps;
        y += byY / steps;
        await driver.finger('move', id, x, y);
        if (seconds > 0) await driver.play(FRAME);
      }
    };
    return {
      moveBy,
      moveTo: async (to, seconds) => {
        const target = await driver.ask('placeOf', to);
        await moveBy(target.x - x, target.y - y, seconds);
      },
      lift: async () => {
        await driver.finger('end', id, x, y);
        await driver.play(FRAME);
      },
    };
  }

  /** What has just come under the finger is touched only once it was seen. */
  async #aim(place: Place): Promise<Point> {
    await this.loaded();
    let point = await this.driver.ask('aim', place);
    while (await this.driver.ask('isStray', point)) {
      await this.driver.play(LOOK);
      point = await this.driver.ask('aim', place);
    }
    return point;
  }

  async wait(seconds: number): Promise<void> {
    await this.driver.play(seconds);
    await this.driver.stepDone(`wait ${seconds} s`);
  }

  /** Names this moment, for `npm run shot -- <file> --steps <name>`. */
  async moment(name: string): Promise<void> {
    await this.driver.stepDone(name);
  }

  /** Waits until something is true. The condition may ask for a node that isn't there yet. */
  async until(
    condition: () => boolean | Promise<boolean>,
    seconds = 10,
    what = condition.toString(),
  ): Promise<void> {
    const end = (await this.driver.ask('time')) + seconds;
    let problem = '';
    const holds = async () => {
      problem = '';
      return condition();
    };
    const note = (error: Error) => {
      problem = `${error.message}\n`;
      return false;
    };
    while (!(await holds().catch(note))) {
      if ((await this.driver.ask('time')) >= end) {
        const seen = await this.driver.ask('outline');
        throw new Error(
          `Waited ${seconds} s in vain for: ${what}\n${problem}On the stage:\n${seen}`,
        );
      }
      await this.driver.play(LOOK);
    }
  }

  /** Waits until nothing is being loaded. */
  async loaded(seconds = 20): Promise<void> {
    await this.until(async () => !(await this.driver.ask('isLoading')), seconds, 'the loads');
  }

  /** Waits until a text that contains the given one can be read. */
  async see(text: string, seconds = 5): Promise<void> {
    await this.until(() => this.sees(text), seconds, `the text "${text}"`);
    await this.driver.stepDone(`see ${text}`);
  }

  sees(text: string): Promise<boolean> {
    return this.driver.ask('canRead', text);
  }

  /** Whether that node can be seen. */
  isSeen(node: NodeName): Promise<boolean> {
    return this.driver.ask('isSeen', node);
  }

  /** Those nodes of a name that can be seen, in the order of the tree: "icon[0]", "icon[3]". */
  seenCalled(name: NodeName): Promise<NodeName[]> {
    return this.driver.ask('seenCalled', name);
  }

  /** Whether there is such a node at all. `isSeen` takes a missing one for a mistake. */
  exists(node: NodeName): Promise<boolean> {
    return this.driver.ask('exists', node);
  }

  /** All texts that can be read. */
  texts(): Promise<string[]> {
    return this.driver.ask('texts');
  }

  /** All pictures that can be seen, by their names: "ui/panel". */
  pictures(): Promise<string[]> {
    return this.driver.ask('pictures');
  }

  /** The sounds that the game asked for, oldest first: "CommonRes/sound/点击音效". */
  sounds(): Promise<string[]> {
    return this.driver.ask('heard');
  }

  /** The save record as it is now. */
  save(): Promise<UserGameData> {
    return this.driver.ask('save');
  }

  /** Starts a main task, for a play-through that leaves out the screen which starts it. */
  startTask(task: TaskName): Promise<void> {
    return this.driver.ask('startTask', MainTaskIdEnum[task]);
  }

  /**
   * Opens a screen with the values for its `initView`, as plain data. Only for a screen that no
   * finger can reach yet.
   */
  async open(screen: keyof typeof GameType, ...values: unknown[]): Promise<void> {
    await this.loaded();
    await this.driver.ask('openWith', screen, values);
    await this.loaded();
    await this.driver.stepDone(`open ${screen}`);
  }

  /** Closes the game and opens it again with what it stored. */
  async restart(): Promise<void> {
    await this.driver.restart();
    await this.driver.stepDone('restart');
  }
}

function told(place: Place): string {
  if (typeof place === 'string') return place;
  const { node = 'the middle', x = 0, y = 0 } = place;
  return `${node} + (${x}, ${y})`;
}
