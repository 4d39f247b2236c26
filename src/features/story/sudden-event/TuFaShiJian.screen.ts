import { Common5 } from '../../../core/common5';
import { screen } from '../../../core/screens';
import { Component, type Label, Mask, type Node, Sprite } from '../../../engine';
import { HERO_IN_VEST } from '../../../people/cast';
import { think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { swaying } from '../../../props/idling';
import { effects } from '../../../sound';
import { group, labelOf, picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { LastChance, lastChancePopup, weepingHero } from '../last-chance';
import { EVENTS, TuFaShiJian_Id } from './events';
import art from './pictures';

type Labels = Record<'contentStr' | 'btnLeftStr' | 'btnRightStr', Label>;

/** Covers the question after the wrong answer. */
export class Regret extends LastChance {
  readonly videoTag = '突发事件-AD-复活';
  whenRevived!: () => void;

  protected extend(): void {
    this.whenRevived();
  }
}

/** A question whose wrong answer ends the game, unless a video takes it back. No screen opens it. */
export class TuFaShiJian extends Component {
  labels!: Labels;
  subject!: Sprite;
  regret!: Regret;
  isLeftBtnRight = true;
  finishCallFunc: (() => void) | undefined;

  override onLoad(): void {
    this.regret.whenRevived = () => this.#pass();
  }

  override start(): void {
    Common5.playRecipe(effects.gong);
  }

  /** `whenPassed` runs once, after the right answer or the video. */
  initView(id: TuFaShiJian_Id, isLeftBtnRight: boolean, whenPassed?: () => void): void {
    const [event, { labels }] = [EVENTS[id], this];
    labels.contentStr.text = event.contentStr;
    labels.btnLeftStr.text = event.leftBtnStr;
    labels.btnRightStr.text = event.rightBtnStr;
    this.regret.contentStr.text = event.failContentStr;
    this.subject.picture = art[id];
    this.isLeftBtnRight = isLeftBtnRight;
    this.finishCallFunc = whenPassed;
  }

  onLeftBtnClick(): void {
    this.#answer(this.isLeftBtnRight);
  }

  onRightBtnClick(): void {
    this.#answer(!this.isLeftBtnRight);
  }

  #answer(isRight: boolean): void {
    Common5.playRecipe(isRight ? effects.right : effects.failure);
    if (isRight) this.#pass();
    else this.regret.node.active = true;
  }

  #pass(): void {
    this.finishCallFunc?.();
    this.node.destroy();
  }
}

function build(): Node {
  const subject = swaying(picture('subject', art[0], { x: 110 }), 5, 0.9);
  const hero = person('男主', HERO_IN_VEST, { x: -126, y: -290, scale: 1.25 });
  const view = group('view', { width: 488, height: 318 }, [
    hero.mood('worried').loop(think),
    subject,
  ]);
  const question = text(
    'contentStr',
    '',
    { y: -110, width: 490, height: 110 },
    { size: 36, bold: true },
  );
  const at = (x: number) => ({ x, y: -236, width: 240 });
  const left = textButton('btnLeft', '', 'orange', () => script.onLeftBtnClick(), at(-130));
  const right = textButton('btnRight', '', 'blue', () => script.onRightBtnClick(), at(130));
  const failNode = lastChancePopup('failNode', Regret, {
    title: '一念之差',
    message: '',
    offer: { name: 'btnFuHuo', caption: '反悔' },
    scene: [weepingHero(0)],
  });
  // Its buttons keep off the answers: a double tap must not start a new game.
  failNode.child('frame').y = 126;
  const root = popup('tuFaShiJian', '突发事件', { width: 570, height: 680 }, [
    picture('panel', art.panel, { y: 116 }).addChildren(view.with(Mask)),
    question,
    left,
    right,
  ]).addChildren(failNode.set({ active: false }));
  const script = root.add(TuFaShiJian, {
    subject: subject.get(Sprite) as Sprite,
    regret: failNode.get(Regret) as Regret,
    labels: {
      contentStr: labelOf(question),
      btnLeftStr: labelOf(left.child('caption')),
      btnRightStr: labelOf(right.child('caption')),
    },
  });
  // For a start from the address bar, which hands it no event.
  script.initView(TuFaShiJian_Id.TFSJ_1, true);
  return root;
}

export default screen({ build, script: TuFaShiJian });
