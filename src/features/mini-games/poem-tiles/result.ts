import { things } from '../../../core/pictures';
import { TTAPI } from '../../../core/platform/tt-api';
import { PrefabManage } from '../../../core/screens';
import { Component, type Node } from '../../../engine';
import { group, picture, text, textButton } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { popup, unasked } from '../../../ui/popup';
import art from './pictures';
import backdrops from './result.pictures';

const GAIN = { size: 34, bold: true, color: 0xffe45c };
/** At this height the window's title and close button lie clear of the task panel. */
const BENEATH_TASK_PANEL = -270;

/** The window after a win or a loss. Each of its buttons removes the level beneath it. */
export class Result extends Component {
  /** The picture of the two in the study. */
  scene!: Node;
  restartCallFunc = () => {};
  exitCallFunc = () => {};

  initView(restart: () => void, exit: () => void): void {
    this.restartCallFunc = restart;
    this.exitCallFunc = exit;
  }

  override start(): void {
    TTAPI.stopRecord_custom();
  }

  /** The IQ may end a task, so the window leaves room for the panel of the next one. */
  showGain(iq: number): void {
    if (iq === 0) return;
    this.node.child('frame').y = BENEATH_TASK_PANEL;
    const plate = picture('gain', art.plaque, { y: -190, width: 280, height: 64 }).addChildren(
      picture('brain', things.brain, { x: -96, scale: 0.6 }),
      text('amount', `智商值+${iq}`, { x: 28 }, GAIN),
    );
    this.scene.addChild(plate.with(PopIn));
  }

  onBtnRestartClick(): void {
    this.restartCallFunc();
    this.node.destroy();
  }

  onBtnClose(): void {
    this.exitCallFunc();
    this.node.destroy();
  }

  onBtnShareClick(): void {
    TTAPI.shareRecord_custom(
      () => this.onBtnClose(),
      () => PrefabManage.showTextTips('录屏分享功能调用失败，请稍后再试！'),
    );
  }
}

/** `cast` stands in the study, with its feet at y = -170. */
export function resultWindow(name: string, title: string, words: string, cast: Node[]): Node {
  const scene = group('scene', { y: 116 }, [picture('hall', backdrops.hall), ...cast]);
  const button = { y: -284, width: 240 };
  const content = [
    scene,
    text('words', words, { y: -174 }, { size: 38, bold: true }),
    textButton('btnShare', '分享录屏', 'blue', () => script.onBtnShareClick(), {
      ...button,
      x: -130,
    }),
    textButton('btnRestart', '重新挑战', 'green', () => script.onBtnRestartClick(), {
      ...button,
      x: 130,
    }),
  ];
  const root = popup(name, title, { width: 580, height: 740 }, content, () => script.onBtnClose());
  const script = root.add(Result, { scene });
  return unasked(root);
}
