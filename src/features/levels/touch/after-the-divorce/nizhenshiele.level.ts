import { glide, type Node, type Point, type Script, tween } from '../../../../engine';
import { fadeAway, fadeIn, hide, show } from '../../../../kit/visibility';
import { fixedTo, type Look } from '../../../../people/look';
import { idle, stand } from '../../../../people/movements/basics';
import { slap, struck } from '../../../../people/movements/quarrels';
import type { Person } from '../../../../people/person';
import { handPrint } from '../../../../people/wardrobe/basics';
import { coat } from '../../../../people/wardrobe/modern';
import { smoke } from '../../../../props/effects/clouds';
import { moneyBurst } from '../../../../props/effects/money';
import { impact } from '../../../../props/effects/stars';
import { dialogue, effects, soundBank } from '../../../../sound';
import { sparkle } from '../../../../ui/sparkle';
import { type Line, level, type Reactions, TouchLevel, textHints } from '../shared';
import { BRIDE, GROOM, MISTRESS_IN_RAGS, TYCOON, WIFE_AT_WORK, WIFE_HEALED } from './cast';
import { ANSWER, SAYS, TIP } from './lines';
import art from './pictures';
import { PLACES, SPENDING, type SpotName, story } from './scene';

/** His ruin, and the three things for her wedding. */
const GOALS = 4;
/** Just outside the widest screen, on her side. */
const OUTSIDE = -620;
const SPENDING_ORDER = Object.keys(SPENDING) as SpotName[];

/** After the divorce she makes something of her money, and he runs through his. */
class NiZhenShiELe extends TouchLevel {
  readonly scene = story();
  readonly hints = textHints([TIP], [ANSWER]);
  override music = '';
  override lines = [SAYS.opening];
  override opening = 0;
  override speakers = [
    this.scene.before.wife,
    this.scene.before.husband,
    this.scene.before.mistress,
  ];
  readonly lives = this.scene.lives;

  override react(node: Node): void {
    super.react(node);
    const index = SPENDING_ORDER.indexOf(node.name as SpotName);
    if (index >= 0) this.#offer(...SPENDING_ORDER.slice(index + 1, index + 2));
  }

