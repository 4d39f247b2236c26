/*
 * Runs the curling draw, in which one or five stones are thrown and each that stops on a spot is
 * worth one draw. The throwing script and the frame update work hand in hand: #throw adds stones
 * to #sliding, update moves them and takes out those at rest, and the emptied list reaches the
 * Ending for which the script waits. Positions belong to the stones, and the rink only draws them.
 */
import { screen } from '../../../core/screens';
import { Ending, type Node, type Script } from '../../../engine';
import { textButton } from '../../../ui/build';
import { clicking, DRAW_PLACES, DrawGame, drawScreen, goButtons } from '../shared';
import { outcomePanel } from '../shared/outcome';
import { CURLER, IceRink } from './scene';
import { Stone } from './stone';

const PLACE = DRAW_PLACES.curling;
const NO_PRIZE = { title: '未中奖', line: '哦豁~大奖擦肩而过', look: CURLER };

/** Curling: free and without limit. Every stone that comes to rest on a spot brings a good. */
export class BingHuSport extends DrawGame {
  readonly place = PLACE;
  rink!: IceRink;
  #sliding: Stone[] = [];
  #allAtRest = new Ending();

  onBtnStartClick(): void {
    this.go(this.#throw(1, false));
  }

  onBtnStartFiveClick(): void {
    this.goForVideo(PLACE.videos.five, this.#throw(5, true));
  }

  override update(seconds: number): void {
    if (this.#sliding.length === 0) return;
    for (const stone of this.#sliding) {
      const contact = stone.slide(seconds);
      if (contact) this.rink.bounce(contact);
    }
    // Comes after all the moves, so the frame in which the last stone stops is still drawn; from
    // the next one on, update returns early.
    this.rink.follow();
    this.#sliding = this.#sliding.filter((stone) => !stone.isAtRest);
    // The list must not run empty between two throws, or the wait would end too soon. A stone
    // slides for 4000/600 to 4000/400 seconds, about 6.7 to 10, so the pause between stones has to
    // stay shorter than that.
    if (this.#sliding.length === 0) this.#allAtRest.reach();
  }

  *#throw(count: number, isVideo: boolean): Script {
    const stones = Array.from({ length: count }, () => new Stone());
    // The Ending of an earlier throw has been reached already, so each throw needs a new one to
    // wait for.
    this.#allAtRest = new Ending();
    this.rink.lineUp(stones);
    for (const [i, stone] of stones.entries()) {
      this.rink.shove();
      yield i === 0 ? PLACE.seconds.beforeThrow : PLACE.seconds.betweenStones;
      this.#sliding.push(stone);
    }
    yield this.#allAtRest.wait;

    // `spot` is worked out from where the stone lies now, so it is read only after all are at
    // rest. Two stones on one spot count as two hits.
    const hits = stones.filter(({ spot }) => spot >= 0).length;
    this.rink.react(hits > 0);
    if (hits > 0) yield this.award(this.draw(hits, isVideo));
    else this.node.addChild(noAward());
  }
}

function noAward(): Node {
  // `panel` is declared below, but the callback reads it only on a tap, when it has long been set.
  const sure = textButton('btnSure', '确 定', 'green', () => panel.destroy(), { width: 240 });
  const panel = outcomePanel('noAward', NO_PRIZE, [clicking(PLACE, sure)]);
  return panel;
}

function bingHuGameView(): Node {
  const rink = new IceRink();
  const buttons = goButtons(
    PLACE,
    ['btnStart', '投掷', () => script.onBtnStartClick()],
    ['btnStartFive', '五连投', () => script.onBtnStartFiveClick()],
  );
  const root = drawScreen('bingHuGameView', PLACE, rink.set, buttons.node);
  const script = root.add(BingHuSport, { rink });
  return root;
}

export default screen({ build: bingHuGameView, script: BingHuSport });
