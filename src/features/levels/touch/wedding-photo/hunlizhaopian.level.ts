/*
 * Runs the wedding photo level on top of the scene. A reaction is found by its step's name, which
 * is also the name of the node the player touches or drags, so the keys here, in STEPS and in the
 * scene must agree. A reaction takes away what is wrong and puts the right thing in its place, or
 * poses the person anew. When one step is left, the groom becomes movable, and after his move the
 * ending turns the scene into a printed photo.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held, inFarHand } from '../../../../people/look';
import { idle } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { stockings } from '../../../../people/wardrobe/basics';
import { messyHair } from '../../../../people/wardrobe/hair';
import { hearts } from '../../../../props/effects/signs';
import { dialogue, effects, soundBank } from '../../../../sound';
import { sparkle } from '../../../../ui/sparkle';
import { hintsOf, level, linesOf, ProgressBar, posing, type Reactions, StepLevel } from '../shared';
import { STEPS } from './lines';
import { HOLDING, POINTING, SELFIE, SLOUCH, WAVING } from './party';
import art from './pictures';
import { PLACES, weddingPhoto } from './scene';

/** The print is cut to the group, and has a white border; in units. */
const PHOTO_WIDTH = 680;
/**
 * Added on both sides, so the print ends up 680 + 2 * 30 = 740 wide.
 */
const BORDER = 30;

/** Thirteen things are wrong with the wedding photo. */
class HunLiZhaoPian extends StepLevel {
  /**
   * Must come before the speakers, whose initialiser reads it.
   */
  readonly scene = weddingPhoto();
  readonly steps = STEPS;
  readonly hints = hintsOf(STEPS);
  override title = '拍出完美的婚礼照片';
  /**
   * The first argument of line() in STEPS is an index into this list, so the order matters: 0 is
   * the best man, 3 the bridesmaid.
   */
  override speakers = [
    this.scene.bestMan,
    this.scene.bride,
    this.scene.groom,
    this.scene.bridesmaid,
  ];
  override progressBar = new ProgressBar('完美度', Object.keys(STEPS).length);
  /**
   * Two flags, because his belly and his hand can be put right in either order and the other fault
   * has to stay.
   */
  #slouches = true;
  #points = true;

  override begin(): void {
    this.#poseBestMan();
    this.#poseBride();
    this.scene.bridesmaid.loop(posing(SELFIE));
  }

  override reactions: Reactions<this> = {
    花束() {
      sparkle(this.scene.bride.hold(inFarHand(held(art.bouquet))));
    },
    头纱() {
      const { bride, fix } = this.scene;
      sparkle(fix(bride, 'head', '戴好的头纱', 'veil', { x: -30, y: 34 }));
    },
    伴郎的脸() {
      this.scene.bestMan.mood('happy');
      Common5.playRecipe(effects.slap);
    },
    伴郎的身体() {
      this.#slouches = false;
      this.#poseBestMan();
      Common5.playRecipe(effects.snap);
    },
    伴郎的手() {
      this.#points = false;
      this.#poseBestMan();
    },
    伴娘的眼睛() {
      this.scene.bridesmaid.mood('happy');
    },
    伴娘的手() {
      this.scene.bridesmaid.takeOff('farHand').loop(posing());
    },
    新郎胸花() {
      // The groom's right corsage goes to the very spot where the best man's was, so that one is
      // hidden first. The best man gets his own back where the groom's had hung.
      const { bestMan, groom, bestMansRose, fix } = this.scene;
      hide(bestMansRose);
      sparkle(fix(groom, 'chest', '戴好的胸花', 'groomRose', { x: 18, y: 56 }));
      fix(bestMan, 'chest', '换来的胸花', 'bestManRose', { x: 20, y: 72 });
    },
    拉拉链() {
      hide(this.scene.zip);
      Common5.playRecipe(effects.tear);
    },
    剃须刀() {
      const { armpitHair, shaved, set } = this.scene;
      // Read before the set below moves the tuft: this resting place is the end of its jump, which
      // starts at the armpit.
      const { x, y } = shaved;
      // Hidden before the bride is posed, since #poseBride looks at whether it is active.
      hide(armpitHair);
      this.#poseBride();
      Common5.playRecipe(effects.scissors);
      tween(shaved.set({ active: true, ...set.at(350, 510) }))
        .jumpTo(0.5, { x, y }, 60)
        .start();
    },
    腋毛() {
      sparkle(this.scene.groom.wear(messyHair()).mood('laughing'));
    },
    手套() {
      // As with the armpit, the hair must be gone before the pose is chosen.
      hide(this.scene.legHair);
      sparkle(this.scene.bride.wear(stockings('#fff')));
      this.#poseBride();
    },
    新郎(handle) {
      const { set, bride, groom } = this.scene;
      // Takes him out of the handle and back onto the set without a visible jump: his offset
      // inside the handle is added to the handle's own position. His x in there is 0, so only y
      // needs it.
      set.addChild(groom.set({ x: handle.x, y: handle.y + groom.y }));
      tween(groom.loop(idle))
        .jumpTo(0.6, set.at(...PLACES.left), 70)
        .start();
      // She glides to the right while he jumps to the left, so the two trade places.
      glide(bride.face('left').loop(posing(HOLDING)), 0.6, set.at(...PLACES.right));
      hearts(bride.mood('love'), { lasting: true });
    },
  };

  /** The couple may change places once all else is right. */
  override counted(): void {
    // With 13 steps this lets just the count of 12 through.
    if (this.curSchedule !== this.goal - 1) return;
    const { groom, swap } = this.scene;
    // The handle's centre is half its height above the groom's feet, so at -420 / 2 = -210 inside
    // it he stands where he stood before.
    show(swap.addChildren(groom.set({ x: 0, y: -swap.height / 2 })));
    sparkle(groom.loop(fidget));
  }

  override *ending(): Script {
    const { print, photo, flash } = this.scene;
    yield 0.5;
    this.hush();
    hide(this.progressBar.node);
    show(flash);
    Common5.playRecipe(effects.scan);
    yield 0.5;
    hide(flash);
    // Narrowing the mask crops the scene instead of squeezing it. The print is then sized from the
    // photo, which leaves the border showing on four sides.
    photo.width = PHOTO_WIDTH;
    print.set({ width: PHOTO_WIDTH + 2 * BORDER, height: photo.height + 2 * BORDER });
    yield tween(print).to(1, { scale: 0.5, angle: 4 }).to(1, { scale: 0.7, angle: -2 }).play();
    this.win(3);
  }

  /** Her arm is up until armpit and glove have been dealt with. */
  #poseBride(): void {
    // Either hair is enough to keep the arm up. Once both are inactive the first argument is false
    // and just the holding pose is left. Callers hide the hair first.
    const { bride, armpitHair, legHair } = this.scene;
    bride.loop(posing((armpitHair.active || legHair.active) && WAVING, HOLDING));
  }

  #poseBestMan(): void {
    // A flag that is false drops its pose, so with both cleared he stands plainly.
    this.scene.bestMan.loop(posing(this.#slouches && SLOUCH, this.#points && POINTING));
  }
}

/**
 * The voices are listed in the order of the speakers.
 */
const sounds = soundBank(dialogue(['boy', 'loud-girl', 'man', 'woman'], linesOf(STEPS)));

export default level({ script: HunLiZhaoPian, sounds });
