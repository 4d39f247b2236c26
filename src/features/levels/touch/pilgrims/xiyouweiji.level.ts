import { glide, type Node, type Script, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { COMPLEXION } from '../../../../people/look';
import { cry, idle } from '../../../../people/movements/basics';
import { cheer, dance, sigh } from '../../../../people/movements/feelings';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { smoke } from '../../../../props/effects/clouds';
import { coins } from '../../../../props/effects/coins';
import { moneyBurst, moneyRain } from '../../../../props/effects/money';
import { hearts } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { hintList, level, type Reactions, TouchLevel } from '../shared';
import { GREAT_SAGE, PEACH, RAKES } from './cast';
import land from './land.pictures';
import { HINTS, TARGETS, type Target } from './lines';
import { roadWest } from './scene';
import { sounds } from './sounds';

/** The pilgrims are beset by zombies, and the monkey king is one of them. */
class XiYouWeiJi extends TouchLevel {
  readonly scene = roadWest();
  readonly hints = hintList(HINTS);
  override title = '用钱帮师徒渡过危机';
  override music = 'sound/关卡背景音乐';
  override goal = Object.keys(TARGETS).length;
  override endSeconds = 3;
  override speakers = [
    this.scene.master,
    this.scene.horseFace,
    this.scene.porter,
    this.scene.pig,
    this.scene.caged,
  ];

  /** Whether the monkey king is in the cage, safe from the rake. */
  wukong = false;
  rake = RAKES.wooden;

  override reactions: Reactions<this> = {
    铁笼子() {
      show(this.scene.goldCage);
    },
    沙僧头() {
      this.scene.porter.wear(wavyHair('#ff9040')).loop(dance);
    },
    苹果() {
      this.scene.master.hold(PEACH);
    },
    钉耙() {
      this.rake = RAKES.golden;
      this.scene.pig.wear(this.rake.back);
    },
    云() {
      const { sky, targets } = this.scene;
      this.sound('风');
      stopTweens(sky.cloud);
      tween(sky.cloud).by(0.7, { x: 240, opacity: -255 }, 'sineInOut').start();
      show(targets.月亮);
    },
    月亮() {
      show(this.scene.sky.palace);
      hearts(this.scene.pig, { silent: true });
    },
    丧尸悟空() {
      const { caged, goldCage, patient } = this.scene;
      this.wukong = true;
      this.hint(7);
      this.sound('关门');
      hide(goldCage);
      show(caged, patient);
      smoke(caged, { scale: 0.8, silent: true });
    },
    解药() {
      const { caged, patient, targets } = this.scene;
      this.hint(10);
      this.sound('仙气');
      hide(patient);
      show(targets.笼中悟空);
      caged.become({ complexion: COMPLEXION }).mood('tired').loop(sigh);
      smoke(caged, { colour: '#a8f0c8', silent: true });
    },
    笼中悟空() {
      const { caged, cage } = this.scene;
      caged.become(GREAT_SAGE).loop(idle);
      tween(cage).by(0.6, { x: 300, y: 500, angle: -200, opacity: -255 }).start();
      glide(caged, 0.4, { scaleX: -0.85, scaleY: 0.85 }, 'backOut');
    },
  };

  override react(node: Node): void {
    if (node.name in TARGETS) this.pay(node);
    super.react(node);
  }

  /** What all targets have in common. */
  pay(target: Node): void {
    const { set, pairs } = this.scene;
    const name = target.name as Target;
    const { hint, line } = TARGETS[name];
    const [poor, rich] = pairs[name as keyof typeof pairs] ?? [];
    hide(poor);
    show(rich);
    this.hint(hint);
    const counted = this.count(this.say(line));
    if (name === '月亮') counted(() => this.run(this.fight()));
    moneyBurst(set, { x: target.x, y: target.y, scale: 0.7 });
    coins(set, { x: target.x, y: target.y, scale: 0.6 });
  }

  /** The pig mows down all that is green. Who is caged until the last moment is spared. */
  *fight(): Script {
    const { set, pig, monkey, monkeyHandle, zombies } = this.scene;
    const { x, y } = pig;
    pig.takeOff('back').hold(this.rake.hand).mood('angry').play('打丧尸');
    tween(pig).by(0.6, { x: 60 }).delay(0.95).jumpTo(0.4, { x, y }, 30).start();
    yield 1;
    for (const zombie of this.wukong ? zombies : [monkey, ...zombies]) {
      impact(zombie);
      zombie.play('倒地');
    }
    yield 1;
    for (const gone of [monkeyHandle, ...zombies].filter(({ active }) => active)) {
      smoke(set, { x: gone.x, y: gone.y, silent: true });
      hide(gone);
    }
    pig.takeOff('hand').wear(this.rake.back);
    if (this.wukong) this.fairyComes();
    else this.mourn();
  }

  fairyComes(): void {
    const { pig, fairy } = this.scene;
    this.sound('仙气');
    hearts(pig.mood('love').loop('八戒跑步金耙'), { lasting: true, silent: true });
    glide(fairy.set({ active: true, x: 378, y: 10 }), 1, { x: -330, y: -300 });
  }

  mourn(): void {
    const { set, master, porter, pig } = this.scene;
    this.lose();
    this.sound('丧钟');
    set.put(picture('墓碑', land.grave).with(PopIn), 660, 1050);
    // He would hold the apple before his face.
    master.takeOff('farHand');
    for (const pilgrim of [master, porter, pig]) pilgrim.loop(cry);
  }

  override *ending(): Script {
    const { set, sky, master, caged, pig } = this.scene;
    this.sound('喝彩');
    glide(sky.dawn, 0.8, { opacity: 255 });
    for (const pilgrim of [master, caged, pig]) pilgrim.mood('laughing').loop(cheer);
    moneyRain(set, { lasting: true });
    yield* super.ending();
  }
}

export default level({ script: XiYouWeiJi, sounds });
