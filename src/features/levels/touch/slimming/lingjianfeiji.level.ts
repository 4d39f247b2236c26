import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import { fixedTo, held, inFarHand } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cry, idle, run, stand } from '../../../../people/movements/basics';
import { eat, pushUps } from '../../../../people/movements/chores';
import { cheer, clap, dance } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import {
  bun,
  dress,
  pumps,
  shoes,
  shortHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture, redraw } from '../../../../ui/build';
import { hintList, level, pinTo, type Reactions, TouchLevel } from '../shared';
import { HINTS, LINES } from './lines';
import art from './pictures';
import { flat, PLUMP, SHORT_HAIR } from './scene';

const GREEN = '#2fa898';
const LONG_HAIR = wavyHair('#6e4a44');
const CLOTHES = '脱掉的衣服和裤子2';
const CHANGES = ['face', 'legs', 'arms', 'body', 'head', 'hair'] as const;
type Change = (typeof CHANGES)[number];
const EXERCISE_SECONDS = 3;
/** Where the puff is in which a part of her changes. Her face stays free. */
const CHANGE_HEIGHTS = { legs: 50, arms: 150, body: 130 };

/** Six changes, and she fits into the dress. Steak and scissors are not for her. */
class JianFeiJi extends TouchLevel {
  readonly scene = flat();
  readonly hints = hintList(HINTS);
  override title = '帮她减肥成功';
  override speakers = [this.scene.woman];
  override waitsForBubble = true;
  isTuoYifu = false;
  readonly done = new Set<Change>();

  override begin(): void {
    this.say(LINES.opening);
  }

  override react(node: Node): void {
    const isItem = node.checkNode !== undefined && node.name !== CLOTHES;
    if (isItem && !this.isTuoYifu) this.refuse(node, 'notYet');
    else super.react(node);
  }

  override reactions: Reactions<this> = {
    [CLOTHES]() {
      this.isTuoYifu = true;
      this.hint(0);
      this.say(LINES.undressed);
    },
    冰箱门() {
      this.scene.cooler.door.open();
    },
    抽屉() {
      this.scene.chest.upper.open();
      show(this.scene.comb);
    },
    *黄瓜() {
      const slices = pinTo(this.scene.woman, 'head', picture('黄瓜片', art.黄瓜片));
      this.done.add('face');
      this.hint(1);
      yield 2;
      this.remark('face');
      for (const layer of [slices, this.scene.spots]) glide(layer, 2, { opacity: 0 });
    },
    *地上沙袋() {
      const weights = fixedTo('shin', art.绑腿沙袋);
      this.scene.woman.wear(weights);
      yield* this.train('legs', 2, run);
      this.scene.woman.takeOff(weights);
    },
    水桶: () => this.train('arms', 3, { ...cheer, holds: held(art.水桶) }),
    *瑜伽垫卷(roll) {
      if (!this.done.has('legs') || !this.done.has('arms')) return this.refuse(roll, 'bodyRefused');
      show(this.scene.mat);
      yield* this.train('body', 4, pushUps);
      hide(this.scene.mat);
    },
    *梳子小() {
      const { woman } = this.scene;
      const comb = pinTo(woman, 'head', picture('梳子', art.梳子小, { x: -70, y: 50, angle: 60 }));
      this.done.add('hair');
      this.hint(5);
      yield tween(comb).by(0.25, { y: -70 }).by(0.25, { y: 70 }).repeat(5).play();
      hide(comb);
      if (this.result !== 'lost') woman.wear(LONG_HAIR);
      this.remark('hair');
    },
    西蓝花() {
      const { woman } = this.scene;
      this.done.add('head');
      this.hint(6);
      this.remark('head');
      Common5.playRecipe(effects.eat);
      // The comb may still be at work.
      if (this.done.has('hair')) woman.wear(LONG_HAIR);
      woman.become({ cheeks: 'plain' }).play({ ...eat, holds: inFarHand(held(art.西蓝花)) });
    },
    牛肉({ checkNode }) {
      const { root, woman, husky, bone } = this.scene;
      if (checkNode?.name === 'toubucheck') {
        this.say(LINES.steak);
        show(bone);
        smoke(woman.become(PLUMP).wear(SHORT_HAIR).starts(stand).loop(cry), { y: 140 });
        this.lose(2);
      } else {
        root.put(picture('狗的牛肉', art.牛肉), 640, 1070, husky);
        hearts(husky.loop('eat'));
      }
    },
    剪刀2({ checkNode }) {
      const { woman, curtain, cloth } = this.scene;
      if (checkNode === curtain) {
        redraw(curtain, art.剪掉的窗帘2);
        show(cloth);
      } else {
        this.say(LINES.bald);
        woman.takeOff('hair').starts(stand).loop(cry);
        this.lose(3);
      }
      Common5.playRecipe(effects.scissors);
    },
    线团() {
      hide(this.scene.cloth);
      show(this.scene.dress);
      smoke(this.scene.dress);
    },
    *小衣服(gown) {
      if (!CHANGES.every((change) => this.done.has(change)))
        return this.refuse(gown, 'dressRefused');
      this.decide('won');
      this.hint(7);
      this.#goDancing();
      yield this.say(LINES.dress);
      this.win(1);
    },
  };

  *train(part: 'legs' | 'arms' | 'body', hint: number, movement: Movement): Script {
    const { woman } = this.scene;
    const drops = sweat(woman.loop(movement), { lasting: true });
    this.hint(hint);
    yield EXERCISE_SECONDS;
    drops.stop();
    if (this.result) return;
    this.done.add(part);
    woman
      .become({ [part]: 'plain' })
      .starts(stand)
      .loop(idle);
    smoke(woman, { y: CHANGE_HEIGHTS[part], scale: 0.8 });
    this.remark(part);
  }

  /** The evening that all this was for. */
  #goDancing(): void {
    const { root, woman, husky } = this.scene;
    // Comb and cucumber may still be at work on her.
    hide(...woman.children);
    const ball = root.addChild(picture('舞会', art.舞会, { order: -4 }));
    fadeIn(ball, 0.3);
    const place = (x: number) => ({ ...root.at(x, 930), order: -3, scale: 0.72 });
    root.addChildren(
      person(
        '男客人',
        { wears: [shortHair(), suit('#4468a8'), trousers('#4468a8'), shoes()] },
        place(250),
      ).loop(clap),
      person(
        '女客人',
        { woman: true, wears: [bun(), dress('#f8b040'), pumps('#e8605c')] },
        place(740),
      )
        .face('left')
        .loop(clap),
    );
    husky.set({ ...root.at(690, 1210), order: -3 }).loop('sit');
    pinTo(husky, 'head', picture('领结', art.领结, { y: -44 }));
    woman
      .set({ ...root.at(450, 1170), order: -2, scale: 1.4 })
      .takeOff('legs')
      .wear(LONG_HAIR, dress(GREEN), fixedTo('skirt', art.圆点), pumps('#ffd860'))
      .loop(dance);
    hearts(woman, { lasting: true });
  }

  /** Once the level is decided, her last words stand. */
  remark(which: keyof typeof LINES): void {
    if (!this.result) this.say(LINES[which]);
  }

  refuse(item: Node, why: keyof typeof LINES): void {
    this.putBack(item);
    this.remark(why);
  }
}

const sounds = soundBank(dialogue(['woman'], Object.values(LINES)));

export default level({ script: JianFeiJi, sounds });
