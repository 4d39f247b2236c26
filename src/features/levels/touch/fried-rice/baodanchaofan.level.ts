import { Common5 } from '../../../../core/common5';
import { type Node, type Picture, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held, inFarHand } from '../../../../people/look';
import { idle } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { stamp } from '../../../../people/movements/feelings';
import { fall } from '../../../../people/movements/quarrels';
import { chopsticks } from '../../../../people/wardrobe/things';
import { stink } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { dizziness } from '../../../../props/effects/stars';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { dropIn, hintList, level, type Reactions, TouchLevel } from '../shared';
import { HARMLESS, LINES, SMELLY } from './lines';
import art from './pictures';
import { stall } from './scene';

const NAMES = Object.keys(SMELLY);
/** What comes in a dish or a tin goes into the wok without it. */
const IN_WOK: Record<string, Picture> = {
  臭米饭打开: art.米饭,
  臭鸭蛋: art.臭蛋,
  酸笋: art.酸笋1,
  鲱鱼罐头: art.臭鱼,
  猪大肠: art.肠段,
};

/** Nine things that stink make a gourmet happy. */
class BaoDanChaoFan extends TouchLevel {
  readonly scene = stall();
  readonly hints = hintList(Object.values(SMELLY));
  override title = '做一份最臭的炒饭';
  override speakers = [this.scene.gourmet];
  override bubbleParent = this.scene.bubbles;
  override goal = NAMES.length;
  override blocksAtEnd = false;

  override begin(): void {
    this.say(LINES.order);
  }

  override reactions: Reactions<this> = {
    ...Object.fromEntries(NAMES.map((name) => [name, (food: Node) => this.fry(food)])),
    ...Object.fromEntries(HARMLESS.map((name) => [name, (food: Node) => this.refuse(food)])),
    一盒米饭关() {
      Common5.playRecipe(effects.open);
      show(this.scene.oldRice);
    },
    垃圾桶() {
      const { lid, tofu } = this.scene;
      Common5.playRecipe(effects.door);
      tween(lid).by(0.3, { x: -116, y: -76, angle: 360 }, 'quadOut').start();
      show(tofu);
    },
    鞋子() {
      Common5.playRecipe(effects.fart);
      this.scene.gourmet.takeOff('feet');
      show(this.scene.insole);
    },
  };

  fry({ name }: Node): void {
    const { renwuNode, fumes, wok, neighbour } = this.scene;
    const nth = this.curSchedule + 1;
    const place = { x: ((nth % 5) - 2) * 46, y: nth < 5 ? 20 : -8 };
    this.say(nth < this.goal ? LINES.more : LINES.enough);
    const food = name as keyof typeof SMELLY;
    if (food === '牛瘪火锅') dropIn(renwuNode, art.汤, { x: 0, y: -4 }, 290).order = -1;
    else dropIn(renwuNode, IN_WOK[food] ?? art[food], place, 76).order = nth;
    fumes.set({ active: true, opacity: 100 + 17 * nth });
    if (nth % 3 === 1)
      stink(wok, { lasting: true, silent: true, x: (nth - 4) * 24, y: 40, scale: 0.7 });
    if (nth > 2) neighbour.mood(nth > 5 ? 'dizzy' : 'disgusted');
    this.hint(NAMES.indexOf(name));
    this.count();
  }

  refuse(food: Node): void {
    this.putBack(food);
    // Once he has his rice, nothing spoils his mood.
    this.say(this.result ? LINES.refusal : { ...LINES.refusal, mood: 'angry', gesture: stamp });
  }

  /** While it fries he is in heaven; the street is not. */
  override *ending(): Script {
    const { root, wok, renwuNode, fumes, gourmet, neighbour } = this.scene;
    yield 2.5;
    this.win(4.5);
    hide(renwuNode, fumes);
    const rice = wok.addChild(picture('臭蛋炒饭spine', art.friedRice, { y: 36 }));
    this.voice('炒菜');
    tween(wok).to(0.2, { angle: 9 }).to(0.4, { angle: 0 }).repeat().start();
    tween(rice).jumpTo(0.6, { x: 0, y: 36 }, 170).repeat().start();
    const plate = { ...eat, holds: inFarHand(held(art.plate)) };
    hearts(gourmet.hold(chopsticks()).mood('love').loop(plate), { lasting: true });
    stink(wok, { lasting: true, scale: 1.4 });
    root
      .put(neighbour.set({ scale: 0.76 }), 700, 760)
      .face('right')
      .loop(idle)
      .play(fall);
    dizziness(neighbour, { lasting: true });
  }
}

const sounds = soundBank(dialogue(['villain'], Object.values(LINES)));

export default level({ script: BaoDanChaoFan, sounds });
