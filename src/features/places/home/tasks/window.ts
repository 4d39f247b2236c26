/*
 * Lets the hero mend the window once the player holds a board. The button and the tag with the
 * wanted good hang on one node, which check shows only while the task is current. A tap without a
 * board gives a tip; with one, the booking is done first and the hammering is played after it.
 */
import { Common5 } from '../../../../core/common5';
import { HomeStage, User } from '../../../../core/save';
import { PrefabManage } from '../../../../core/screens';
import { glide, type Script } from '../../../../engine';
import { held } from '../../../../people/look';
import { impact } from '../../../../props/effects/stars';
import { BagManager, Good, MainTaskIdEnum, TaskManager } from '../../../../rules';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { goodIcon } from '../../../../ui/good-icon';
import { startButton } from '../../shared/start-button';
import { hammer, WINDOW_MENDED } from '../hut';
import art from './pictures';
import { RoomTask } from './room-task';

const TASK = MainTaskIdEnum.RepairWindow;
const STOOL_HEIGHT = 62;
/**
 * Used twice: he runs here before climbing up, and stands here again at the end.
 */
const BEFORE_THE_STOOL = [386, 910] as const;
/** The hero nails up one piece with each blow that is heard. */
const BLOW_SECONDS = 0.32;

/** Task RepairWindow: a board from the junkyard mends the window. */
export class WindowRepair extends RoomTask {
  readonly #button = startButton('xiuChuangHuBtn', '修窗户', () => this.xiuChuangHuClick(), {});

  override onLoad(): void {
    const need = picture('need', art.tag, { x: 128, y: 4 }).addChildren(goodIcon(Good.Board, 70));
    this.node.addChild(this.#button.set({ x: -140, active: true })).addChild(need);
    // Only the height is taken from the set, so x keeps its value and the button and tag stand to
    // either side of it.
    this.node.y = this.room.hut.set.at(0, 596).y;
  }

  check(): void {
    this.node.active = TaskManager.isCurrentTask(TASK);
  }

  xiuChuangHuClick(): void {
    if (!BagManager.holds(Good.Board)) {
      PrefabManage.showTextTips('请去垃圾桶找到木板再来');
      return;
    }
    // Hidden at once, so that a second tap can't start the repair again.
    this.node.active = false;
    this.room.perform(finish, this.#mend());
  }

  *#mend(): Script {
    const { hero, set, fixtures } = this.room.hut;
    const goal = set.at(...BEFORE_THE_STOOL);
    yield hero.mood('determined').hold(held(art.hammer)).runTo(goal.x, goal.y);
    fixtures.stool.seat.put(hero.face('left').loop(hammer)).y = STOOL_HEIGHT;
    Common5.playRecipe(effects.hammer);
    const { boardedWindow, windowSnow, snowdrift } = fixtures;
    // The window is switched on as a whole with its pieces off, so that the loop below can bring
    // them in one at a time.
    boardedWindow.active = true;
    windowSnow.active = snowdrift.active = false;
    for (const piece of boardedWindow.pieces) piece.active = false;
    for (const piece of boardedWindow.pieces) {
      // A piece shrinks from 1.5 to full size in 0.15 seconds and so sits firmly before the next
      // blow at 0.32.
      glide(piece.set({ active: true, scale: 1.5 }), 0.15, { scale: 1 }, 'quadIn');
      impact(piece, { x: -90, scale: 0.5, silent: true });
      yield BLOW_SECONDS;
    }
    yield 0.3;
    set.stand(hero.takeOff('hand'), ...BEFORE_THE_STOOL);
    this.room.speech.say(WINDOW_MENDED);
  }
}

/**
 * Handed to perform, which calls it before the show, so room state, task and board are settled
 * even while he is still hammering.
 */
function finish(): void {
  User.setRoomGoodStatus(HomeStage.Mended);
  TaskManager.finishCurMainTask(TASK);
  BagManager.subBagList(Good.Board);
}
