import type { Node, Script } from '../../../../engine';
import { dialogue, soundBank } from '../../../../sound';
import { LayeredHunt, type Line, level, textHints } from '../shared';
import { entrance, hall, recovery } from './hall';
import { lineUp, outburst, type SuspectIndex } from './line-up';
import {
  ANSWERS,
  CRY,
  DOUBT,
  FRIEND,
  IN_THE_HALL,
  PLUMBER,
  RETORTS,
  RIVAL,
  SUMMONS,
  TIPS,
  TITLES,
  TRUTH,
} from './lines';
import { SUSPECTS } from './looks';
import { friend, plumber, rival } from './questioning';

const TRUTH_SECONDS = 8;

/** 澡堂疑云: a guest collapses, and three women look guilty. None of them is. */
class ZaoTangYiYun extends LayeredHunt {
  readonly hints = textHints(TIPS, ANSWERS);
  readonly titles = TITLES;
  override closeUpSound = '手机消息';
  #outburst: Node | undefined;

  override *begin(): Script {
    this.refreshTitle(0);
    yield* this.#collapse();
    const scene = hall();
    this.showLayer(scene);
    yield this.search(scene);
    yield 3.5;
    yield* this.#remark(SUMMONS);

    for (const [index, suspect] of [friend, rival, plumber].entries()) {
      const questioning = suspect(this);
      this.clearFinds();
      this.refreshTitle(index + 1);
      this.showLayer(questioning);
      this.say(questioning.opening);
      yield this.search(questioning);
      yield suspect === plumber ? 3 : 3.5;
    }
    yield* this.#remark(DOUBT);

    this.refreshTitle(4);
    this.#confront();
  }

  override revive(): void {
    this.maskNode.active = false;
    this.#outburst?.destroy();
    this.#confront();
  }

  #confront(): void {
    const set = lineUp(
      this,
      (index) => this.run(this.#blame(index)),
      () => this.#revealTruth(),
    );
    this.showLayer({ set });
  }

  *#collapse(): Script {
    const { set, totter } = entrance();
    this.showLayer({ set });
    yield* totter();
    this.maskNode.active = true;
    this.voice('女摔倒');
    this.say(CRY, { seconds: 1 });
    yield 2;
    this.maskNode.active = false;
  }

  /** The officer thinks aloud, over the dimmed picture. */
  *#remark(line: Line): Script {
    this.clearFinds();
    this.maskNode.active = true;
    yield this.say(line, { seconds: 3 });
    this.maskNode.active = false;
  }

  *#blame(index: SuspectIndex): Script {
    if (this.result) return;
    this.lose(5);
    this.maskNode.active = true;
    this.#outburst = this.maskNode.addChild(outburst(`result${index + 1}`, SUSPECTS[index]));
    yield 1;
    this.say(RETORTS[index]);
  }

  #revealTruth(): void {
    if (this.result) return;
    this.win(TRUTH_SECONDS);
    this.showLayer({ set: recovery() });
    this.say(TRUTH, { seconds: TRUTH_SECONDS });
  }
}

const sounds = soundBank({
  ...dialogue([], [...Object.values(IN_THE_HALL), SUMMONS, TRUTH]),
  ...dialogue(['woman'], [...Object.values(FRIEND), { str: RETORTS[0].str }]),
  ...dialogue(['dry-woman'], [...Object.values(RIVAL), { str: RETORTS[1].str }]),
  ...dialogue(['loud-girl'], [...Object.values(PLUMBER), { str: RETORTS[2].str }]),
});

export default level({ script: ZaoTangYiYun, sounds, unlisted: { title: '澡堂疑云' } });
