/*
 * Runs the level in which dragged things turn into a jet. Each reaction bears the name of a thing
 * or area in the scene and answers its drop or swipe, mostly by speaking a line, crediting a hint
 * and showing a part on the plane. The rod and the car paint also set two flags, in either order.
 * Handing over the baton reads both flags, fixes the result and plays the launch, which ends in a
 * flight, a broken wing or a fire on deck. Radar, cable and deck paint earn hints but have no
 * influence on the ending.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { Common } from '../../../../kit/level';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import { idle, point, shakeHead, wave } from '../../../../people/movements/basics';
import { cheer, sigh } from '../../../../people/movements/feelings';
import { dirt } from '../../../../people/wardrobe/accessories';
import { smoke, steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { impact } from '../../../../props/effects/stars';
import { effects, lines, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { hintsOf, level, linesOf, type Reactions, TouchLevel } from '../shared';
import { STEPS, WRONG_ANSWERS } from './lines';
import art from './pictures';
import { harbour } from './scene';

const STEALTH_GREY = 0x8890b0;

/** A village builds a jet from what it has. Rod and car paint decide whether it flies. */
class GongYeDaMoDi extends TouchLevel {
  readonly scene = harbour();
  readonly hints = hintsOf(STEPS);
  override title = '用村里的东西造大飞机';
  override music = '';
  override logY = -586;
  /** The car's paint is on the plane. */
  success1 = false;
  /** The rod is in its wing. */
  success2 = false;

  override reactions: Reactions<this> = {
    油漆({ checkNode }) {
      const { baton, newDeck, plane, rod, shovel, carPaint, man } = this.scene;
      // The baton appears wherever the paint lands, so the launch can be tried after the wrong
      // choice too.
      show(baton);
      Common5.playRecipe(effects.spray);
      // The can accepts three areas. The strip before the plane and the deck itself both count as
      // painting the deck; just the area on the plane is the mistake.
      if (checkNode !== this.scene.areas.onPlane) {
        this.step('油漆');
        fadeIn(newDeck, 0.6);
      } else {
        show(plane.blotches);
        // Without rod, shovel and car paint, a flag that is still false stays false, and the
        // launch ends in a loss.
        hide(rod, shovel, carPaint);
        Common.SpeTip = WRONG_ANSWERS.shopPaint;
        man.mood('shocked').play(shakeHead);
      }
    },
    在天空的飞机() {
      const { plane, areas } = this.scene;
      this.step('在天空的飞机');
      // The drop areas for the plane's body, its tail and the man's hand start hidden, as they
      // have no use before the plane stands on the deck.
      show(plane.node, ...Object.values(areas));
      smoke(plane.node, { scale: 1.5 });
    },
    鱼竿() {
      this.step('鱼竿');
      this.success2 = true;
      this.scene.angler.mood('shocked');
      this.#fit('spar');
    },
    铲子() {
      // Scraping earns no hint of its own, because the text of step 油漆2 covers both the shovel and
      // the paint it yields.
      Common5.playRecipe(effects.drill);
      redraw(this.scene.car, art.秃汽车);
      show(this.scene.carPaint);
    },
    油漆2() {
      const { plane } = this.scene;
      // Without the rod the line is still spoken but the hint is withheld. The flag below is set
      // regardless, so a rod fitted later still leads to a win.
      this.step('油漆2', this.success2);
      this.success1 = true;
      if (!this.success2) Common.SpeTip = WRONG_ANSWERS.paintBeforeRod;
      for (const part of [plane.body, plane.wing]) glide(part, 0.6, { tint: STEALTH_GREY });
    },
    雷达() {
      this.step('雷达');
      this.#fit('radar');
    },
    店门() {
      Common5.playRecipe(effects.door);
      show(this.scene.cable);
      glide(this.scene.shutter, 0.4, { scaleY: 0.08 });
    },
    钢筋() {
      this.step('钢筋');
      this.#fit('cable');
    },
    *指挥棒() {
      const { man } = this.scene;
      // The result must be fixed before determine() runs, since that method reads this.result to
      // choose the ending.
      this.decide(this.success1 && this.success2 ? 'won' : 'lost');
      man.hold(held(art.指挥棒)).mood('determined').loop(wave);
      yield this.step('指挥棒');
      this.#blowAway(this.scene.camera);
      man.loop(point);
      yield* this.determine();
    },
  };

