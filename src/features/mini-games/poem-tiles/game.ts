import { Common5 } from '../../../core/common5';
import { TTAPI } from '../../../core/platform/tt-api';
import { GameType, PrefabManage } from '../../../core/screens';
import { Component, type ComponentClass, type Node, type Script } from '../../../engine';
import { effects } from '../../../sound';
import { PoemScroll } from './poem-scroll';
import { propBar } from './prop-bar';
import type { Result } from './result';
import { type Board, canPick, deal, type Level, pick, type Tile } from './rules/board';
import {
  backStep,
  canUndo,
  DaoJuConfig,
  DaoJuType,
  isStocked,
  moveToTempArea,
  reshuffle,
  startingUses,
  ziJuTiShi,
} from './rules/props';
import { Study } from './study';
import { Table } from './table';

const SECONDS = {
  /** After a pick. */
  check: 0.3,
  /** After a check that removes a line: the tray closes up, and the next pick is let in. */
  closeUp: 0.65,
  decide: 0.7,
  /** The scroll waits for the tiles that fly to it. */
  write: 0.4,
};

/** The script of both levels: it asks the rules, and tells the table and the study what to show. */
export abstract class FKSCGameBase extends Component {
  board!: Board;
  table!: Table;
  scroll!: PoemScroll;
  study!: Study;
  props!: ReturnType<typeof propBar>;
  readonly #uses = startingUses();
  /** No tile can be picked until the latest pick has been checked, nor once the level is over. */
  #state: 'ready' | 'busy' | 'over' = 'ready';

  protected abstract successResult(): void;

  override start(): void {
    TTAPI.startRecord_custom();
    this.props.showUses(this.#uses);
  }

  moveZi(tile: Tile): void {
    if (this.#state !== 'ready') return;
    if (canPick(this.board, tile)) this.run(this.#pick(tile));
    else this.table.refuse(tile);
  }

  onDaoJuClick(type: DaoJuType): void {
    if (this.#state === 'over') return;
    if (isStocked(type)) this.#useStock(type);
    else this.#offerUse(type);
  }

  protected failResult(): void {
    Common5.playEffect('GameRes/sound/fail');
    this.openResult(GameType.FKSC_Fail);
  }

  protected openResult(
    type: GameType.FKSC_Fail | GameType.FKSC_Success,
    whenOpen?: (window: Result) => void,
  ): void {
    const exit = () => this.node.destroy();
    const restart = () => {
      PrefabManage.open(GameType.FKSC_Level1);
      exit();
    };
    PrefabManage.open(type, { owner: this, mustCome: true }, (window) => {
      window.initView(restart, exit);
      whenOpen?.(window);
    });
  }

  *#pick(tile: Tile): Script {
    const { board, table, scroll, study } = this;
    const { tray, removed, end } = pick(board, tile);
    this.#state = end ? 'over' : 'busy';
    Common5.playEffect('GameRes/sound/ui');
    table.take(tile, tray);
    yield SECONDS.check;
    if (removed) {
      Common5.playEffect('GameRes/sound/success');
      table.blink(removed.tiles);
      scroll.markFound(removed.line);
      study.praise();
      yield SECONDS.closeUp;
      table.sendOff(removed.tiles, scroll.placeOf(removed.line));
      this.scheduleOnce(() => scroll.rollTo(board.restList[0]), SECONDS.write);
      yield SECONDS.decide - SECONDS.closeUp;
    } else {
      study.watchTray(tray.length);
    }
    if (!end) {
      this.#state = 'ready';
      return;
    }
    study.end(end === 'won');
    if (end === 'won') {
      this.successResult();
    } else {
      Common5.playEffect('word/fail');
      this.failResult();
    }
  }

  /** The hint and the eye act at once; without a use left, a video fills them up. */
  #useStock(type: DaoJuType): void {
    if (this.#uses[type] === 0) {
      this.#offer(type, (keep) => {
        if (this.#uses[type] > 0) keep();
        else this.#setUses(type, DaoJuConfig[type].maxUseNum);
      });
      return;
    }
    if (type === DaoJuType.ZiJuTiShi) ziJuTiShi(this.board);
    else this.huoYanJinJing();
    this.table.refresh();
    this.#setUses(type, this.#uses[type] - 1);
  }

  huoYanJinJing(): void {
    this.board.isOpenHuoYanJinJing = true;
    PrefabManage.showTextTips('你可以无视层级，点出任意可看到的牌');
  }

  #offerUse(type: DaoJuType): void {
    const refusal = this.#whyNoUse(type);
    if (refusal) PrefabManage.showTextTips(refusal);
    else this.#offer(type, (keep) => this.run(this.#grant(type, keep)));
  }

  /** The tip to show in place of the video, when the prop would do nothing. */
  #whyNoUse(type: DaoJuType): string | undefined {
    if (type === DaoJuType.FanHuiYiBu && !canUndo(this.board)) return '没有可以撤回的牌';
    if (type === DaoJuType.YiChuRarEd && this.board.tray.length === 0) return '没有可以移出的牌';
    return undefined;
  }

  /** A tile that was picked before the video appeared is checked first. */
  *#grant(type: DaoJuType, keep: () => void): Script {
    while (this.#state === 'busy') yield;
    if (this.#state === 'over' || this.#whyNoUse(type)) keep();
    else yield* this.#use(type);
  }

  *#use(type: DaoJuType): Script {
    const { board, table } = this;
    this.#setUses(type, this.#uses[type] - 1);
    Common5.playRecipe(effects.swoosh);
    if (type === DaoJuType.ChongXinPaiLie) {
      table.mix(reshuffle(board));
      return;
    }
    const tiles = type === DaoJuType.FanHuiYiBu ? backStep(board) : moveToTempArea(board);
    this.study.watchTray(board.tray.length);
    yield* table.bringBack(tiles);
  }

  #offer(type: DaoJuType, action: (keep: () => void) => void): void {
    PrefabManage.open(GameType.FKSC_BuyPropNode, { owner: this }, (popup) =>
      popup.initView(type, (keep) =>
        this.destroyed || this.#state === 'over' ? keep() : action(keep),
      ),
    );
  }

  #setUses(type: DaoJuType, uses: number): void {
    this.#uses[type] = uses;
    this.props.showUses(this.#uses);
  }
}

/** The screen of a level, freshly dealt. `extra` lies over the desk. */
export function levelScreen(
  name: string,
  level: Level,
  type: ComponentClass<FKSCGameBase>,
  extra?: Node,
): Node {
  const board = deal(level);
  const study = new Study();
  const scroll = new PoemScroll(level.result);
  const table = new Table(board, (tile) => script.moveZi(tile));
  const props = propBar((prop) => script.onDaoJuClick(prop));
  const root = study.around(name, scroll.node, props.node, table.node, extra);
  const script = root.add(type, { board, study, scroll, table, props });
  return root;
}
