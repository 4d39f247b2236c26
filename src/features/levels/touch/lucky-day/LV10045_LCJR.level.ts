import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script } from '../../../../engine';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { clap, startle } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { Level, type Line, level, type Reactions, tappable, textHints, UNHURRIED } from '../shared';
import type { Pose } from './couple';
import type { Gap } from './gap';
import { ANSWER, CALLS, TIP } from './lines';
import { weddingHall } from './scene';
import { sounds } from './sounds';

const PREPARATIONS = ['curtain', 'parents', 'couplet', 'candles', 'carpet', 'wall'] as const;

interface Bow {
  /** How the couple must stand. Nobody has to turn them for the first bow. */
  from?: Pose;
  pose: Pose;
  call: Line;
}
const BOWS: readonly Bow[] = [
  { pose: 'yibai', call: CALLS.firstBow },
  { from: 'erbaidaiji', pose: 'erbai', call: CALLS.secondBow },
  { from: 'duibaidaiji', pose: 'duibai', call: CALLS.thirdBow },
];

/** A candle is lit only from so near, in units. */
const WICK_REACH = 50;

const isInside = (area: Node, tile: Node) => Common5.checkContainsNode(area, tile);

/** A wedding hall is built from characters; then the couple bow three times. */
class LV10045 extends Level {
  readonly scene = weddingHall((tile) => this.react(tile));
  readonly hints = textHints([TIP], [ANSWER]);
  override speakers = [this.scene.matchmaker];
  override holdSeconds = 2;
  override waitsForBubble = true;
  override reportsEntry = false;
  override reportsStay = false;
  readonly #prepared = new Set<(typeof PREPARATIONS)[number]>();
  #bows = 0;

