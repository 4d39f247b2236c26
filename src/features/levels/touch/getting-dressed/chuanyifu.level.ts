import { glide, type Node, random, type Script, type Tween, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { COMPLEXION } from '../../../../people/look';
import { smoke, steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { dizziness, impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { hintList, level, type Reactions, TouchLevel } from '../shared';
import { COLDEST } from './climate';
import { COVERING_NAMES, COVERINGS, type CoveringName } from './coverings';
import { FROST, LOLLY, rejoice, tremble } from './girl';
import { LINES } from './lines';
import { coldRoom } from './scene';
import { sounds } from './sounds';

const DEGREES_PER_COVERING = 5;
const HAPPY_DEGREES = 15;
const CUT_SECONDS = 1.5;

/** A girl freezes at -50℃, and wears the whole room. */
class ChuanYiFu extends TouchLevel {
  readonly scene = coldRoom();
  readonly hints = hintList(COVERING_NAMES.map((name) => COVERINGS[name].hint));
  override title = '帮她暖和起来';
  override lines = LINES;
  override logY = -590;
  override goal = COVERING_NAMES.length;
  override blocksAtEnd = false;

  curWenDu = COLDEST;
  isMaoMiZaYun = false;
  #shiver: Tween | undefined;
  #catShiver: Tween | undefined;

  override begin(): void {
    this.#complain(0);
    this.#shiver = tremble(this.scene.girl);
  }

  override reactions: Reactions<this> = {
    ...Object.fromEntries(COVERING_NAMES.map((name) => [name, () => this.putOn(name)])),
    宠物衣服node() {
      this.putOn('宠物衣服node');
      show(this.scene.catToHit, this.scene.catToCut);
      this.scene.kitten.play('bark');
    },
    *yiGuiTouchArea() {
      hide(this.scene.quiltCorner);
      this.scene.closet.doors.open();
      yield 0.2;
      show(this.scene.coverings.棉被node);
    },
    *锤子(hammer) {
      const { kitten, swungHammer, catToHit } = this.scene;
      this.voice('锤子锤');
      show(swungHammer);
      impact(kitten, { silent: true, x: 40, y: 140 });
      yield 0.4;
      this.isMaoMiZaYun = true;
      hide(swungHammer, catToHit);
      show(hammer);
      dizziness(kitten.loop('sleep'), { lasting: true });
    },
    *剪刀(scissors) {
      if (scissors.checkNode === this.scene.wall) yield* this.cutWall(scissors);
      else if (this.isMaoMiZaYun) yield* this.shaveCat(scissors);
      else yield* this.bristle(scissors);
    },
  };

  putOn(name: CoveringName): void {
    const { girl, wrap, showTemperature } = this.scene;
    wrap(name);
    this.hint(COVERING_NAMES.indexOf(name));
    this.curWenDu += DEGREES_PER_COVERING;
    showTemperature(this.curWenDu);
    if (this.curWenDu >= HAPPY_DEGREES)
      girl.mood('happy').takeOff(FROST).become({ complexion: COMPLEXION });
    this.count();
    if (!this.result) this.#complain(1 + Math.floor(random() * 3));
    this.sound('裹上');
  }

  *cutWall(scissors: Node): Script {
    const { wallScissors, wall, bricks, coverings } = this.scene;
    const side = CUT_SECONDS / 4;
    show(wallScissors);
    this.sound('剪刀');
    yield tween(wallScissors)
      .by(side, { x: 116 })
      .by(side, { y: 108, angle: 90 })
      .by(side, { x: -116, angle: 90 })
      .by(side, { y: -108, angle: 90 })
      .play();
    hide(wallScissors, wall);
    show(scissors, bricks, coverings.剪下来的墙皮);
    smoke(bricks, { scale: 0.7 });
  }

  *shaveCat(scissors: Node): Script {
    const { catScissors, catToCut, kitten, shavedKitten, coverings } = this.scene;
    show(catScissors);
    tween(catScissors).by(CUT_SECONDS, { x: 70 }).start();
    for (let snip = 0; snip < 3; snip++) {
      this.sound('剪刀');
      smoke(kitten, { colour: '#f7ae5c', scale: 0.6, silent: true });
      yield CUT_SECONDS / 3;
    }
    hide(catScissors, catToCut, kitten);
    show(scissors, shavedKitten, coverings.猫毛);
    shavedKitten.loop('sit').play('startle');
    this.#catShiver = tremble(shavedKitten);
  }

  *bristle(scissors: Node): Script {
    const { kitten, bristles } = this.scene;
    show(scissors, bristles);
    kitten.play('startle');
    this.voice('猫炸毛');
    yield 0.8;
    hide(bristles);
  }

  /** She glows like a stove, and the cat gets the warmest seat in the house. */
  override *ending(): Script {
    const { root, girl, glow, thermometer, shavedKitten } = this.scene;
    this.win(3);
    this.#shiver?.stop();
    tween(glow.set({ active: true, scale: 0 }))
      .to(0.5, { scale: 2.4 }, 'backOut')
      .by(9, { angle: 120 })
      .start();
    sweat(girl.mood('laughing').hold(LOLLY).loop(rejoice), { lasting: true });
    for (const x of [-150, 150]) steam(girl, { lasting: true, x, y: 60 });
    glide(root, 0.8, { scale: 1.3, y: 70 }, 'sineInOut');
    glide(thermometer.set({ order: 1 }), 0.8, root.at(656, 420), 'sineInOut');
    yield 0.4;
    this.#catShiver?.stop();
    shavedKitten.play('jump');
    yield tween(shavedKitten).jumpTo(0.6, root.at(500, 572), 160).play();
    hearts(shavedKitten, { lasting: true });
    tremble(shavedKitten);
  }

  #complain(line: number): void {
    const { girl } = this.scene;
    girl.speak(1.8);
    if (this.curWenDu < HAPPY_DEGREES) girl.mood(LINES[line]?.mood ?? 'sad');
    this.say(line);
  }
}

export default level({ script: ChuanYiFu, sounds });
