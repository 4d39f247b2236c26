/*
 * Plays the last part of the opening as one script: the cover folds away, two passages are each
 * written after a tapped reply, and a third follows without one. Then the start button takes the
 * place of the skip button. A skip stops that script and goes straight to the third passage, so
 * both paths meet at the start button, whose tap opens the home. The builder at the bottom makes
 * the nodes and hands them to the component, and the buttons call back into it.
 */
import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save';
import { GameType, PrefabManage, screen, WidthAdaptor } from '../../../core/screens';
import {
  Component,
  Ending,
  Fasten,
  glide,
  Node,
  type Script,
  type ScriptRun,
  stopTweens,
  tween,
} from '../../../engine';
import { group, picture, text, textButton } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { curtain } from '../../../ui/popup';
import { showDialogStr } from '../../../ui/typewriter';
import { notebookArt, pageTurn } from '../notebook';
import { REPLIES, WRITING } from './lines';
import art from './pictures';

const OPENING_SECONDS = 0.6;
const READING_SECONDS = 1;
/** From a skip to the start button. */
const SKIP_SECONDS = 1;

/** The end of the opening: a notebook that writes itself, and leads into the first home. */
export class GuideEndScript extends Component {
  /** The book, with its cover, its pen and its three passages. */
  shuxieNode!: Node;
  /** Holds the hero's reply, while it waits for a tap. */
  answerItem!: Node;
  startGame!: Node;
  skipNode!: Node;
  /**
   * Kept so that a skip can stop it. It is undefined until `start` has run.
   */
  #story: ScriptRun | undefined;

  override start(): void {
    this.#story = this.run(this.#tell());
  }

  *#tell(): Script {
    Common5.playRecipe(pageTurn);
    // The cover's anchor is its left edge, so shrinking its width to 0 turns it about that edge.
    // The glide is not waited for itself; the pause below has the same length.
    glide(this.shuxieNode.child('cover'), OPENING_SECONDS, { scaleX: 0 }, 'quadIn');
    yield OPENING_SECONDS;
    // Only these two steps have a reply. The last passage, 6, has none and is written after the
    // loop.
    for (const step of [2, 4] as const) {
      yield this.#reply(REPLIES[step] ?? '');
      Common5.playEffect('sound/写字');
      yield this.#write(step);
      yield READING_SECONDS;
    }
    yield this.#write(6);
    this.skipNode.active = false;
    this.startGame.active = true;
  }

  /**
   * The wait it returns ends with the tap. The button removes itself first, which leaves the slot
   * empty for the next reply.
   */
  #reply(words: string) {
    const tapped = new Ending();
    const button = textButton('contentStr', words, 'blue', () => {
      button.destroy();
      tapped.reach();
    });
    this.answerItem.addChild(button.with(PopIn));
    return tapped.wait;
  }

  /**
   * Pen and letters run side by side, and the wait ends with the letters, not with the pen.
   */
  #write(step: keyof typeof WRITING) {
    const written = new Ending();
    const [passage, pen] = [this.shuxieNode.child(`passage${step}`), this.shuxieNode.child('pen')];
    // A skip can come while the pen is still on its way along an earlier passage; two tweens would
    // then pull at it together.
    stopTweens(pen);
    tween(pen.set({ x: -120, y: passage.y + 70 }))
      .jumpTo(1.8, { x: 220, y: passage.y }, 18, 12)
      .start();
    showDialogStr(WRITING[step], passage, () => written.reach());
    return written.wait;
  }

  skipJuqing(): void {
    // The story has to stop first, or it would go on to write and to ask beneath the skipped
    // ending. A reply that still waits for its tap is removed as well.
    this.#story?.stop();
    this.skipNode.active = false;
    this.answerItem.destroyChildren();
    this.#write(6);
    this.scheduleOnce(() => this.startGame.set({ active: true }), SKIP_SECONDS);
  }

  starGame(): void {
    Common5.playMusicCustom('CommonRes', 'sound/背景音');
    PrefabManage.open(GameType.MyRoom);
    User.setFirstIn(false);
    this.node.destroy();
  }
}

function guideEnd(): Node {
  // Integer keys are listed in ascending order, so steps 2, 4 and 6 get n = 0, 1 and 2, and stand
  // at y = 390, 140 and -110.
  const passages = Object.keys(WRITING).map((step, n) =>
    text(
      `passage${step}`,
      '',
      { x: 14, y: 390 - n * 250, width: 460, height: 150 },
      {
        size: 36,
        lineHeight: 50,
        bold: true,
        color: 0x34486e,
        align: 'left',
        verticalAlign: 'top',
      },
    ),
  );
  const shuxieNode = group('shuxieNode', { y: -40 }, [
    picture('pages', notebookArt.book),
    ...passages,
    picture('pen', art.pen, { x: 100, y: 300 }),
    picture('cover', notebookArt.cover, { x: -notebookArt.cover.width / 2, anchorX: 0 }),
  ]).with(WidthAdaptor, { width: notebookArt.book.width });
  const answerItem = group('answerItem', { y: -440 });
  const start = { y: -440, width: 320, active: false };
  // `script` is declared further down. That works because the callback reads it on a tap, long
  // after the builder has returned.
  const startGame = textButton('startGame', '开始游戏', 'green', () => script.starGame(), start);
  const skipNode = textButton('skip', '跳过', 'orange', () => script.skipJuqing());
  const root = new Node('GuideEnd').addChildren(
    curtain(255).set({ tint: 0x3b2a30 }),
    shuxieNode,
    answerItem,
    startGame.with(PopIn),
    skipNode.with(Fasten, { right: 16, top: 16 }),
  );
  const script = root.add(GuideEndScript, { shuxieNode, answerItem, startGame, skipNode });
  return root;
}

export default screen({ build: guideEnd, script: GuideEndScript });
