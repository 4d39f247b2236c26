import { Common5 } from '../../../../core/common5';
import { type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { cry, idle, run } from '../../../../people/movements/basics';
import { exercise } from '../../../../people/movements/chores';
import { cheer, dance } from '../../../../people/movements/feelings';
import { dress, pumps } from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture, redraw } from '../../../../ui/build';
import { hintList, level, pinTo, type Reactions, TouchLevel } from '../shared';
import { HINTS, LINES } from './lines';
import art from './pictures';
import { flat, PLUMP } from './scene';

const CLOTHES = '脱掉的衣服和裤子2';
const CHANGES = ['face', 'legs', 'arms', 'body', 'head', 'hair'] as const;
const EXERCISE_SECONDS = 3;

/** Six changes, and she fits into the dress. Steak and scissors are not for her. */
class JianFeiJi extends TouchLevel {
  readonly scene = flat();
  readonly hints = hintList(HINTS);
  override title = '帮她减肥成功';
  override speakers = [this.scene.woman];
  override waitsForBubble = true;
  isTuoYifu = false;
  readonly done = new Set<(typeof CHANGES)[number]>();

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
      for (const layer of [slices, this.scene.spots]) tween(layer).to(2, { opacity: 0 }).start();
    },
    地上沙袋: () => this.train('legs', 2, run),
    水桶: () => this.train('arms', 3, { ...cheer, holds: held(art.水桶) }),
    *瑜伽垫卷(roll) {
      if (!this.done.has('legs') || !this.done.has('arms')) return this.refuse(roll, 'bodyRefused');
      show(this.scene.mat);
      yield* this.train('body', 4, exercise);
      hide(this.scene.mat);
    },
    *梳子小() {
      const { woman } = this.scene;
      const comb = pinTo(woman, 'head', picture('梳子', art.梳子小, { x: -70, y: 50, angle: 60 }));
      this.done.add('hair');
      this.hint(5);
      yield tween(comb).by(0.25, { y: -70 }).by(0.25, { y: 70 }).repeat(5).play();
      hide(comb);
      if (this.result !== 'lost') woman.wear(wavyHair('#6e4a44'));
      this.remark('hair');
    },
    西蓝花() {
      this.done.add('head');
      this.hint(6);
      this.remark('head');
      Common5.playRecipe(effects.eat);
      smoke(this.scene.woman.become({ cheeks: 'plain' }), { y: 260, silent: true });
    },
    牛肉({ checkNode }) {
      const { woman, husky } = this.scene;
      if (checkNode?.name === 'toubucheck') {
        this.say(LINES.steak);
        smoke(woman.become(PLUMP).loop(cry), { scale: 1.4 });
        this.lose(2);
      } else hearts(husky.loop('eat'));
    },
    剪刀2({ checkNode }) {
      const { woman, curtain, cloth } = this.scene;
      if (checkNode === curtain) {
        redraw(curtain, art.剪掉的窗帘2);
        show(cloth);
      } else {
        this.say(LINES.bald);
        woman.takeOff('hair').loop(cry);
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
      const { woman } = this.scene;
      if (!CHANGES.every((change) => this.done.has(change)))
        return this.refuse(gown, 'dressRefused');
      this.decide('won');
      this.hint(7);
      hearts(woman.takeOff('legs').wear(dress('#58b8a0'), pumps('#58b8a0')).loop(dance), {
        lasting: true,
      });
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
    smoke(woman.become({ [part]: 'plain' }).loop(idle));
    this.remark(part);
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
