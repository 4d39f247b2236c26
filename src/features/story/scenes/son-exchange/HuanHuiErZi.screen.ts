/*
 * Turns the throne hall into a whole task: the base class runs the search, then `ending` plays the
 * exchange and shows the result, whose callback saves the new home stage and finishes.
 */
import { HomeStage, User } from '../../../../core/save';
import type { Script } from '../../../../engine';
import { MainTaskIdEnum } from '../../../../rules';
import { dialogue, soundBank } from '../../../../sound';
import { showTaskResult } from '../../result';
import { SpotScene, spotScreen } from '../spot-scene';
import { BUNDLE, HINT, LINES, RESULT } from './lines';
import { throneHall } from './throne-hall';

/** The queen for the son. */
class HuanHuiErZi extends SpotScene {
  readonly task = MainTaskIdEnum.ExchangeForSon;
  readonly title = '和林霸交涉安全接回儿子';
  readonly hint = HINT;
  readonly stage = throneHall();
  /**
   * Stops the music on loading; not being undefined, it also makes `finish` start the background
   * music again.
   */
  override music = '';

  *ending(): Script {
    // Started alongside rather than awaited, so the result appears after 4.5 seconds however far
    // the exchange has got.
    this.run(this.stage.exchange());
    yield 4.5;
    showTaskResult(this, (result) =>
      result.initView1(RESULT, true, () => {
        User.setRoomGoodStatus(HomeStage.SonBack);
        this.finish();
      }),
    );
  }
}

const sounds = soundBank(dialogue(['man', 'old-woman', 'child'], Object.values(LINES)));

export default spotScreen(BUNDLE, HuanHuiErZi, sounds);
