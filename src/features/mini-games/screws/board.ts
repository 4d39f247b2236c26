import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { GameType, PrefabManage } from '../../../core/screens';
import { Component, Mask, type Node, type Script, tween } from '../../../engine';
import { point } from '../../../people/movements/basics';
import { cheer, startle } from '../../../people/movements/feelings';
import { sceneSet } from '../../../props/set';
import { type MoveResult, NewDataManage_nls as Screws } from '../../../rules';
import { group, OUTLINED, picture, text } from '../../../ui/build';
import { apprentice } from './apprentice';
import { Assembly } from './assembly';
import { BENCH_Y, GLASS } from './layout';
import { Rack } from './rack';
import { LIFT, type LuoSi, TURN_SECONDS } from './screw';
import { Tray } from './tray';
import { schoolVideo } from './videos';
import art from './workshop.pictures';

/** From the move that ends a level to its result. */
const RESULT_SECONDS = { lost: 1, won: 3 };
/** After a merge, before the tray closes up behind the target screw. */
const MERGED_SECONDS = 0.5;
/** From the last movement until the next screw can be taken. */
const SETTLE_SECONDS = 0.2;

/** The play area. A move is booked at once; the board then shows it, step by step. */
export class DLSBase extends Component {
  rack!: Rack;
  assembly!: Assembly;
  #tray!: Tray;
  #hero = apprentice({ y: -268 });
  #isBusy = false;
  #result: Node | undefined;
  /** The one screw that was tapped while a move was being shown. */
  dengdaiNode: LuoSi | undefined;

