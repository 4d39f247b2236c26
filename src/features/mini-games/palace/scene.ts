/*
 * Builds the palace stage and directs what happens on it. A page change raises the matching
 * tablet, while a turn runs as a script that flips the tablet, flies the veil, lets the performer
 * speak and veils her again. Page, performer, tablet and speech bubble share one index, the order
 * of the beauties table. Scripts may overlap, so each performer's count of turns decides which of
 * them may put her veil back.
 */
import { Common5 } from '../../../core/common5';
import type { Script } from '../../../engine';
import { ANCIENT } from '../../../people/cast';
import type { Look } from '../../../people/look';
import { give, idle, point } from '../../../people/movements/basics';
import { clap } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { officialHat, robe } from '../../../people/wardrobe/ancient';
import { GREY_HAIR, shoes, shortHair } from '../../../people/wardrobe/basics';
import { startEffect } from '../../../props/effects/effect';
import { swell, wave } from '../../../props/effects/swarm';
import { swaying } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { after, bell, effect, speech, string } from '../../../sound';
import { picture } from '../../../ui/build';
import { pageView } from '../../../ui/scrolling';
import { SpeechBubble, speechBubbles } from '../../../ui/speech-bubble';
import { BEAUTIES } from './beauties';
import { Beauty, PAGE } from './beauty';
import backdrops from './hall.pictures';
import art from './pictures';
import { Tablet } from './tablet';

const STEWARD: Look = {
  age: 'old',
  cheeks: 'fat',
  mood: 'sly',
  wears: [shortHair(GREY_HAIR), officialHat(), robe('#2f8878', '#f4c65c'), shoes()],
};
const GREETING = '殿下万福！今儿个个都说自己最美。';
const LINE_SECONDS = 2;
/** From the turn until the veil flies, and from then until her face is free. */
const UNVEIL_SECONDS = 0.45;
const FACE_SECONDS = 0.3;
/** The first tablet's foot and the step to the next, in the backdrop's drawing. */
const RACK = { x: 386, y: 1100, pitch: 56 };

/** A clapper, and a run over the strings of a zither. */
const overture = effect(
  0.5,
  bell(820, 0.08, { ratio: 2.76 }),
  [294, 330, 392, 440, 523, 587, 659, 784].flatMap((pitch, n) =>
    after(0.3 + n * 0.06, string(pitch, 0.7, { volume: 0.5 })),
  ),
);

/** The palace's stage, and before it the hero, the steward and the rack of tablets. */
export class Hall {
  readonly set = sceneSet('hall', backdrops.hall);
  readonly #beauties = BEAUTIES.map((row, index) => new Beauty(row, index));
  readonly #tablets = BEAUTIES.map(({ tablet }) => new Tablet(tablet));
  /**
   * Field initialisers run from top to bottom, so the beauties must stand above the page view, and
   * both they and the steward above the bubbles.
   */
  readonly pageView = pageView(
    'pageView',
    PAGE,
    this.#beauties.map(({ page }) => page),
  );
  readonly #hero = person('男主', ANCIENT.HERO, { scale: 0.92 }).mood('happy');
  readonly #steward = person('总管', STEWARD, { scale: 0.82 }).face('left');
  readonly #bubbles = speechBubbles(...this.#beauties.map(({ spine }) => spine), this.#steward);

