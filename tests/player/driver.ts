import type * as inspect from '../../src/dev/inspect';

/** Size of the screen in browsers and on pictures, in points: a phone of the usual shape. */
export const PHONE = { width: 390, height: 844 };
/** Shows the narrowest stage that there is: what fits on it fits everywhere. */
export const LONG_PHONE = { width: 360, height: 900 };

/** The questions that a running game answers about itself. */
export type Questions = Pick<
  typeof inspect,
  | 'aim'
  | 'isStray'
  | 'reached'
  | 'placeOf'
  | 'isSeen'
  | 'exists'
  | 'texts'
  | 'canRead'
  | 'pictures'
  | 'heard'
  | 'save'
  | 'seenCalled'
  | 'isLoading'
  | 'startTask'
  | 'time'
  | 'outline'
  | 'openWith'
>;

export type TouchKind = 'start' | 'move' | 'end';

/** Connects a play-through to a game in this process or in a browser. */
export interface Driver {
  /** What the console showed as errors. */
  readonly errors: string[];
  ask<Q extends keyof Questions>(
    question: Q,
    ...details: Parameters<Questions[Q]>
  ): Promise<ReturnType<Questions[Q]>>;
  /** Moves a finger on the glass; the point is in the stage's units, (0, 0) is the middle. */
  finger(event: TouchKind, id: number, x: number, y: number): Promise<void>;
  /** Down and up in one go, where slow frames between the two would make a long press of a tap. */
  tap?(id: number, x: number, y: number): Promise<void>;
  /** Turns the mouse wheel at a point, by some units; positive is upward. */
  wheel(x: number, y: number, scrollY: number): Promise<void>;
  /** Judges the size of what a finger has just reached, where the staging is judged. */
  judgeTouch?(): void;
  /** Lets the game go on for some seconds of its clock. */
  play(seconds: number): Promise<void>;
  /** Closes the game and opens it again with what it stored. */
  restart(): Promise<void>;
  /** Called after each step, so that a picture can be taken. */
  stepDone(what: string): Promise<void>;
  close(): Promise<void>;
}
