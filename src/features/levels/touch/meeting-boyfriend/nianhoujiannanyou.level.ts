import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, idle, kneel, walk } from '../../../../people/movements/basics';
import { exercise } from '../../../../people/movements/chores';
import { fidget, shiver, startle } from '../../../../people/movements/feelings';
import { dress, pumps, stockings } from '../../../../people/wardrobe/basics';
import { bob, messyHair, wavyHair } from '../../../../people/wardrobe/hair';
import { smoke, steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { twinkling } from '../../../../props/idling';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture, redraw } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { hintList, level, pinTo, type Reactions, TouchLevel } from '../shared';
import { GRIME, SHORTS } from './couple';
import farm from './farm.pictures';
import { HINTS, LINES } from './lines';
import art from './pictures';
import { farmRoom } from './scene';

const STEPS = Object.keys(HINTS);
const TRAPS = ['丝袜脱', '脱毛膏', '直板夹'];
const SINGED = 0x6c5450;
const STOCKINGS = stockings('#4a4054');
const UNDER_SHORTS = { ...SHORTS, dyes: { ...SHORTS.dyes, ...STOCKINGS.dyes } };

/** Nine things make her ready for him, and three spoil all. The player says when the door opens. */
class NianHouJianNanYou extends TouchLevel {
  readonly scene = farmRoom();
  readonly hints = hintList(Object.values(HINTS));
  override title = '打扮好了再给男友开门';
  override music = '';
  override lines = LINES;
  override speakers: Node[] = [this.scene.knocker];
  override opening = 0;
  readonly done = new Set<string>();

  override react(node: Node): void {
    this.note(node.name);
    super.react(node);
    if (TRAPS.includes(node.name)) this.scene.girl.mood('crying').play(startle);
  }

  override reactions: Reactions<this> = {
    洗发水() {
      Common5.playRecipe(effects.bubbles);
      this.scene.smell.stop();
      this.doHair();
    },
    假发() {
      if (this.done.has('脱毛膏') || this.done.has('直板夹')) this.dropWig();
      else this.doHair();
    },
    脱毛膏() {
      Common5.playRecipe(effects.tear);
      this.doHair();
    },
    直板夹() {
      Common5.playRecipe(effects.fry);
      steam(this.scene.girl, { lasting: true, y: 340, colour: '#585058', scale: 0.6 });
      this.doHair();
    },
    *面膜() {
      const { girl, spots } = this.scene;
      const mask = pinTo(girl, 'head', picture('面膜敷脸', art.面膜, { x: 12, y: -12 }));
      yield glide(mask, 2, { opacity: 0 });
      hide(mask, spots);
      sparkle(girl.mood('happy'));
    },
    *绳子() {
      const { girl, reading } = this.scene;
      sweat(girl);
      yield girl.play(exercise);
      smoke(girl.become({ body: 'plain' }));
      redraw(reading, farm.slim);
    },
    开盖() {
      this.scene.machine.door.open();
      show(this.scene.drum);
    },
    外套脱1: () => this.wash(),
    外套脱2: () => this.wash(),
    窗帘() {
      const { girl } = this.scene;
      if (this.done.has('地上丝袜')) girl.wear(STOCKINGS);
      else girl.takeOff('legs');
      smoke(girl.wear(dress('#f8d048'), pumps('#f8d048')), { scale: 1.3 });
    },
    赶鸡() {
      Common5.playRecipe(effects.hen);
      tween(this.scene.hen).by(0.4, { x: 60, y: 90, opacity: -255 }).start();
      show(this.scene.egg);
    },
    鸡蛋() {
      Common5.playRecipe(effects.sparkle);
      sparkle(this.scene.girl.takeOff(GRIME));
    },
    剪刀() {
      const { girl, armpit, wool } = this.scene;
      Common5.playRecipe(effects.scissors);
      hide(armpit);
      show(wool);
      girl.loop(fidget);
    },
    开柜子() {
      this.scene.cabinet.doors.open();
      show(this.scene.needles);
    },
    毛线针() {
      hide(this.scene.wool);
      show(this.scene.stockings);
      smoke(this.scene.stockings, { scale: 0.6 });
    },
    地上丝袜() {
      sparkle(this.scene.girl.wear(this.done.has('窗帘') ? STOCKINGS : UNDER_SHORTS));
      Common5.playRecipe(effects.sparkle);
    },
    丝袜脱() {
      Common5.playRecipe(effects.rope);
      pinTo(this.scene.girl, 'head', picture('套头的丝袜', art.套头的丝袜, { y: 14 }));
    },
    开门: () => this.determine(),
  };

  note(name: string): void {
    this.done.add(name);
    if (STEPS.includes(name)) this.hint(STEPS.indexOf(name));
  }

  /** What a trap did to it stays. */
  doHair(): void {
    const { girl } = this.scene;
    smoke(girl, { y: 300, scale: 0.8 });
    if (this.done.has('脱毛膏')) girl.takeOff('hair');
    else if (this.done.has('直板夹')) girl.wear(messyHair('#2c2428'));
    else girl.wear(this.done.has('假发') ? wavyHair('#a8603c') : bob('#6e4a44'));
  }

  /** A bald head gives it no hold, a smoking one singes it. It slips to the floor. */
  dropWig(): void {
    const { root, girl } = this.scene;
    const wig = root.put(picture('滑落的假发', art.假发), 486, 800, girl);
    if (!this.done.has('脱毛膏')) {
      smoke(girl, { y: 300, scale: 0.6 });
      wig.tint = SINGED;
    }
    tween(wig).delay(0.5).jumpTo(0.7, root.at(610, 1250), 60).start();
    tween(wig).delay(0.5).to(0.7, { angle: -100 }).start();
  }

  wash(): void {
    const { machine } = this.scene;
    Common5.playRecipe(effects.drop);
    if (!this.done.has('外套脱1') || !this.done.has('外套脱2')) return;
    machine.door.shut();
    machine.loop('wash');
    this.note('洗衣服');
  }

  *determine(): Script {
    const { root, entrance, knocker, boyfriend, girl } = this.scene;
    const isReady =
      STEPS.every((name) => this.done.has(name)) && !TRAPS.some((name) => this.done.has(name));
    this.decide(isReady ? 'won' : 'lost');
    yield 1;
    hide(knocker);
    entrance.open();
    show(boyfriend);
    this.speakers = [boyfriend];
    boyfriend.loop(walk);
    glide(boyfriend, 1, { ...root.at(676, 884), scaleX: -1.35, scaleY: 1.35 });
    yield 1;
    girl.loop(fidget);
    boyfriend
      .mood(isReady ? 'love' : 'shocked')
      .loop(idle)
      .play(isReady ? kneel : startle);
    yield 1;
    if (isReady) {
      for (const lover of [boyfriend, girl.mood('shy')]) hearts(lover, { lasting: true });
      for (const [i, x] of [282, 644, 734].entries()) {
        twinkling(
          root.put(picture('烟花', farm.firework, { scale: 0.7 }), x, 296 + i * 28),
          0.3 + i / 10,
        );
      }
    } else {
      boyfriend.loop(shiver);
      girl.loop(cry);
    }
    yield this.say(isReady ? 1 : 2);
    if (isReady) this.win(0);
    else this.lose(0);
  }
}

const sounds = soundBank(dialogue(['man'], LINES));

export default level({ script: NianHouJianNanYou, sounds });
