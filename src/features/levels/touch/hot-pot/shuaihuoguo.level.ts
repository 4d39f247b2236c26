import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, stand } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { startle } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { dizziness, impact } from '../../../../props/effects/stars';
import { splash } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { type Act, dropIn, hintList, level, type Reactions, TouchLevel } from '../shared';
import foods from './foods.pictures';
import { FOOD_NAMES, FOODS, type Food, LINES } from './lines';
import art from './pictures';
import { parlour } from './scene';

/** The pot fills in rows from the back, in units. */
const HEAP = { columns: 5, step: 52, top: 62, rowStep: 22, size: 84 };

/** Fifteen things of the household pass for food. The one real potato has to be sliced first. */
class ShuaiHuoGuo extends TouchLevel {
  readonly scene = parlour();
  readonly hints = hintList(Object.values(FOODS));
  override title = '找出15样菜涮火锅';
  override music = '';
  override lines = LINES;
  override speakers = [this.scene.dad];
  override opening = 0;
  override goal = FOOD_NAMES.length;

  override react(node: Node): void {
    if (FOOD_NAMES.includes(node.name as Food)) this.#cook(node.name as Food);
    super.react(node);
  }

  override reactions: Reactions<this> = {
    黄瓜片() {
      this.scene.mum.mood('shocked');
    },
    小孩头发() {
      this.scene.boy.mood('sad').play(cry);
    },
    门把() {
      this.scene.pantry.leaf.open();
      show(this.scene.vatSwipe);
    },
    缸口() {
      const { leaves, lotusRoot } = this.scene;
      tween(leaves).by(0.15, { y: 70 }, 'quadOut').by(0.3, { y: -70 }, 'quadIn').start();
      splash(leaves);
      show(lotusRoot);
    },
    柜门() {
      this.scene.cabinet.doors.open();
    },
    冰箱门() {
      this.scene.cooler.door.open();
    },
    刀({ checkNode: box }) {
      hide(box);
      return box && this.#cuts[box.name]?.call(this, box);
    },
    *土豆() {
      const { pot, dad } = this.scene;
      this.decide('lost');
      const refusal = this.say(2);
      dropIn(pot, foods.土豆, { x: 0, y: 60 }, 130);
      dad.play(startle);
      dizziness(dad, { lasting: true });
      yield refusal;
      this.lose();
    },
  };

  /** What the knife does, by the area that it hit. */
  readonly #cuts: Record<string, (this: ShuaiHuoGuo, box: Node) => Act> = {
    *猪box(box) {
      yield* this.#chop(box, '存钱敲碎罐音效');
      hide(this.scene.piggy);
      show(this.scene.shards, this.scene.brain);
    },
    *墙壁裂纹box(box) {
      yield* this.#chop(box, '劈开');
      show(this.scene.wallHole, this.scene.mushrooms);
    },
    *地面裂纹box(box) {
      yield* this.#chop(box, '劈开');
      show(this.scene.floorHole, this.scene.potato, this.scene.potatoBox);
    },
    土豆box() {
      this.sound('切片');
      hide(this.scene.potato);
      show(this.scene.knife, this.scene.slices);
    },
  };

  override *ending(): Script {
    const { set, dad, mum, boy, pot } = this.scene;
    set.stand(mum.starts(stand), 738, 1196).face('left').mood('laughing').loop(eat);
    set.stand(boy, 620, 950).mood('love').loop(eat);
    dad.loop(eat);
    hearts(pot, { lasting: true, silent: true });
    yield this.say(3);
    this.win();
  }

  #cook(food: Food): void {
    const nth = this.curSchedule;
    const row = Math.floor(nth / HEAP.columns);
    const x = (((nth * 2) % HEAP.columns) - 2) * HEAP.step + (row - 1) * 10;
    dropIn(this.scene.pot, foods[food], { x, y: HEAP.top - row * HEAP.rowStep }, HEAP.size);
    this.hint(FOOD_NAMES.indexOf(food));
    this.count();
    if (!this.result) this.say(1);
  }

  *#chop({ x, y }: Node, sound: string): Script {
    const { set, knife } = this.scene;
    const blade = set.addChild(picture('挥刀', art.刀, { x: x + 70, y: y + 30, anchorX: 1 }));
    this.sound(sound);
    yield glide(blade.set({ angle: -60 }), 0.1, { angle: 15 }, 'quadIn');
    impact(set, { x, y, silent: true });
    yield 0.45;
    blade.destroy();
    show(knife);
  }
}

const sounds = soundBank({
  ...dialogue(['man'], LINES),
  存钱敲碎罐音效: effects.shatter,
  劈开: effects.stones,
  切片: effects.scissors,
});

export default level({ script: ShuaiHuoGuo, sounds });