  constructor() {
    const { set } = this;
    // Centred on 620, the opening of 640 runs from 300, where the painted eaves end, to 940, about
    // where the apron begins.
    set.put(this.pageView.node, 500, 620);
    set.put(picture('valance', art.valance, { anchorY: 1 }), 500, 296, this.pageView.node);
    // One lantern for each side, both 274 from the middle at x 500.
    for (const x of [226, 774]) {
      const lantern = picture('lantern', art.lantern, { anchorY: 1 });
      swaying(set.put(lantern, x, 330, this.pageView.node), 4, 1.4);
    }
    set.put(this.#hero, 276, 1176);
    set.put(this.#steward, 704, 1176);
    for (const [i, { node }] of this.#tablets.entries()) {
      // The five tablets stand at 386, 442, 498, 554 and 610, so the middle one shares its x with
      // the rack.
      set.put(node, RACK.x + i * RACK.pitch, RACK.y);
    }
    set.put(picture('rack', art.rack, { anchorY: 0 }), 498, 1172);
    set.addChild(this.#bubbles.set({ order: 10 }));
  }

  greet(): void {
    this.#steward.play(point);
    Common5.playRecipe(speech(GREETING, 'old-woman'));
    // The steward's bubble was made after those of the beauties. They take 0 to 4, so the length
    // of the table, 5, is his.
    this.#say(BEAUTIES.length, GREETING);
  }

  /** Another page comes into view. */
  present(): void {
    const { page } = this.pageView;
    // A line still on show is cut short, since its speaker may have just gone out of view.
    this.#hush();
    // All the tablets are told, not just the chosen one, so that the one raised before sinks back.
    for (const [i, tablet] of this.#tablets.entries()) tablet.raise(i === page);
    this.#steward.play(point);
  }

  /** He turns her tablet; she unveils and performs, and after so many seconds is veiled again. */
  *perform(seconds: number): Script {
    // Read once and kept: the player may page on during the performance, and the script must still
    // finish with the same beauty and tablet.
    const { page } = this.pageView;
    const [beauty, tablet] = [this.#beauties[page] as Beauty, this.#tablets[page] as Tablet];
    // Marks this run. If her tablet is turned again, the count goes from 1 to 2; the first script
    // then wakes with 1, finds 2 and stops, leaving the veil to the second.
    const turn = ++beauty.turns;
    this.#hush();
    Common5.playRecipe(overture);
    // He makes the giving gesture once and goes on clapping until the idle loop is set again.
    this.#hero.loop(clap).play(give);
    tablet.turn(true);
    beauty.takeHem();
    yield UNVEIL_SECONDS;
    beauty.unveil();
    this.#strewPetals();
    yield FACE_SECONDS;
    this.#hero.mood('laughing');
    // If the player has paged away, she performs on without her voice or her bubble.
    if (page === this.pageView.page) {
      Common5.playRecipe(speech(beauty.row.line, beauty.row.voice));
      this.#say(page, beauty.row.line);
    }
    // The 0.75 already waited is taken off, so the whole performance lasts the given seconds. That
    // total must therefore not be less than 0.75.
    yield seconds - UNVEIL_SECONDS - FACE_SECONDS;
    // A later turn of the same tablet has taken over.
    if (turn !== beauty.turns) return;
    tablet.turn(false);
    beauty.veil();
    this.#hero.mood('happy').loop(idle);
  }

  #say(speaker: number, line: string): void {
    // Hides the other bubbles first, so that one line shows at a time.
    this.#hush();
    this.#bubbles.children[speaker]?.get(SpeechBubble)?.say(line, LINE_SECONDS);
  }

  #hush(): void {
    for (const bubble of this.#bubbles.children) bubble.get(SpeechBubble)?.hide();
  }

  #strewPetals(): void {
    startEffect(this.set, this.set.at(500, 340), {
      name: 'petals',
      from: 'top',
      swarms: [
        {
          picture: art.petal,
          count: 26,
          seconds: 1.6,
          // The sign of a picks the side and its size the distance. With a at 0.5 a petal falls
          // 120 + 65 = 185 to the right of the middle, before the sway is added.
          pose: ({ age, a, b }) => ({
            // They fall to both sides of her face.
            x: Math.sign(a) * (120 + Math.abs(a) * 130) + wave(age * 1.5 + b) * 24,
            y: -age * 580,
            scale: (1 + b * 0.3) * swell(age),
            turn: a * 400 * age,
          }),
        },
      ],
    });
  }
}
