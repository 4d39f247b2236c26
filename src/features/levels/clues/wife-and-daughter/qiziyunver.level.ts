import type { Script } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import type { Movement } from '../../../../people/movement';
import { clap, hug, shiver } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { dialogue, soundBank } from '../../../../sound';
import { type ClueAct, ClueLevel, level } from '../shared';
import { daughtersRoom, street, supper, ward } from './layers';
import { CLUES, TALKS, TIME_SKIPS } from './lines';

/** It looks like a slap, and comes down as a pat on the head. */
const taishou: Movement = {
  length: 3,
  keys: {
    0: { near: [-20, -80], nearHand: 'open' },
    0.6: { near: [-70, 40], lean: -4 },
    1.8: { near: [-72, 44], lean: -4 },
    2.5: { near: [88, -4], twist: 30, lean: 8, mood: 'crying' },
    2.9: { near: [88, -12], twist: 30, lean: 8 },
  },
};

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
      if (!timeSkip) return this.win(3);
      yield 3;
      yield* this.curtain(timeSkip);
      yield* this.nextLayer();
    }
  }

  *#raiseHand(): Script {
    const { father, daughter, wife, doctor } = this.ward;
    daughter.mood('scared').loop(shiver);
    wife.mood('shocked');
    this.block();
    yield father.play(taishou);
    this.unblock();
    for (const one of [father, daughter]) one.loop(hug);
    wife.mood('happy');
    hearts(daughter, { lasting: true, silent: true });
    show(doctor.loop(clap));
  }
}

const sounds = soundBank(
  dialogue(['man', 'child', 'woman'], [...Object.values(CLUES), ...Object.values(TALKS).flat()]),
);

export default level({ script: QiZiYuNvErScript, sounds, unlisted: { title: '妻子与女儿' } });