  override reactions: Reactions<this> = {
    *离婚协议书() {
      const { set, husband, mistress, notes } = this.scene.before;
      yield this.say(SAYS.signs);
      yield* this.#rain(notes, set.at(600, -100));
      const rush = { ...set.at(700, 1060), scaleX: -1.4, scaleY: 1.4 };
      glide(husband, 0.3, set.at(516, 1030));
      yield glide(mistress.mood('angry'), 0.3, rush);
      husband.face('right').loop(idle);
      mistress.play(slap);
      yield mistress.moment('impact');
      this.voice('打巴掌');
      impact(husband, { silent: true });
      husband.mood('hurt').play(struck);
      yield 1;
      husband.wear(handPrint());
      yield this.say(SAYS.slapped);

      const { wife, mistress: her, husband: him, boyfriend, beggar } = this.lives;
      yield* this.#fadeTo(1);
      this.speakers = [wife, him, her, her, boyfriend, beggar, her];
      this.#offer('轮椅背面女主', '带回来一个男朋友', '变成豪华客厅');
      yield this.blocking(this.say(SAYS.parted));
    },

    轮椅背面女主() {
      const { set, wife, wheelchair } = this.lives;
      hide(wheelchair);
      set.put(wife.set({ scale: 1.25 }), ...PLACES.wife).play(stand);
      this.#dress(wife, WIFE_HEALED);
      this.#offer('站起来女');
      this.say(SAYS.stands);
    },
    *站起来女() {
      const { wife, earnings } = this.lives;
      const { x } = wife;
      this.#dress(wife, WIFE_AT_WORK);
      this.#redecorate(this.lives.shop);
      this.lives.drizzle.stop();
      yield this.say(SAYS.works);
      yield tween(wife).to(0.3, { x: OUTSIDE }).to(0.3, { x }).play();
      this.#drop(earnings[0] as Node, { x: 0, y: 700 });
    },
    *带回来一个男朋友() {
      const { set, wife, boyfriend, earnings } = this.lives;
      const { x } = wife;
      yield this.say(SAYS.dates);
      yield glide(wife, 0.3, { x: OUTSIDE });
      glide(boyfriend.set({ active: true }), 0.3, set.at(...PLACES.boyfriend));
      yield glide(wife, 0.3, { x });
      boyfriend.face('left');
      yield* this.#rain(earnings.slice(1), { x: 0, y: 700 });
      yield this.say(SAYS.engaged);
      this.#offer('女生穿上婚纱', '男生穿着西装', '变成婚堂');
    },
    *女生穿上婚纱() {
      this.#dress(this.lives.wife, BRIDE);
      yield* this.#reach(SAYS.gown);
    },
    *男生穿着西装() {
      this.#dress(this.lives.boyfriend, GROOM);
      yield* this.#reach(SAYS.groom);
    },
    *变成婚堂() {
      this.#redecorate(this.lives.hall);
      yield* this.#reach(SAYS.hall);
    },

    变成豪华客厅() {
      this.#redecorate(this.lives.mansion);
      this.say(SAYS.livingRoom);
    },
    男生穿着豪华西装() {
      this.#dress(this.lives.husband, TYCOON);
      this.say(SAYS.suit);
    },
    老三穿着貂皮大衣() {
      sparkle(this.lives.mistress.wear(coat('#e8d8c4'), fixedTo('chest', art.fur)).loop(idle));
      this.say(SAYS.fur);
    },
    老三带着宝石项链() {
      sparkle(this.lives.mistress.wear(fixedTo('chest', art.jewel)));
      this.say(SAYS.necklace);
    },
    最近有个大项目() {
      show(this.lives.plan);
      this.say(SAYS.project);
    },
    将钱拖给男生() {
      moneyBurst(this.lives.plan);
      this.say(SAYS.allIn);
    },
    家居全部消失() {
      const { stripped, plan, mistress } = this.lives;
      this.#redecorate(stripped);
      hide(plan);
      mistress.mood('shocked');
      this.say(SAYS.bailiffs);
    },
    *男生跟老三穿的破破烂烂的() {
      const { husband, mistress, kneeling } = this.lives;
      hide(husband);
      show(kneeling);
      smoke(kneeling);
      smoke(mistress.become(MISTRESS_IN_RAGS));
      yield this.say(SAYS.ruined);
      yield* this.#reach(SAYS.leaves);
      yield mistress.runTo(700);
      hide(mistress);
    },

    *男跪() {
      const { bride, beggar } = this.scene.after;
      const { set, wife, herSide } = this.lives;
      this.decide('won');
      // Without the handle, which the drag takes back to where he knelt.
      set.put(this.lives.beggar, 480, 1200, wife);
      hide(herSide);
      yield* this.#fadeTo(2);
      this.speakers = [bride, beggar];
      yield this.say(SAYS.begs);
      yield this.say(SAYS.refuses);
      this.win();
    },
  };

  #offer(...names: SpotName[]): void {
    show(...names.map(this.lives.spot));
  }

  #dress(who: Person, { wears }: Look): void {
    sparkle(who.become({ wears }));
  }

  #redecorate(room: Node): void {
    fadeIn(room, 0.4);
  }

  /** A goal counts after its line. With the last one the husband may crawl back. */
  *#reach(line: Line): Script {
    yield this.count(this.say(line));
    if (this.curSchedule >= GOALS) show(this.lives.herSide);
  }

  /** Banknotes fall from a point to their places, one after another. */
  *#rain(notes: readonly Node[], from: Point): Script {
    for (const note of notes) {
      yield 0.2;
      this.#drop(note, from);
    }
    yield 0.5;
  }

  #drop(note: Node, from: Point): void {
    const { x, y } = note;
    this.sound('钞票');
    glide(note.set({ ...from, active: true }), 0.5, { x, y });
  }

  *#fadeTo(layer: number): Script {
    const [old, next] = this.scene.layers.slice(layer - 1) as [Node, Node];
    this.block();
    yield 1;
    this.hush();
    show(next);
    yield fadeAway(old, 1);
    this.unblock();
  }
}

const sounds = soundBank({
  ...dialogue(
    ['woman', 'man', 'loud-girl', 'loud-girl', 'boy', 'man', 'loud-girl'],
    Object.values(SAYS),
  ),
  打巴掌: effects.slap,
  钞票: effects.coin,
});

export default level({ script: NiZhenShiELe, sounds, unlisted: { title: '你真是饿了' } });
