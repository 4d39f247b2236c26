import { GateStage, User } from '../../../../core/save';
import type { Picture, Script, Waitable } from '../../../../engine';
import { MainTaskIdEnum, TaskManager, UserManager } from '../../../../rules';
import { dialogue, soundBank } from '../../../../sound';
import { type ButtonColor, textButton } from '../../../../ui/build';
import { BOARD_BUTTON, portrait, resultBoard } from '../../result';
import { backButton } from '../frame';
import { SpotScene, spotScreen } from '../spot-scene';
import { HINT, LINES } from './lines';
import art from './pictures';
import { square } from './square';

/** In gold: what the doctor asks for the hero's eardrum. */
const DOCTORS_BILL = 100_000;
/** From his answer to that bill. */
const SLAPS_SECONDS = 2.3;
const SLAPPED = '被岳母又打了两耳光，\n耳膜严重破裂\n花费10万，\n老婆还是走了......';

type Answer = [name: string, caption: string, color: ButtonColor, chosen?: () => void];

/** The jade opens the gate, and the family leaves through it with the hero's wife. */
class WenRouYiJi extends SpotScene {
  readonly task = MainTaskIdEnum.SeeWifeOff;
  readonly title = '找出老婆温柔一击的线索';
  readonly hint = HINT;
  readonly stage = square();

  protected override *search(): Script {
    yield* super.search();
    yield* this.stage.offerJade();
  }

  *ending(): Script {
    let isKept = false;
    yield this.#ask('wanliuNode', '她要走了', art.wife, '门开了，林珊别过脸去，没有回答。', [
      [
        'btnLiuxia',
        '留下她',
        'red',
        () => {
          isKept = true;
        },
      ],
      ['btnLikai', '让她走', 'blue'],
    ]);
    if (isKept) {
      this.run(this.stage.slapTwice());
      yield SLAPS_SECONDS;
      UserManager.subMoney(DOCTORS_BILL);
      yield this.#ask('tufaNode', '突发事件', art.slapped, SLAPPED, [
        ['btnSure', '确 定', 'orange'],
      ]);
    }
    yield* this.stage.leave();
    User.setGuWanShiChangIndex(GateStage.Quiet);
    TaskManager.finishIfCurrent(this.task);
    this.node.addChild(backButton(this.exitRoom));
    yield* this.stage.drawWifeIn();
    this.exitRoom();
  }

  exitRoom = (): void => this.node.destroy();

  /** Shows a board until one of its buttons is pressed. */
  #ask(name: string, title: string, face: Picture, words: string, answers: Answer[]): Waitable {
    return (done) => {
      const buttons = answers.map(([id, caption, color, chosen]) => {
        const press = () => {
          board.destroy();
          chosen?.();
          done();
        };
        return textButton(id, caption, color, press, BOARD_BUTTON);
      });
      const board = this.node.addChild(resultBoard(name, title, portrait(face), words, buttons));
    };
  }
}

const sounds = soundBank(dialogue(['villain', 'old-woman', 'woman', 'man'], Object.values(LINES)));

export default spotScreen('WenRouYiJi', WenRouYiJi, sounds);
