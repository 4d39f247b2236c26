import { EventMgr, kpd_Event } from '../../../../core/events';
import { PrefabManage, screen } from '../../../../core/screens';
import { Blocker, Component, HEIGHT, Node, type Script, tween } from '../../../../engine';
import { BagManager, DISGUISE, MainTaskIdEnum, TaskManager } from '../../../../rules';
import { group } from '../../../../ui/build';
import { showTaskResult } from '../../result';
import { roomHint, titleFrame } from '../frame';
import { Cell } from './cell';
import { dressingRoom, PIECES } from './dressing-room';
import { HINT, RESULT } from './lines';

const SHOW_OFF_SECONDS = 1.5;
/** How long a cell keeps its tick before it makes room for the hero's new size. */
const TICK_SECONDS = 0.5;

/** The hero becomes a bodybuilder. It lives inside the second home, which says when it is played. */
class KaiShiYiRong extends Component {
  readonly #room = dressingRoom();
  readonly #cells = PIECES.map((piece) => new Cell(piece, this.#room.set.area(...piece.target)));
  readonly #title = titleFrame('成功易容混入王后宫');
  readonly #hint = roomHint(HINT);
  readonly #cover = group('maskNode', { width: 1000, height: HEIGHT }).with(Blocker);
  #whenOver: (() => void) | undefined;

  override onLoad(): void {
    const { set } = this.#room;
    const cells = this.#cells.map(({ node, piece }) => node.set(set.at(...piece.cell)));
    const nodex = group('nodex', {}, cells);
    this.node.addChildren(set, nodex, this.#title, this.#hint, this.#cover);
    this.showGoods(false);
    EventMgr.onEvent_custom(kpd_Event.goodTouchMoveCheck, this.checkTaskGoodStep, this);
  }

  /** `whenOver` is called after the scene has ended its task and closed. */
  initView(whenOver: () => void): void {
    this.#whenOver = whenOver;
  }

  /** Shows which of the goods the bag holds. Title, hint and drags are there only when it is open. */
  showGoods(isOpen: boolean): void {
    for (const cell of this.#cells) cell.refresh();
    this.#title.active = isOpen;
    this.#hint.active = isOpen;
    this.#cover.active = !isOpen;
  }

  showAdvice(): void {
    PrefabManage.showTextTips('拖动物品开始易容');
  }

  checkTaskGoodStep(item: Node): void {
    const cell = this.#cells.find((cell) => cell.item === item);
    if (!cell || cell.isWorn) return;
    cell.isWorn = true;
    cell.refresh();
    tween(cell.node).delay(TICK_SECONDS).to(0.3, { opacity: 0 }).start();
    this.#room.dress(cell.piece);
    if (this.#cells.every(({ isWorn }) => isWorn)) this.run(this.#ending());
  }

  *#ending(): Script {
    this.#hint.active = false;
    this.#room.showOff();
    yield SHOW_OFF_SECONDS;
    showTaskResult(this, (result) => result.initView1(RESULT, true, () => this.#finish()));
  }

  #finish(): void {
    for (const goodId of DISGUISE) BagManager.subBagList(goodId);
    TaskManager.finishCurMainTask(MainTaskIdEnum.DisguiseHero);
    this.node.destroy();
    this.#whenOver?.();
  }
}

const build = () =>
  new Node('KaiShiYiRong').set({ width: 1000, height: HEIGHT }).with(KaiShiYiRong);

export default screen({ build, script: KaiShiYiRong });