  /** Each runs at any release of its tile, which then still lies where it was let go. */
  override reactions: Reactions<this> = {
    *hua(tile) {
      const { gaps, areas, hall } = this.scene;
      if (gaps.curtain.isFilled || !areas.curtain.some((area) => isInside(area, tile))) return;
      gaps.curtain.fill();
      hide(gaps.curtain.node);
      yield fadeIn(hall.curtain, 1);
      this.#finish('curtain');
    },
    *tang(tile) {
      const { gaps, hall } = this.scene;
      if (!this.#completes(gaps.chairs, tile)) return;
      this.run(this.#announce(CALLS.parents));
      yield 1;
      hide(gaps.chairs[0]?.node);
      for (const parent of hall.parents) fadeIn(parent, 1);
      yield 1;
      hide(gaps.chairs[1]?.node);
      show(...hall.seats);
      this.#finish('parents');
    },
    er(tile) {
      this.#joinCouplet(this.scene.gaps.ear, tile);
    },
    guan(tile) {
      this.#joinCouplet(this.scene.gaps.pass, tile);
    },
    xi(tile) {
      const { gaps, areas } = this.scene;
      if (gaps.scroll.node.active && gaps.scroll.takes(tile)) this.run(this.#mendCouplet());
      if (isInside(areas.wall, tile)) this.run(this.#addHappiness());
    },
    *huo(tile) {
      const { gaps, hall } = this.scene;
      if (!this.#completes(gaps.candles, tile, WICK_REACH)) return;
      hide(...gaps.candles.map(({ node }) => node));
      yield fadeIn(hall.flames, 1);
      this.#finish('candles');
    },
    *ji(tile) {
      const { gaps, areas, hall, couple } = this.scene;
      if (gaps.floor.isFilled || !isInside(areas.floor, tile)) return;
      gaps.floor.fill();
      this.run(this.#announce(CALLS.carpet));
      yield 0.5;
      hide(gaps.floor.node);
      show(...hall.cushions, hall.openLeaf);
      fadeIn(couple.node, 1);
      yield fadeIn(hall.carpet, 1);
      this.#finish('carpet');
    },
    *bai(tile) {
      const { couple } = this.scene;
      const number = this.#bows;
      const bow = BOWS[number];
      if (!bow || !this.#isPrepared || !isInside(couple.node, tile)) return;
      if (bow.from && couple.pose !== bow.from) return;
      Common5.playEffectCustom(this.bundle, 'sound/succ');
      yield 0.5;
      couple.take(bow.pose);
      this.say(bow.call);
      yield 2.6;
      // The same bow may have been asked for twice.
      if (this.#bows !== number) return;
      this.#bows++;
      if (this.#bows > 1) return;
      couple.take('daiji');
      tappable(couple.node, UNHURRIED);
    },
    xinlang() {
      const { couple } = this.scene;
      const from = BOWS[this.#bows]?.from;
      if (from && couple.pose !== from) couple.take(from);
    },
    shui(tile) {
      this.#joinChamber(this.scene.gaps.water, tile);
    },
    tong(tile) {
      this.#joinChamber(this.scene.gaps.same, tile);
    },
  };

  get #isPrepared(): boolean {
    return this.#prepared.size === PREPARATIONS.length;
  }

  /** The matchmaker beams for as long as she calls out; then she worries about what is still missing. */
  *#announce(call: Line): Script {
    const { matchmaker } = this.scene;
    matchmaker.mood('happy');
    yield this.say(call);
    if (!this.#isPrepared) matchmaker.mood('worried');
  }

  /** Fills those of the gaps that the tile is near. True if that was the last of them. */
  #completes(gaps: readonly Gap[], tile: Node, reach?: number): boolean {
    const hit = gaps.filter((gap) => gap.takes(tile, reach));
    for (const gap of hit) gap.fill();
    return hit.length > 0 && gaps.every((gap) => gap.isFilled);
  }

  #joinCouplet(half: Gap, tile: Node): void {
    const { gaps, hall, matchmaker } = this.scene;
    if (!this.#completes([half], tile) || !gaps.ear.isFilled || !gaps.pass.isFilled) return;
    hide(gaps.ear.node, gaps.pass.node);
    fadeIn(hall.funeralCouplet, 1);
    show(gaps.scroll.node);
    matchmaker.mood('shocked').play(startle);
  }

  *#mendCouplet(): Script {
    const { gaps, hall } = this.scene;
    gaps.scroll.fill();
    hide(gaps.scroll.node, hall.funeralCouplet);
    this.#finish('couplet');
    yield 0.5;
    fadeIn(hall.weddingCouplet, 3);
    yield* this.#announce(CALLS.couplet);
  }

  *#addHappiness(): Script {
    const { gaps, hall } = this.scene;
    const [next, ...others] = gaps.wall.filter((gap) => !gap.isFilled);
    if (!next) return;
    fadeIn(next.fill(), 1);
    if (others.length > 0) return;
    yield 0.5;
    Common5.playEffectCustom(this.bundle, 'sound/succ');
    for (const { node } of gaps.wall) glide(node, 1, { opacity: 0 });
    yield fadeIn(hall.doubleHappiness, 1);
    this.#finish('wall');
  }

  #finish(preparation: (typeof PREPARATIONS)[number]): void {
    this.#prepared.add(preparation);
    if (this.#isPrepared) this.scene.matchmaker.mood('happy').loop(idle);
  }

  #joinChamber(half: Gap, tile: Node): void {
    const { water, same } = this.scene.gaps;
    if (this.#bows < BOWS.length || !this.#completes([half], tile)) return;
    if (water.isFilled && same.isFilled) this.run(this.#seeThemOff());
  }

  *#seeThemOff(): Script {
    const { gaps, hall, couple, matchmaker, set } = this.scene;
    this.decide('won');
    hide(gaps.water.node, gaps.same.node);
    show(hall.chamber);
    set.area('洞房的路', 490, 560, 310, 270).with(AboveBubbles);
    this.say(CALLS.chamber);
    for (const guest of [matchmaker, ...hall.parents]) guest.mood('laughing').loop(clap);
    yield 1;
    hide(hall.doorPlate, hall.chamber);
    couple.leave();
    glide(couple.node, 2.5, { ...set.at(732, 744), scale: 0.55, opacity: 0 });
    glide(hall.openLeaf, 2.5, { opacity: 0 });
    yield fadeIn(hall.shutDoor, 2.5);
    hearts(hall.shutDoor, { lasting: true, x: 0, y: 40 });
    this.win(1);
  }
}

export default level({ script: LV10045, sounds });
