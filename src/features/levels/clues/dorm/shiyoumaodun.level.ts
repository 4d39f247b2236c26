import type { Script } from '../../../../engine';
import { type ClueAct, ClueLevel, level } from '../shared';
import { injustice, justice } from './endings';
import { evidence } from './evidence';
import { CHOICE, PROLOGUES } from './lines';
import { outside } from './outside';
import { quarrel } from './quarrel';
import { questioning } from './questioning';
import { FACES } from './roommates';
import { sounds } from './sounds';

/** 室友矛盾: who smashed the air conditioner of room 404? */
class Dorm extends ClueLevel {
  readonly layers: ClueAct[] = [quarrel(this), questioning(this), evidence(this)];
  override music = 'sound/背景音效';
  override endSeconds = 3;
  override blocksAtEnd = false;

  override *begin(): Script {
    for (const layer of [0, 1, 2] as const) {
      if (layer > 0) yield* this.nextLayer(3);
      if (layer === 1) this.sound('砸');
      yield* this.prologue(PROLOGUES[layer], outside(layer));
      yield* this.search();
    }
    yield 2;
    this.choose(CHOICE, (index) => this.#accuse(index), FACES);
  }

  #accuse(index: number): void {
    const result = CHOICE.btnArrayResult[index] as string;
    if (result === 'result1') {
      this.showEnding(justice(result));
      this.sound('成功播音');
      this.win();
    } else {
      this.showEnding(injustice(result, index));
      this.lose();
    }
  }
}

export default level({ script: Dorm, sounds });
