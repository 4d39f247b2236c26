import type { Script } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { cheer, clap, shiver } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { dialogue, soundBank } from '../../../../sound';
import { type ClueAct, ClueLevel, level } from '../shared';
import { daughtersRoom, street, supper, ward } from './layers';
import { CLUES, TALKS, TIME_SKIPS } from './lines';
import { pat, taishou } from './movements';

/** 妻子与女儿: where has the family's money gone? */
class QiZiYuNvErScript extends ClueLevel {
  readonly ward = ward(this);
  readonly layers: ClueAct[] = [supper(this), daughtersRoom(this), street(this), this.ward.act];
  override waitsForBubble = true;

  override *begin(): Script {
    for (const [index, talk] of [[], TALKS.room, TALKS.street, TALKS.ward].entries()) {
      yield* this.openLayer();
      const found = this.act.findClues();
      if (talk === TALKS.ward) yield* this.#raiseHand();
      yield* this.converse(talk);
      yield found;
      const timeSkip = TIME_SKIPS[index];
      if (!timeSkip) {
        this.#goHome();
        yield 3;
        return this.win();
      }
      yield 3;
      yield* this.curtain(timeSkip);
      yield* this.nextLayer();
    }
  }

  *#raiseHand(): Script {
    const { set, father, daughter, wife, doctor } = this.ward;
    daughter.mood('scared').loop(shiver);
    wife.mood('shocked');
    this.block();
    yield father.play(taishou);
    this.unblock();
    father.loop(pat);
    daughter.mood('crying').loop(idle);
    wife.mood('happy');
    show(doctor);
    doctor.loop(clap).walkTo(set.at(650, 0).x, doctor.y);
  }

  /** He is well: the patient stands up, and nobody has to hide anything. */
  #goHome(): void {
    const { set, father, wife } = this.ward;
    father.mood('laughing').loop(cheer);
    wife.mood('laughing').loop(clap);
    hearts(set, { ...set.at(540, 600), lasting: true });
  }
}

const sounds = soundBank(
  dialogue(['man', 'child', 'woman'], [...Object.values(CLUES), ...Object.values(TALKS).flat()]),
);

export default level({ script: QiZiYuNvErScript, sounds, unlisted: { title: '妻子与女儿' } });
