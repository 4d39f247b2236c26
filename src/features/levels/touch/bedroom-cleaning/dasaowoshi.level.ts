import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Movement } from '../../../../people/movement';
import { idle, stand } from '../../../../people/movements/basics';
import { mopUp, sweep } from '../../../../people/movements/chores';
import { cheer, clap } from '../../../../people/movements/feelings';
import { apron, slippers } from '../../../../people/wardrobe/modern';
import { smoke, spray } from '../../../../props/effects/clouds';
import { twinkling } from '../../../../props/idling';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { sparkle } from '../../../../ui/sparkle';
import { hintList, level, type Reactions, TouchLevel } from '../shared';
import attic from './attic.pictures';
import { HINTS, LINES } from './lines';
import art from './pictures';
import { bedroom } from './scene';

const CHORE_SECONDS = 1.6;
/** Units for each chore; ten of them bring her under the trapdoor. */
const MOTHER_STEP = 22;

/** Eleven chores before her mother comes. Nothing goes without slippers and apron. */
class DaSaoWoShi extends TouchLevel {
  readonly scene = bedroom();
  readonly hints = hintList(HINTS);
  override title = '开学前打扫好卧室';
  override music = '';
  override lines = LINES;
  override speakers = [this.scene.girl];
  override opening = 0;
  override goal = HINTS.length;
  /** The names of the moves that were accepted. */
  readonly done = new Set<string>();

  override react(node: Node): void {
    const isDress = node.name === '拖鞋' || node.name === '围裙';
    if (isDress || (this.done.has('拖鞋') && this.done.has('围裙'))) super.react(node);
    else {
      this.putBack(node);
      this.say(this.done.has('拖鞋') ? 4 : 2);
    }
  }

  override reactions: Reactions<this> = {
    *拖鞋({ name }) {
      const { root, girl } = this.scene;
      const { x, y } = girl;
      this.done.add(name);
      this.hush();
      root.put(girl.wear(slippers('#f890b4')).starts(stand).loop(idle), 450, 1078);
      const middle = { x: girl.x, y: girl.y };
      yield this.blocking(tween(girl.set({ x, y })).jumpTo(0.5, middle, 90).play());
      this.step(0, 1);
    },
    围裙({ name }) {
      this.done.add(name);
      this.scene.girl.wear(apron('#f8d060'));
      this.step(1, 3);
    },
    点击被子() {
      Common5.playRecipe(effects.swoosh);
      hide(this.scene.heap);
      show(this.scene.folded.with(PopIn));
      this.step(2, 5);
    },
    打开盖子({ name }) {
      this.done.add(name);
      this.scene.machine.door.open();
    },
    衣服1: (piece) => this.load(piece),
    衣服2: (piece) => this.load(piece),
    *扫把() {
      yield* this.work(sweep);
      hide(this.scene.floor.shells);
      this.step(4, 7);
    },
    *喷雾机({ name }) {
      const { floor } = this.scene;
      yield this.blocking(spray(floor.stain, { y: 40 }).over);
      show(floor.foam);
      this.done.add(name);
      this.hint(5);
      this.count();
    },
    *拖把(mop) {
      const { stain, foam } = this.scene.floor;
      yield* this.work(mopUp);
      if (this.done.has('喷雾机')) {
        hide(stain, foam);
        this.step(6, 8);
      } else {
        this.putBack(mop);
        this.say(9);
      }
    },
    下滑抽屉() {
      this.scene.chest.upper.open();
      show(this.scene.tape);
    },
    *胶带() {
      const { crack, leak } = this.scene;
      Common5.playRecipe(effects.tear);
      crack.addChild(picture('贴好的胶带', art.贴好的胶带).with(PopIn));
      yield this.blocking(0.5);
      leak.stop();
      this.step(7, 10);
    },
    地上垃圾2: (litter) => this.throwAway(litter),
    地上垃圾3: (litter) => this.throwAway(litter),
    *抹布() {
      const { computer, dust, power } = this.scene;
      const cloth = dust.addChild(picture('抹布animation', art.抹布));
      tween(cloth).to(0.15, { x: 40 }).to(0.15, { x: -40 }).repeat().start();
      yield this.blocking(1);
      hide(dust);
      show(power);
      sparkle(computer);
      this.step(9, 12);
    },
    点击电脑主机() {
      show(this.scene.screen);
    },
    学习资料() {
      hide(this.scene.screen, this.scene.file);
      this.step(10, 13);
    },
  };

  step(hint: number, line: number): void {
    this.hint(hint);
    this.count(this.say(line));
    // The room brightens, and her mother comes a step nearer.
    const { grime, mother } = this.scene;
    glide(grime, 0.6, { opacity: 255 * (1 - (this.curSchedule + 1) / this.goal) });
    tween(mother).by(0.4, { x: MOTHER_STEP }).start();
  }

  *work(chore: Movement): Script {
    this.scene.girl.loop(chore);
    Common5.playRecipe(effects.swoosh);
    yield this.blocking(CHORE_SECONDS);
    this.scene.girl.loop(idle);
  }

  load(piece: Node): void {
    const { machine } = this.scene;
    if (!this.done.has('打开盖子')) {
      this.putBack(piece);
      return;
    }
    this.done.add(piece.name);
    machine.inside.put(picture('洗的衣服', art[piece.name as '衣服1'], { scale: 0.6 }));
    Common5.playRecipe(effects.drop);
    if (!this.done.has('衣服1') || !this.done.has('衣服2')) return;
    machine.door.shut();
    machine.loop('wash');
    this.step(3, 6);
  }

  throwAway({ name }: Node): void {
    this.done.add(name);
    if (!this.done.has('地上垃圾2') || !this.done.has('地上垃圾3')) {
      this.say(11);
      return;
    }
    show(this.scene.binLitter);
    hide(this.scene.boxes);
    this.step(8, 11);
  }

  override *ending(): Script {
    const { root, girl, mother, grime } = this.scene;
    hide(grime);
    girl.loop(cheer);
    root.put(mother.takeOff('hand').face('left').mood('shocked').loop(clap), 670, 1080);
    smoke(mother, { scale: 0.6 });
    root.addChild(picture('奖状', attic.award, root.at(396, 330)).with(PopIn));
    for (const [i, x] of [250, 620, 740, 560, 260, 320].entries()) {
      twinkling(root.addChild(picture('闪光', art.闪光, root.at(x, 420 + i * 100))), 0.4 + i / 12);
    }
    yield this.say(14);
    this.win(0);
  }
}

export default level({ script: DaSaoWoShi, sounds: soundBank(dialogue(['loud-girl'], LINES)) });
