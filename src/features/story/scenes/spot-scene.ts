import { Common5 } from '../../../core/common5';
import { screen } from '../../../core/screens';
import { Blocker, type BundleContent, Component, HEIGHT, Node, type Script } from '../../../engine';
import type { ClueAct } from '../../../kit/clues/act';
import { type MainTaskIdEnum, TaskManager } from '../../../rules';
import type { Walkthrough } from '../hint';
import { sceneHint, titleFrame } from './frame';

/** A story scene of one picture that is the whole of a task. It has no way out but its ending. */
export abstract class SpotScene extends Component {
  abstract readonly task: MainTaskIdEnum;
  abstract readonly title: string;
  abstract readonly hint: Walkthrough;
  /** The act, and the nodes and functions that the ending needs. */
  abstract readonly stage: { act: ClueAct };
  /** One of the scene's sounds; '' for silence. Without one the town's music plays on. */
  music: string | undefined;

  /** Runs once, when the search is over: as the last clue's line begins. */
  abstract ending(): Script;

  override onLoad(): void {
    const hint = sceneHint(this.hint);
    this.node.addChildren(this.stage.act.node, titleFrame(this.title), hint);
    if (this.music) Common5.playMusicCustom(this.node.name, `sound/${this.music}`);
    else if (this.music === '') Common5.stopMusic();
    this.run(this.#play(hint));
  }

  /** Ends the task, if it is still the current one, and closes the scene. */
  finish = (): void => {
    if (this.music !== undefined) Common5.playMusic('sound/背景音');
    TaskManager.finishCurMainTask(this.task);
    this.node.destroy();
  };

  /** All that the player has to find. A scene with a last spot beyond its clues adds that. */
  protected *search(): Script {
    const { act } = this.stage;
    yield* act.placeHeads();
    yield act.findClues();
  }

  *#play(hint: Node): Script {
    yield* this.search();
    this.stage.act.locked = true;
    hint.active = false;
    yield* this.ending();
  }
}

/** The default export of such a scene's file. `name` is also that of its bundle. */
export function spotScreen<Scene extends Component>(
  name: string,
  script: new () => Scene,
  sounds: NonNullable<BundleContent['sounds']>,
) {
  const build = () =>
    new Node(name).set({ width: 1000, height: HEIGHT, opaque: true }).with(Blocker).with(script);
  return screen({ build, script, sounds });
}