  static build(): DLSBase {
    const progress = Screws.getGameProgressData();
    const config = Screws.getCurGuanQiaConfig();
    const set = sceneSet('dlsLevel1', art.workshop);
    const board = set.add(DLSBase);
    const count = progress.muBiaoQu_cellData.length;
    board.assembly = set.add(Assembly).build(set, progress.curGuanQiaNum, config, count);
    board.rack = new Rack(set, progress.paiQu_cellData, (screw) => board.#touched(screw));
    board.#tray = new Tray(set, progress.fangZhiQu_cellData, config.fangZhiQuNum, () =>
      board.jiesuocaoweiClickEvent(config.fangZhiQuNum + 1),
    );
    // The bench hides his legs.
    const behindBench = group('apprentice', { width: 400, height: 320 }, [board.#hero]).with(Mask);
    set.put(behindBench, 304, BENCH_Y - 160);
    return board;
  }

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.LuosiFail, () => this.#end('lost'), this);
    EventMgr.onEvent_custom(kpd_Event.LuosiScuucess, () => this.#end('won'), this);
    EventMgr.onEvent_custom(kpd_Event.DLSProgress, () => this.#hero.play(point), this);
    this.assembly.whenFilled = () => this.#hero.mood('laughing').play(cheer);
    this.assembly.whenLeaving = () => this.#hold(undefined);
    this.#showTrayState();
    // The level had ended, but the player left before the result was shown.
    if (Screws.isWon()) this.#end('won', 0);
    else if (Screws.getIsFaZhiQuFull()) this.#end('lost', 0);
  }

  /** A re-sort whose video outlasted the loss must not leave the result behind. */
  override onDestroy(): void {
    this.#result?.destroy();
  }

  /** Uses the prop "god finger": opens the cover until a screw is taken from under it. */
  liftCover(): void {
    this.rack.liftCover();
    this.#hideNotice();
    const notice = picture('shenzhiNode', ui.plate, { width: 540, height: 70, order: 3 });
    notice.addChildren(text('text', '现在可点击场上任意一个螺丝', {}, { ...OUTLINED, size: 34 }));
    tween(this.node.addChild(notice.set({ y: this.node.height / 2 - GLASS[1] + 200 })))
      .delay(1)
      .call(() => notice.destroy())
      .start();
  }

  /** `place` counts from 1. */
  jiesuocaoweiClickEvent(place: number): void {
    if (Screws.getIsFaZhiQuFull()) return;
    const level = Screws.getGameProgressData().curGuanQiaNum;
    const unlock = (keep: () => void) => {
      if (Screws.getGuankaCaowei() > Screws.getCurGuanQiaConfig().fangZhiQuNum) return keep();
      Screws.openVideoPlace();
      if (!this.destroyed) this.#showTrayState();
    };
    const tag = `解锁槽位关卡${level}位置${place}`;
    schoolVideo(`关卡${level}解锁位置${place}`, unlock, tag, '解锁槽位');
  }

  #touched(screw: LuoSi): void {
    if (!this.rack.addressOf(screw) || Screws.getIsFaZhiQuFull()) return;
    this.#hideNotice();
    if (this.#isBusy) this.#hold(screw);
    else this.#take(screw);
  }

  #hideNotice(): void {
    this.node.find('shenzhiNode')?.destroy();
  }

  /** The waiting screw stands out a little; the one that waited before goes back. */
  #hold(screw: LuoSi | undefined): void {
    this.dengdaiNode?.turnTo(LIFT.down);
    this.dengdaiNode = screw;
    screw?.turnTo(LIFT.waiting);
  }

  #take(screw: LuoSi): void {
    this.#hold(undefined);
    const address = this.rack.addressOf(screw);
    const result = address && Screws.moveCardAndHeChengLogic(address.position, address.column);
    if (!result) return;
    this.rack.take(address.column, address.position);
    this.run(this.#show(screw, result));
  }

  *#show(screw: LuoSi, result: MoveResult): Script {
    const tray = this.#tray;
    const merges = result.heChengPosTab;
    const clears = merges.length > 0 || result.isHaveTargetHeCheng;
    this.#isBusy = true;
    yield* tray.receive(screw, result.insertIndex);
    this.#showTrayState();
    // Its head turns up, and so do those of the screws that made room.
    if (clears || result.insertIndex < tray.size - 1) yield TURN_SECONDS;
    for (const merge of merges) yield* tray.merge(merge);
    if (result.isHaveTargetHeCheng) yield* this.#sendTarget(merges.length > 0);
    else if (clears) yield SETTLE_SECONDS;
    this.#isBusy = false;
    // After a plain move the tray is fuller than the player saw it: he has to tap again.
    if (clears && this.dengdaiNode) this.#take(this.dengdaiNode);
  }

  /** The others close up behind the target screw. One that has just merged is seen for a moment first. */
  *#sendTarget(hasMerged: boolean): Script {
    const tray = this.#tray;
    const count = Screws.getGameProgressData().muBiaoQu_cellData.length;
    const arrived = this.assembly.send(tray.takeFirst(), count);
    if (hasMerged && tray.size > 0) yield MERGED_SECONDS;
    yield tray.size > 0 ? tray.closeUp() : arrived;
    if (!hasMerged || tray.size === 0) yield SETTLE_SECONDS;
  }

  /** The video mark, and the apprentice's face: he worries when one place is left. */
  #showTrayState(): void {
    const slots = Screws.getGuankaCaowei();
    const free = slots - Screws.getGameProgressData().fangZhiQu_cellData.length;
    this.#tray.showSlots(slots);
    this.#hero.mood(free > 1 ? 'determined' : 'worried');
    if (free > 0) return;
    this.#hero.mood('shocked').play(startle);
    this.#tray.rattle();
  }

  #end(outcome: 'won' | 'lost', seconds = RESULT_SECONDS[outcome]): void {
    const open = () =>
      PrefabManage.open(GameType.Game_dlsResult, { owner: this, mustCome: true }, (popup) => {
        this.#result = popup.node;
        if (outcome === 'won') popup.showSuccess();
        else popup.showFail();
      });
    this.scheduleOnce(open, seconds);
  }
}
