/*
 * Runs the bedroom puzzle up to a win or a loss. A finished gesture reaches react(), which lets
 * the base class handle the node, ticks off its hint and adds to the count. When the count reaches
 * COLD_STEP, #freeze() starts a countdown beside the normal play; covering the wife sets
 * #isCovered and ends it, otherwise #kickHimOut() loses the level. Lights that go out share one
 * dusk layer, which #dim() darkens step by step.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { COMPLEXION } from '../../../../people/look';
import { shiver } from '../../../../people/movements/feelings';
import { smoke, spray } from '../../../../props/effects/clouds';
import { hearts, sleep } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { hintList, level, ProgressBar, pinTo, posing, type Reactions, TouchLevel } from '../shared';
import { ARM_OUT, kickOut, LEGS_APART } from './couple';
import { HINT_OF, HINTS, LINES } from './lines';
import art from './pictures';
import { bedroom } from './scene';
import { sounds } from './sounds';

/** She gets cold at this step, and bears it for so long once she has said so. */
const COLD_STEP = 4;
const PATIENCE_SECONDS = 6;
/** The opacity that the night gains with each light that goes out. */
const DIMMING = 18;

/** Eleven things keep the wife awake, and one of them won't wait. */
class WanAnBaoBei extends TouchLevel {
  readonly scene = bedroom();
  readonly hints = hintList(HINTS);
  override goal = HINTS.length;
  override lines = LINES;
  /**
   * Field initialisers run from top to bottom, so scene has to stay above this line. The wife is
   * speaker 0 and the husband 1, as in the dialogue voices.
   */
  override speakers = [this.scene.wife, this.scene.husband];
  override opening = 0;
  override music = 'sound/背景音';
  override endSeconds = 3;
  readonly #anger = new ProgressBar('怒气', PATIENCE_SECONDS, { tint: 0xf0483c });
  #isCovered = false;
  #snores = true;

  override reactions: Reactions<this> = {
    遥控器() {
      this.scene.tv.play('off');
      this.scene.tvNoise.stop();
      this.#dim();
    },
    手机() {
      show(this.scene.video);
      Common5.playRecipe(effects.drums);
    },
    视频弹窗() {
      this.scene.husband.loop(posing(LEGS_APART));
    },
    上滑人物男() {
      const { sleeper, feet, head } = this.scene;
      // The spots turn back with the sleeper; left at 180, they would be upside down once he is at
      // 0.
      for (const node of [sleeper, head, ...feet]) glide(node, 0.5, { angle: 0 }, 'backOut');
      this.changeMusic('sound/打呼');
    },
    猫() {
      show(this.scene.sleepingCat);
      Common5.playRecipe(effects.cat);
    },
    被子() {
      // The flag lets the countdown stop at its next tick; the lines below undo the cold colour
      // and the shiver that #freeze() gave her.
      this.#isCovered = true;
      show(this.scene.cover);
      this.scene.wife.become({ complexion: COMPLEXION }).loop(posing(ARM_OUT));
      this.say(2);
    },
    电蚊拍() {
      const { mosquito } = this.scene;
      impact(mosquito);
      smoke(mosquito, { scale: 0.5, silent: true });
      tween(mosquito.set({ tint: 0x303030 }))
        .by(0.8, { y: -200, angle: 360, opacity: -255 }, 'quadIn')
        .start();
    },
    台灯亮光() {
      hide(this.scene.light);
      this.#dim();
    },
    夹子() {
      this.#snores = false;
      Common5.stopMusic();
      this.changeMusic('sound/背景音');
      this.scene.snores.stop();
      pinTo(
        this.scene.husband,
        'head',
        picture('夹住的鼻子', art.clip, { x: 19, y: 2, scale: 0.62 }),
      );
      Common5.playRecipe(effects.snap);
    },
    关闭窗帘() {
      const { neon, blind, rail } = this.scene.window;
      // The rail moves for the same 0.4 s, from 386 to 570, so it and the neon are hidden only
      // when the blind is down.
      tween(blind)
        .to(0.4, { scaleY: 1 })
        .call(() => hide(neon, rail))
        .start();
      tween(rail).by(0.4, { y: 184 }).start();
      Common5.playRecipe(effects.swoosh);
      this.#dim();
    },
    香水(bottle) {
      this.#perfume(bottle);
      show(this.scene.secondPerfume);
    },
    香水2(bottle) {
      this.#perfume(bottle);
    },
    翻猫窝() {
      hide(this.scene.hiddenBone);
      show(this.scene.bone);
    },
    骨头() {
      const { wife, teeth, grinding } = this.scene;
      hide(teeth, grinding);
      pinTo(wife, 'head', picture('叼着的骨头', art.bone, { x: 17, y: -40, angle: 6, scale: 0.8 }));
      this.say(4);
    },
  };

