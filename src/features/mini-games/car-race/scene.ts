/*
 * Draws the street around the race and keeps no rules of its own. The Race owns the positions;
 * follow copies them to the nodes each frame, adding and removing car nodes as cars come and go.
 * The other methods play short effects for events that the screen reports: a tap, a catch, a
 * crash, a win. They rely on follow having run for that frame, since a crash is shown on nodes
 * that follow has made.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { glide, type Node, stopTweens, tween } from '../../../engine';
import { HERO } from '../../../people/family';
import { wearing } from '../../../people/look';
import { wave } from '../../../people/movements/basics';
import { cheer, sigh, startle } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { scarf } from '../../../people/wardrobe/accessories';
import { jacket } from '../../../people/wardrobe/modern';
import { smoke } from '../../../props/effects/clouds';
import { coins } from '../../../props/effects/coins';
import { impact } from '../../../props/effects/stars';
import { bobbing, swaying } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { group, OUTLINED, picture, text, write } from '../../../ui/build';
import art from './pictures';
import { CAR, type Car, type Race, ROAD } from './race';
import { revving } from './sounds';
import backdrops from './street.pictures';

/**
 * The result panels use the same look, so the hero stays the same person there.
 */
export const REVELLER = wearing(HERO, jacket('#e0483c'), scarf('#ffd05a'));

/**
 * In the order of the race's barriers: follow matches them by index.
 */
const DRAGONS = [
  { head: art.redHead, coil: art.redCoil },
  { head: art.goldHead, coil: art.goldCoil },
  { head: art.greenHead, coil: art.greenCoil },
];
/** Enough coils to reach the edge of the widest screen. */
const COILS = { count: 9, pitch: 46, first: 132 };
/** The sum in the bubble above the chest. It is only for show. */
const SHOWN_GOLD = Math.floor((8e9 + 1000 * Common5.earnMoneySecond) * 0.0005 * 0.03);

/** Beside the cars' lane the dragons' way is drawn shorter, so that a phone always shows their heads. */
const shownGap = (gap: number) => gap - 0.45 * Math.max(gap - CAR.halfWidth, 0);

/** A dancing dragon that faces right, with its nose at the node's place. */
function dragon({ head, coil }: (typeof DRAGONS)[number], scaleX: number): Node {
  // The coils trail to the left, from 132 to 132 + 8 * 46 = 500 behind the nose.
  const coils = Array.from({ length: COILS.count }, (_, i) => {
    const node = picture('coil', coil, { x: -COILS.first - i * COILS.pitch, y: -10 });
    // Each coil starts 0.13 seconds after the one before it, so the bobbing runs down the body as
    // a wave.
    tween(node)
      .delay(i * 0.13)
      .call(() => bobbing(node, 20, 0.45))
      .start();
    return node;
  });
  const face = swaying(picture('head', head, { x: -76, y: 14 }), 5, 0.3);
  // Reversed, so that coils nearer the head are painted over those behind, and the face over them
  // all.
  return group('dragon', { scaleX }, [...coils.reverse(), face]);
}

/** The street on new year's eve. It shows dragons and cars where the race has put them. */
export class Street {
  readonly set = sceneSet('gameBg', backdrops.street);
  readonly #hero = person('男主', REVELLER, { scale: 0.74 });
  readonly #bowl = picture('penZi', art.bowl, { anchorY: 0 });
  /**
   * Only a picture: the race does not know this car, so it cannot crash.
   */
  readonly #waiting = picture('cheZiItem', art.car, { y: ROAD.start });
  readonly #road = group('road', {}, [this.#waiting]);
  /**
   * Keyed by the car object itself, so the race must move its cars and not replace them with
   * copies.
   */
  readonly #cars = new Map<Car, Node>();
  readonly #pairs = DRAGONS.map((look) => [dragon(look, 1), dragon(look, -1)] as const);
  readonly #counter = text('passNum', '', { x: 22 }, { ...OUTLINED, size: 40, color: 0xffe45c });

