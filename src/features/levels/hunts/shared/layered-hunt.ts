import { Common5 } from '../../../../core/common5';
import { ui } from '../../../../core/pictures';
import {
  Blocker,
  Button,
  Ending,
  HEIGHT,
  Node,
  type Picture,
  type Script,
  type Waitable,
} from '../../../../engine';
import type { SceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import type { Line } from '../../shared';
import { encircle } from '../../shared/finds/map-set';
import { lookUpSpeakers } from '../../shared/look-up';
import { ClueRow, type Slot } from './clue-row';
import { Hunt } from './hunt';

/** A clue in a set. */
export interface Spot {
  /** An area of the set, whose name is the caption. While it is hidden it can't be found. */
  area: Node;
  icon: Picture;
  line: Line;
  /** Opens first; the find is complete when it is tapped away. */
  closeUp?: Node;
}

/** One round of searching. Several may be played on one set. */
export interface Search {
  set: SceneSet;
  spots: readonly Spot[];
  /** Who speaks its lines. */
  speakers?: readonly Node[];
}

/** Darkens what lies under it, and keeps touches from it. */
export const dimming = (): Node =>
  picture('shade', ui.white, { width: 1000, height: HEIGHT, tint: 0x1c1420, opacity: 180 }).with(
    Blocker,
  );

/** A hunt through one still picture after another. `begin` tells the story with its steps. */
export abstract class LayeredHunt extends Hunt {
  /** The shell's title for each step of the hints. */
  abstract readonly titles: readonly string[];
  /** The sound with which a close-up opens. */
  closeUpSound: string | undefined;
  override logY = 476;

  /** Holds the sets, and what a level lays over them. The bubbles lie between it and the close-ups. */
  readonly mapNode = new Node('mapNode');
  readonly maskNode = group('maskNode', { active: false }, [dimming()]);
  readonly row = new ClueRow();
  readonly #closeUps = new Node('closeUps');
  override bubbleParent = new Node('bubbles');
  readonly scene = {
    root: group('hunt', {}, [
      this.mapNode,
      this.row.node.set({ active: false }),
      this.bubbleParent,
      this.maskNode,
      this.#closeUps,
    ]),
  };
  #marks: Node[] = [];

  /** Shows a set in place of the one before. */
  showLayer({ set, speakers = [] }: Omit<Search, 'spots'>): void {
    this.hush();
    for (const layer of this.mapNode.children) layer.active = false;
    this.mapNode.addChild(set).active = true;
    this.speakers = speakers;
  }

  /** Turns the title and the hints to a step. */
  refreshTitle(step: number): void {
    this.showStep(step);
    this.shell.setGameTitle(this.titles[step] ?? '');
  }

  /** Lays out a slot for each spot. Yield the result to wait for the last find. */
  search({ spots }: Search): Waitable {
    const lines = spots.map(({ line }) => line);
    lookUpSpeakers(lines, this.speakers, this.bundle);
    const over = new Ending();
    const empty = this.row.lay(spots.length);
    for (const spot of spots) {
      this.onFind(spot.area, () => {
        if (this.#closeUps.children.length > 0) return false;
        this.run(this.#find(spot, empty, over));
        return true;
      });
    }
    return over.wait;
  }

  /** Takes the slots and the marks away. */
  clearFinds(): void {
    this.row.node.active = false;
    for (const mark of this.#marks.splice(0)) mark.destroy();
  }

  *#find({ area, icon, line, closeUp }: Spot, empty: Slot[], over: Ending): Script {
    if (closeUp) yield this.#lookAt(closeUp);
    Common5.playEffect('点击茬点音效');
    this.#marks.push(encircle(area));
    empty.shift()?.fill(icon, area.name);
    this.say(line);
    if (empty.length === 0) over.reach();
  }

  #lookAt(closeUp: Node): Waitable {
    const dismissed = new Ending();
    const handler = () => {
      this.#closeUps.destroyChildren();
      dismissed.reach();
    };
    if (this.closeUpSound) this.voice(this.closeUpSound);
    this.#closeUps.addChildren(
      dimming(),
      closeUp.set({ y: 20 }).with(PopIn),
      group('closeUpMask', { width: 1000, height: HEIGHT }).with(Button, { handler }),
    );
    return dismissed.wait;
  }
}
