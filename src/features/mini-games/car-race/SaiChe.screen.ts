/*
 * Runs the race as a screen: it passes taps and frame times to the Race, lets the Street draw the
 * new state, and opens a panel between runs. Control goes from the choice of a target to a run,
 * then to a result, and from there to a new run or back to the choice. Rewards of videos may
 * arrive after the player has moved on, so their callbacks look at the state again before they
 * act.
 */
import { Common5 } from '../../../core/common5';
import { TTAPI } from '../../../core/platform/tt-api';
import { WXAPI } from '../../../core/platform/wx-api';
import { GameBase, offerVideo, screen } from '../../../core/screens';
import { Fasten, type Node } from '../../../engine';
import { Dues } from '../../../rules';
import { videoButton } from '../../../ui/buttons';
import { placeScreen } from '../../../ui/place-screen';
import { failBg, selectNode, successBg } from './panels';
import { Race, type Target } from './race';
import { Street } from './scene';
import { sounds } from './sounds';

const BUNDLE = 'SaiChe';
const VIDEOS = {
  revive: { tag: '红包活动-AD-复活继续', name: '红包活动复活继续' },
  clear: { tag: '红包-AD-看视频', name: '红包看视频' },
};
/** The crash is seen for so long before the result. */
const CRASH_SECONDS = 0.5;

/** The new year's race: each tap sends a car with a red packet through the dancing dragons. */
export class SaiChe extends GameBase {
  race!: Race;
  street!: Street;
  btn_ad!: Node;
  /** The choice of the target, or a result. */
  #panel: Node | undefined;
  /** The result of the run that was revived last. */
  #revived: Node | undefined;

  override start(): void {
    Common5.playMusic('sound/电玩城');
    this.#offerTargets();
  }

  override update(seconds: number): void {
    if (!this.race.isRunning) return;
    const { caught, crashed, end } = this.race.step(seconds);
    // Must come before the crash is shown: it makes the nodes of cars sent since the last frame,
    // and crash looks them up.
    this.street.follow();
    if (caught.length > 0) {
      Common5.playEffectCustom(BUNDLE, 'sound/接到红包');
      this.street.catchPacket();
    }
    if (end === 'won') this.#win();
    if (end === 'lost') {
      Common5.playEffectCustom(BUNDLE, 'sound/撞车');
      this.street.crash(crashed);
      // The race has already stopped, so taps and frames are ignored during this delay.
      this.scheduleOnce(this.#lose, CRASH_SECONDS);
    }
  }

  /**
   * The player can leave in the middle of a run, while the recording is still on.
   */
  override onDestroy(): void {
    TTAPI.stopRecord_custom();
    super.onDestroy();
  }

  touchStartNode(): void {
    if (!this.race.isRunning) return;
    this.race.sendCar();
    this.street.sendOff();
  }

  selectTypeClick(target: Target): void {
    // Set before the run starts, because the race caps kept packets at one below the target.
    this.race.target = target;
    this.#startRun();
  }

  onBtnLingQuClick(): void {
    Dues.pay('gold', this.race.target.awardNum);
    this.#offerTargets();
  }

  fuhuoClickEvent(): void {
    // Panel and count are taken at the click, since both may have changed when the reward comes.
    // If the result is still open, a run starts with the count. If it was closed by a restart, the
    // packets join the current run: a crash at 30 and 5 caught since then make 35. A second reward
    // for the same result goes to keep.
    const [lost, { passCarNum }] = [this.#panel, this.race];
    const reward = (keep: () => void) => {
      if (this.destroyed || this.#revived === lost) return keep();
      this.#revived = lost;
      if (lost?.destroyed) this.race.keep(passCarNum);
      else this.#startRun(passCarNum);
    };
    offerVideo({ ...VIDEOS.revive, place: this.GameScene, reward });
  }

  /** Once for each visit. */
  onBtnADClick(): void {
    if (!this.race.isRunning) return;
    const reward = (keep: () => void) => {
      // The run may have ended during the video. The button is then left in place.
      if (this.destroyed || !this.race.isRunning) return keep();
      this.btn_ad.active = false;
      this.race.clearRoad();
    };
    offerVideo({ ...VIDEOS.clear, place: this.GameScene, reward });
  }

  #offerTargets(): void {
    this.#show(selectNode((target) => this.selectTypeClick(target)));
  }

  #startRun(passCarNum = 0): void {
    this.#show(undefined);
    // The race resets first, because getReady draws from its state.
    this.race.start(passCarNum);
    this.street.getReady();
    TTAPI.startRecord_custom();
  }

  #win(): void {
    // Collecting pays the same sum from race.target, which therefore must not change while the
    // result is open.
    Dues.owe('gold', this.race.target.awardNum);
    this.street.rejoice();
    const collect = () => this.onBtnLingQuClick();
    this.#handGameOver('sound/成功', successBg(this.race.target, { collect, share }));
  }

  #lose(): void {
    const [revive, restart] = [() => this.fuhuoClickEvent(), () => this.#startRun()];
    this.#handGameOver('sound/失败', failBg({ revive, restart, share }));
  }

  #handGameOver(sound: string, result: Node): void {
    TTAPI.stopRecord_custom();
    Common5.playEffect(sound);
    this.#show(result);
  }

  #show(panel: Node | undefined): void {
    // Destroying the old panel is also what tells a late revive that its result was closed.
    this.#panel?.destroy();
    this.#panel = panel && this.node.addChild(panel);
  }
}

/** Shares the game on WeChat, or a recording on Douyin. Elsewhere, both calls do nothing. */
function share(): void {
  const ignore = () => {};
  WXAPI.share_custom(undefined, '', '');
  TTAPI.shareRecord_custom(ignore, ignore);
}

function saiChe(): Node {
  const race = new Race();
  const street = new Street(race);
  // The handlers name script before it is declared. That works because they run only on a touch,
  // after root.add has returned.
  street.set
    .area('touchNode', 0, 0, street.set.width, street.set.height)
    .onTouch('start', () => script.touchStartNode());
  const clear = videoButton('btn_ad', '龙让路\n就一次', 'blue', () => script.onBtnADClick(), {
    width: 150,
  });
  // Two rows, beside the sign of the video.
  clear.child('caption').set({ x: -15, y: 2, height: 63 });
  const root = placeScreen('saiChe', street.set, clear.with(Fasten, { right: 20, top: 124 }));
  const script = root.add(SaiChe, { race, street, btn_ad: clear });
  return root;
}

export default screen({ build: saiChe, script: SaiChe, sounds });
