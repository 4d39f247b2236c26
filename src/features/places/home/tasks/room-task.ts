import { Component, type Script } from '../../../../engine';
import type { Line, Speech } from '../../../../kit/clues/speech';
import type { Hut } from '../hut';

export const BUNDLE = 'MainPrefab';
/** Where the sign that starts a task stands: on the floor, under the thumb. */
export const START_PLACE = { x: 70, y: -446 };

/** What the tasks ask of their room. */
export interface Room {
  hut: Hut;
  speech: Speech;
  redraw(): void;
  /** Speaks these lines one after the other. */
  talk(lines: readonly Line[]): void;
  /** Calls `book` at once and then plays `show`. The room takes its new look only afterwards. */
  perform(book: () => void, show: Script): void;
}

/** A main task that is played in the room. Its node lies over the picture, in the same place. */
export abstract class RoomTask extends Component {
  room!: Room;
  /** The name of its music while its scene is played. The room's buttons make way meanwhile. */
  playing: string | undefined;

  /** Called at every refresh of the room, whichever task is current. */
  abstract check(): void;
}
