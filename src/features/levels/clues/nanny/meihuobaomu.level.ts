import { glide, type Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { point } from '../../../../people/movements/basics';
import { startle } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { dizziness } from '../../../../props/effects/stars';
import { dialogue, effects, soundBank } from '../../../../sound';
import { type ClueAct, ClueLevel, level } from '../shared';
import { bedroom, bridge, dinner, hallway } from './layers';
import { CLUES, PRIESTS_LINES, TALKS } from './lines';

/** 魅惑保姆: the new nanny asks no wages, only chicken. */
class MeiHuoBaoMu extends ClueLevel {
  readonly hallway = hallway(this);
  readonly dinner = dinner(this);
  readonly bedroom = bedroom(this);
  readonly layers: ClueAct[] = [this.hallway.act, this.dinner.act, bridge(this), this.bedroom.act];
  override music = '';
  override closesLogOnTap = false;

  override *begin(): Script {
    for (const [layer, { before, after }] of TALKS.entries()) {
      const isLast = layer === TALKS.length - 1;
      yield* this.openLayer();
      const found = this.act.findClues();
      if (layer === 0) yield* this.#frightenCat();
      yield* this.converse(before);
      yield found;
      yield 3;
      if (isLast) yield* this.#unmask();
      for (const line of after) yield this.say(line);
      if (layer === 1) yield* this.#faint();
      if (!isLast) yield* this.nextLayer();
    }
    this.win(1);
  }

  *#frightenCat(): Script {
    this.voice('猫叫');
    this.hallway.kitten.loop('startle');
    this.block();
    yield 1;
    this.unblock();
  }

  *#faint(): Script {
    const { wife, faint } = this.dinner;
    this.voice('眩晕');
    faint();
    yield 0.5;
    dizziness(wife, { lasting: true, silent: true });
  }

  /** The fox keeps her drumstick, and the family its last hen. */
  *#unmask(): Script {
    const { set, nanny, husband, wife, fox, hen, trickery } = this.bedroom;
    this.hush();
    hide(nanny, ...trickery);
    smoke(fox, { colour: '#e8c8ff', scale: 1.6 });
    husband.mood('shocked').play(startle);
    const { x, y } = set.at(280, 950);
    show(wife.mood('determined'), hen);
    wife.loop(point).runTo(x, y);
    yield glide(fox.set({ active: true, scale: 0.5 }), 0.1, { scale: 1 });
  }
}

const spoken = [
  ...Object.values(CLUES),
  ...TALKS.flatMap(({ before, after }) => [...before, ...after]),
];
const sounds = soundBank({
  猫叫: effects.cat,
  眩晕: effects.dizzy,
  ...dialogue(['loud-girl', 'woman', 'man'], spoken),
  ...dialogue(['old-man'], PRIESTS_LINES),
});

export default level({ script: MeiHuoBaoMu, sounds, unlisted: { title: '魅惑保姆' } });