  constructor(private readonly race: Race) {
    const { set } = this;
    // Road and dragons are put at the same point, which is the race's origin, so y values can be
    // copied unchanged.
    set.put(this.#road, 500, 667);
    set.put(group('dragons', {}, this.#pairs.flat()), 500, 667, this.#road);
    set.put(this.#hero.mood('happy').loop(wave), 326, 1290);
    set.put(this.#bowl, 500, 1296);
    set.put(chest(), 710, 1250);
    const packet = picture('packet', art.packet, { x: -84, scale: 0.6, angle: 12 });
    const plate = picture('counter', ui.plate, { width: 240, height: 62 });
    set.put(plate.addChildren(packet, this.#counter), 490, 150);
    this.follow();
  }

  getReady(): void {
    this.#hero.mood('happy').loop(wave);
    // The race has emptied its cars by now, so this also removes the wrecks of the last run.
    this.follow();
  }

  /** A car has left, and the next one rolls up. */
  sendOff(): void {
    Common5.playRecipe(revving);
    // With quick taps the last car may still be rolling up, and its glide would pull against the
    // new one.
    stopTweens(this.#waiting);
    this.#waiting.set({ y: ROAD.start + 70, opacity: 0 });
    glide(this.#waiting, 0.18, { y: ROAD.start, opacity: 255 }, 'quadOut');
  }

  follow(): void {
    const { barriers, cars, passCarNum, target } = this.race;
    for (const [i, { y, gap }] of barriers.entries()) {
      // An open gap of 350 is drawn as 350 - 0.45 * 314, about 209. From 36 down it is drawn as it
      // is, so noses are true where a crash counts. The left dragon has scaleX 1 and goes to -209,
      // its mirrored partner to 209.
      for (const node of this.#pairs[i] ?? []) node.set({ x: -shownGap(gap) * node.scaleX, y });
    }
    for (const [car, node] of this.#cars) {
      if (cars.includes(car)) continue;
      node.destroy();
      this.#cars.delete(car);
    }
    // Cars without a node get one here, on the first frame after they were sent.
    for (const car of cars) (this.#cars.get(car) ?? this.#addCar(car)).y = car.y;
    write(this.#counter, `${passCarNum}/${target.hongBaoNum}`);
  }

  /** The packet drops into the bowl, which swells with it. */
  catchPacket(): void {
    const bowl = this.#bowl;
    // Starts where the caught car has just vanished, at the end of the road.
    const packet = this.#road.addChild(picture('packet', art.packet, { y: ROAD.end }));
    tween(packet)
      .jumpTo(0.3, { x: 0, y: ROAD.end - 90 }, 90)
      .call(() => packet.destroy())
      .start();
    // A second catch may come during the swelling. The new movement ends at scale 1 in any case.
    stopTweens(bowl);
    tween(bowl)
      .to(0.08, { scaleX: 1.12, scaleY: 0.9 })
      .to(0.25, { scaleX: 1, scaleY: 1 }, 'backOut')
      .start();
    coins(bowl, { silent: true, scale: 0.7 });
    this.#hero.play(cheer);
  }

  crash(cars: Car[]): void {
    for (const car of cars) {
      // The node exists: the race keeps crashed cars in its list, and follow has run before this
      // call.
      const node = this.#cars.get(car) as Node;
      node.child('rush').active = false;
      // Relative to where the car was hit. The race has stopped, so follow does not pull the node
      // back.
      tween(node).by(0.4, { x: 46, y: 80, angle: 230 }, 'quadOut').start();
      impact(this.set, { x: 0, y: car.y - 40, scale: 1.4, silent: true });
      smoke(this.set, { x: 0, y: car.y, scale: 0.7, silent: true });
    }
    this.#hero.mood('shocked').loop(sigh).play(startle);
  }

  rejoice(): void {
    this.#hero.mood('laughing').loop(cheer);
  }

  #addCar(car: Car): Node {
    const node = group('car', {}, [
      picture('rush', art.rush, { y: 110 }),
      picture('body', art.car),
    ]);
    this.#cars.set(car, node);
    return this.#road.addChild(node);
  }
}

function chest(): Node {
  const style = { ...OUTLINED, size: 26 };
  // The sum is a child of the bubble and bobs with it.
  const sum = text('qian', `${Common5.getNumberChangeHanzi(SHOWN_GOLD)}`, { y: 6 }, style);
  return picture('baoXiangBtn', art.chest).addChildren(
    text('awardNum', 'x0', { x: 40, y: -40 }, style),
    bobbing(picture('qipaoNode', art.bubble, { y: 96 }).addChildren(sum), 8, 0.9),
  );
}