  step(name: keyof typeof STEPS, earnsHint = true) {
    // The hint's number is the position of the name among the keys of STEPS: 油漆 gives 0, 油漆2 gives
    // 3, 指挥棒 gives 6. Reordering STEPS therefore renumbers the hints.
    if (earnsHint) this.hint(Object.keys(STEPS).indexOf(name));
    return this.say(STEPS[name].line);
  }

  /** The launch. */
  *determine(): Script {
    const { root, plane, man, angler } = this.scene;
    const jet = plane.node.set({ order: 1 });
    // The cable is a child of the plane and would otherwise fly along with it.
    hide(plane.cable);
    this.voice('飞机起飞');
    steam(jet, { lasting: true, silent: true, x: -200 });
    // With car paint the jet climbs from (436, 1010) to (500, 560). Without it, it just slides 34
    // to the right along the deck and burns there.
    const climb = this.success1
      ? { ...root.at(500, 560), angle: 20, scale: 0.9 }
      : root.at(470, 1010);
    yield glide(jet, 1, climb, 'quadIn');
    if (this.result === 'won') {
      this.win(3);
      man.mood('laughing').loop(cheer);
      // The climb ended at angle 20, so 380 adds one full turn, a looping. This glide is not
      // yielded: the script ends while the jet is still flying.
      glide(jet, 2.6, { ...root.at(560, 270), angle: 380, scale: 0.7 }, 'sineInOut');
      return;
    }
    this.lose(3);
    man.mood('crying').loop(idle).play(sigh);
    angler.mood('shocked');
    // A loss with car paint on the plane means that the rod is missing, so here the wing gives way
    // in the air.
    if (this.success1) {
      this.voice('飞机断裂坠落');
      // The wing moves from the plane to the root, so that it falls on its own path, in front of
      // the jet. Its fall takes 1.2 against the jet's yielded 1, so the impact comes just before
      // it lands.
      const wing = root.addChild(plane.wing.set({ ...root.at(480, 600), order: 2 }));
      glide(wing, 1.2, { ...root.at(340, 1136), angle: 370 }, 'quadIn');
      yield glide(jet, 1, { ...root.at(430, 990), angle: -14 }, 'quadIn');
    } else this.voice('飞机爆炸');
    impact(jet, { scale: 2.4, silent: true });
    for (const x of [-110, 0, 110]) fire(jet, { lasting: true, silent: true, x });
    // Tinting part by part also reaches a wing that has already left the plane.
    for (const part of [plane.body, plane.wing, plane.blotches]) part.tint = 0x48404c;
    man.wear(dirt());
  }

  /** The blast of the engine takes a thing along, and out of the picture. */
  #blowAway(thing: Node): void {
    const { root } = this.scene;
    // A clone does the flying and is destroyed after the jump, while the original is merely
    // hidden. The target x of 1080 lies beyond the backdrop, which is 1000 wide.
    const loose = root.addChild(thing.clone().set({ name: '吹飞', order: 1 }));
    hide(thing);
    tween(loose)
      .jumpTo(1.1, root.at(1080, 520), 240)
      .call(() => loose.destroy())
      .start();
    // A second tween of the same length turns the clone by 900 degrees, two and a half times,
    // during the jump.
    tween(loose).by(1.1, { angle: -900 }).start();
  }

  /**
   * The three parts are built into the plane from the start but hidden, so fitting one means
   * showing it. The dragged thing itself is a separate node.
   */
  #fit(part: 'spar' | 'radar' | 'cable'): void {
    const node = this.scene.plane[part];
    show(node);
    sparkle(node);
    Common5.playRecipe(effects.screw);
  }
}

/**
 * The narrator's lines are taken from STEPS, so a changed text needs no second edit here. The
 * three further keys are the names that determine() passes to voice().
 */
const sounds = soundBank({
  ...lines('narrator', ...linesOf(STEPS).map(({ str }) => str)),
  飞机起飞: effects.engine,
  飞机断裂坠落: effects.fall,
  飞机爆炸: effects.explosion,
});

export default level({ script: GongYeDaMoDi, sounds });