  override onLoad(): void {
    super.onLoad();
    this.node.addChild(this.#anger.node.set({ active: false }));
  }

  override react(node: Node): void {
    // Once the game is decided, a dragged thing goes back and has no effect.
    if (this.result) {
      this.putBack(node);
      return;
    }
    super.react(node);
    const hint = HINT_OF[node.name];
    if (hint === undefined) return;
    this.hint(hint);
    this.count()(() => {
      // Equality, not >=, so that later steps don't start the cold again.
      if (this.curSchedule === COLD_STEP) this.run(this.#freeze());
    });
  }

  override *ending(): Script {
    const { wife, goodNight, set } = this.scene;
    sleep(wife.mood('sleeping'), { lasting: true, silent: true });
    hearts(set, { ...set.at(560, 560), lasting: true });
    show(goodNight);
    this.#dim();
    yield* super.ending();
  }

  /**
   * The quilt appears only after her complaint has been spoken. The check follows each one-second
   * wait: covered after 2.5 s, she is found warm at 3, and covering her within the sixth second
   * still saves the level.
   */
  *#freeze(): Script {
    const { wife, quilt } = this.scene;
    wife.become({ complexion: '#cfe4ff' }).loop(shiver);
    yield this.say(1);
    show(this.#anger.node, quilt);
    for (let seconds = 1; seconds <= PATIENCE_SECONDS; seconds++) {
      yield 1;
      if (this.#isCovered) return hide(this.#anger.node);
      this.#anger.show(seconds, PATIENCE_SECONDS);
      Common5.playRecipe(effects.tick);
    }
    yield* this.#kickHimOut();
  }

  *#kickHimOut(): Script {
    const { wife, husband, sleeper, snores, set, video } = this.scene;
    // Decided before the animation, so that gestures during it change nothing; lose() follows when
    // he has landed.
    this.decide('lost');
    hide(video);
    this.say(3);
    wife.become({ complexion: '#ffb8a8' }).play(kickOut);
    yield 1;
    this.voice('踢飞');
    impact(set, { ...set.at(600, 860), scale: 1.6 });
    snores.stop();
    // A snoring husband doesn't wake up from it.
    husband.mood(this.#snores ? 'sleeping' : 'shocked');
    const floor = set.at(540, 1190);
    tween(sleeper.set({ order: 1 }))
      .jumpTo(0.9, floor, 320)
      .start();
    // 810 is two full turns and 90, so he ends up lying crosswise whether he started at 180 or at
    // 0.
    glide(sleeper, 0.9, { angle: 810 });
    yield 1;
    impact(set, floor);
    husband.mood('dizzy');
    this.lose();
  }

  /**
   * The bottle's checkNode is the foot it was dropped on; without one nothing happens. The
   * position goes through world coordinates because the foot sits inside the sleeper, which may be
   * turned. The blossom joins the foot's parent, since a child of the foot would vanish when the
   * foot is hidden.
   */
  #perfume({ checkNode: foot }: Node): void {
    const { set } = this.scene;
    if (!foot) return;
    const { x, y } = foot.toWorld();
    spray(set, { ...set.fromWorld(x - 50, y), colour: '#f8b0d8' });
    foot.parent?.addChild(picture('花香', art.blossom, { x: foot.x + 6 }));
    hide(foot);
  }

  /**
   * The television, the lamp, the blind and the ending add 18 each, 72 in all.
   */
  #dim(): void {
    this.scene.dusk.opacity += DIMMING;
  }
}

export default level({ script: WanAnBaoBei, sounds });
