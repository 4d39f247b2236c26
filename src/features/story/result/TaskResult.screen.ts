import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save';
import { offerVideo, screen, type VideoOffer } from '../../../core/screens';
import { Component, Node } from '../../../engine';
import { dizziness, impact } from '../../../props/effects/stars';
import { UserManager } from '../../../rules';
import { effects } from '../../../sound';
import { type ButtonColor, textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import ancient from './ancient.pictures';
import { BOARD_BUTTON, portrait, resultBoard } from './board';
import modern from './pictures';
import type { TaskResultText } from './texts';

type Action = (() => void) | null | undefined;
/** The one that was opened last. */
let latest: TaskResult | undefined;

type VideoAction = VideoOffer['reward'] | null | undefined;

/**
 * Tells how a story scene has ended. It grants and takes nothing itself: each way out calls back the
 * scene, and then closes the popup.
 */
export class TaskResult extends Component {
  #row: TaskResultText = {};
  #continueBtnFunc: Action;
  #adBtnFunc: VideoAction;
  /** No button counts while a video is under way, or the loss could be taken as well. */
  #isLocked = false;
  /** What it has cost the player to do without the video. */
  #fee = { gold: 0, yuanBao: 0 };

  override onLoad(): void {
    latest = this;
  }

  override start(): void {
    // Opened from the address bar, it has not been told its scene.
    if (this.node.children.length > 0) return;
    this.initView1({ successStr: '恭喜，母子平安!', successBtnStr: '确认' }, true);
  }

  /** A success with one button, or a failure that a video can make good. */
  initView1(
    row: TaskResultText,
    isSuccess: boolean,
    continueFn?: Action,
    adFn?: VideoAction,
  ): void {
    this.#keep(row, continueFn, adFn);
    if (isSuccess) this.#showSuccess('successNode');
    else this.#showFailure();
  }

  /** A choice, whose wrong answer turns into the failure. */
  initView2(
    row: TaskResultText,
    isLeftBtnRight: boolean,
    successFn?: Action,
    continueFn?: Action,
    adFn?: VideoAction,
  ): void {
    this.#keep(row, continueFn, adFn);
    const { selectContentStr, selectLeftBtnStr, selectRightBtnStr } = this.#row;
    const answer = (isRight: boolean) => () =>
      isRight ? this.#close(successFn) : this.#showFailure();
    Common5.playRecipe(effects.open);
    this.#show('selectNode', '剧情事件', 'torn', selectContentStr, [
      this.#button('btnLeft', selectLeftBtnStr, 'red', answer(isLeftBtnRight)),
      this.#button('btnRight', selectRightBtnStr, 'blue', answer(!isLeftBtnRight)),
    ]);
  }

  /** As `initView1`, but the success offers a video too, and may have a text of its own. */
  initView3(
    row: TaskResultText,
    isSuccess: boolean,
    continueFn?: Action,
    adFn?: VideoAction,
    content?: string,
  ): void {
    this.#keep(row, continueFn, adFn);
    if (isSuccess) this.#showSuccess('successNode2', content, this.#row.successBtnStr2);
    else this.#showFailure();
  }

  onBtnContinue = (): void => {
    const [gold, yuanBao] = [User.getMoney(), User.getYuanBao()];
    this.#close(this.#continueBtnFunc);
    this.#fee = { gold: gold - User.getMoney(), yuanBao: yuanBao - User.getYuanBao() };
  };

  onBtnADClick = (): void => {
    this.#isLocked = true;
    const { Id } = User.getCurUnLockMainTaskInfo();
    offerVideo({
      button: 'TaskResult',
      whenOver: () => {
        this.#isLocked = false;
      },
      reward: (keep) => {
        if (!this.destroyed) this.#close(() => this.#adBtnFunc?.(keep));
        // After a late video he may have paid, and gets it back; or he is playing the scene again.
        else if (User.getCurUnLockMainTaskInfo().Id !== Id) this.#payBack() || keep();
        else if (latest?.destroyed) this.#adBtnFunc?.(keep);
        else keep();
      },
    });
  };

  /** Returns whether there was something to pay back. */
  #payBack(): boolean {
    const { gold, yuanBao } = this.#fee;
    this.#fee = { gold: 0, yuanBao: 0 };
    if (gold > 0) UserManager.addMoney(gold);
    if (yuanBao > 0) UserManager.addYuanBao(yuanBao);
    return gold > 0 || yuanBao > 0;
  }

  #keep(row: TaskResultText, continueFn: Action, adFn: VideoAction): void {
    this.#row = row;
    this.#continueBtnFunc = continueFn;
    this.#adBtnFunc = adFn;
  }

  #showSuccess(name: string, content?: string, offer?: string): void {
    const { successTitle = '剧情完成', successStr, successBtnStr, isUneasy } = this.#row;
    const isGlad = successTitle !== '剧情事件';
    Common5.playRecipe(isGlad ? effects.success : effects.open);
    const face = isGlad ? 'glad' : 'grave';
    this.#show(name, successTitle, isUneasy ? 'torn' : face, content || successStr, [
      this.#button('btnContinue', successBtnStr, 'orange', this.onBtnContinue),
      this.#videoButton(offer),
    ]);
  }

  #showFailure(): void {
    const { failTitle = '剧情失败', failStr, failADBtnStr, failContinueBtnStr } = this.#row;
    Common5.playRecipe(effects.failure);
    const face = this.#show('failNode', failTitle, 'beaten', failStr, [
      this.#button('btnMoney', failContinueBtnStr, 'orange', this.onBtnContinue),
      this.#videoButton(failADBtnStr),
    ]);
    impact(face, { silent: true });
    dizziness(face, { lasting: true, silent: true });
  }

  /** Returns the face. */
  #show(
    name: string,
    title: string,
    look: keyof typeof modern,
    content = '',
    row: (Node | undefined)[],
  ): Node {
    const buttons = row.filter((button) => button !== undefined);
    this.node.destroyChildren();
    const face = portrait((this.#row.isAncient ? ancient : modern)[look]);
    this.node.addChild(resultBoard(name, title, face, content, buttons));
    return face;
  }

  /** Without a caption there is no button. */
  #button(
    name: string,
    caption: string | undefined,
    color: ButtonColor,
    action: () => void,
    build: typeof videoButton = textButton,
  ) {
    if (!caption) return undefined;
    return build(name, caption, color, () => this.#isLocked || action(), BOARD_BUTTON);
  }

  #videoButton(caption: string | undefined): Node | undefined {
    return this.#button('btnAD', caption, 'green', this.onBtnADClick, videoButton);
  }

  #close(action: Action): void {
    if (this.destroyed) return;
    action?.();
    this.node.destroy();
  }
}

export default screen({ build: () => new Node('taskResult').with(TaskResult), script: TaskResult });
