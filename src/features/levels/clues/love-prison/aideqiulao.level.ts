import type { Script } from '../../../../engine';
import { type ClueAct, ClueLevel, type Line, level } from '../shared';
import { cell } from './cell';
import { home } from './home';
import { AT_HOME, AT_NIGHT, IN_THE_CELL, IN_THE_MESS } from './lines';
import { mess } from './mess';
import { night } from './night';
import { sounds } from './sounds';

/** 爱的囚牢: the prisoner turns out to be a father, and his jailer is four years old. */
class AiDeQiuLaoScript extends ClueLevel {
  readonly layers: ClueAct[] = [cell(this), mess(this), night(this), home(this)];
  override music = 'sound/背景音效';
  override blocksAtEnd = false;

  override *begin(): Script {
    for (const { conclusion } of [IN_THE_CELL, IN_THE_MESS, AT_NIGHT]) {
      yield* this.#solve(conclusion);
      yield* this.nextLayer(3);
    }
    this.changeMusic('sound/爱与囚牢');
    yield* this.#solve(AT_HOME.conclusion);
    this.win(3);
  }

  *#solve(conclusion: Line): Script {
    yield* this.search();
    yield 3;
    this.narrate(conclusion);
  }
}

export default level({ script: AiDeQiuLaoScript, sounds });
