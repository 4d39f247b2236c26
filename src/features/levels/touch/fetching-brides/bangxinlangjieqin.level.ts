import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import type { Person } from '../../../../people/person';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { level, type Reactions, TouchLevel, tappable, textHints, UNHURRIED } from '../shared';
import { BoxDrag, CARRIED_ORDER } from './box-drag';
import { COUPLES } from './couples';
import { ANSWER, type JieQinType, LINES, TIP } from './lines';
import art from './pictures';
import { groupPhoto, street } from './scene';
import { sounds } from './sounds';
import { shake, TRICKS } from './tricks';

const CARRY_OFF_SECONDS = 1;
const WALL_SECONDS = 1.5;
const PUMP_SECONDS = 2.66;
const PUMP_STROKES = 6;

/** What a drop on each area does, or false if nothing. Of two that are hit, the first counts. */
type Drops = [area: Node, drop: () => unknown][];

/** Ten brides cross a busy road to their grooms, each by another trick. */
class BangXinLangJieQin extends TouchLevel {
  readonly scene = street();
  readonly hints = textHints([TIP], [ANSWER]);
  override title = '帮十位新郎接到新娘';
  override music = '';
  override speakers = [this.scene.boy];
  override goal = COUPLES;

  /** While something plays, nothing can be moved. */
  isAction = false;
  readonly #used = new Set<JieQinType>();
  #isPumped = false;

  override begin(): void {
    const { areas, brides, monkey, drill, pump, spider, cloud, dog, boy } = this.scene;
    const { bricks, coin, machine, piggyBank, taxi } = this.scene;
    for (const bride of brides.people) {
      const drops: Drops = [
        [areas.hook, () => this.#fetch('TaDiao')],
        [areas.balloonCow, () => this.#isPumped && this.#fetch('FeiNiu')],
      ];
      this.#bind(bride, drops, () => brides.people[this.curSchedule]);
    }
    this.#bind(monkey, [[areas.light, () => this.#fetch('GuoMaLu')]]);
    this.#bind(drill, [
      [areas.bride, () => this.#fetch('ZuanJiZuanDong')],
      [areas.wall, () => this.scene.wall.active && this.run(this.#act(this.#breakWall()))],
    ]);
    this.#bind(pump, [[areas.cow, () => !this.#isPumped && this.run(this.#act(this.#pumpUp()))]]);
    this.#bind(spider, [[areas.bride, () => this.#fetch('ZhiZhu')]]);
    this.#bind(cloud, [[areas.bride, () => this.#fetch('ChengYun')]]);
    this.#bind(dog, [[boy, () => this.#fetch('Gou')]]);
    this.#bind(bricks, [[areas.road, () => this.#fetch('GuoQiao')]]);
    this.#bind(coin, [[machine, () => this.#buyJetPack()]]);
    for (const node of [piggyBank, taxi]) tappable(node, UNHURRIED);
  }

  override react(node: Node): void {
    if (!this.isAction) super.react(node);
  }

  override reactions: Reactions<this> = {
    小男孩touchArea(piggyBank) {
      const { coin, shards, boy } = this.scene;
      this.voice('存钱罐碎掉');
      hide(piggyBank);
      show(coin, shards);
      impact(shards, { silent: true });
      boy.mood('crying');
    },
    chuZuCheTouchArea1: () => this.#fetch('ChuZuChe'),
  };

  override *ending(): Script {
    this.win(3.5);
    // The boy says his last line first.
    yield 1.2;
    Common5.playRecipe(effects.applause);
    const photo = this.scene.root.addChild(groupPhoto().set({ order: 9 }));
    fadeIn(photo, 0.3);
  }

  #bind(node: Node, drops: Drops, actor = (): Node | undefined => node): void {
    node.add(BoxDrag, {
      actor,
      areas: drops.map(([area]) => area),
      isHeldOff: () => this.isAction,
      onHit: (hit) => drops.find(([area]) => area === hit)?.[1](),
    });
  }

  *#act(script: Script): Script {
    this.isAction = true;
    yield* script;
    this.isAction = false;
  }

  /** Each trick works once. */
  #fetch(type: JieQinType): void {
    if (this.#used.has(type)) return;
    this.#used.add(type);
    this.run(this.#act(this.#cross(type)));
  }

  *#cross(type: JieQinType): Script {
    const { brides, grooms } = this.scene;
    const bride = brides.people[this.curSchedule] as Person;
    const groom = grooms.people[this.curSchedule] as Person;
    const { seconds, sound, play } = TRICKS[type];
    if (sound) this.voice(sound);
    bride.loop(idle).mood('laughing').set({ order: CARRIED_ORDER });
    this.run(play(this.scene, bride, seconds));
    yield seconds;

    this.say(LINES[type]);
    groom.loop(idle).mood('laughing').carry(bride.mood('love'));
    hearts(groom.set({ order: CARRIED_ORDER }), { silent: true });
    for (const side of [brides, grooms]) side.stepUp(this.curSchedule + 1);
    this.run(this.#carryOff(groom));
    yield CARRY_OFF_SECONDS;
    this.count();
  }

  *#carryOff(groom: Person): Script {
    yield groom.runTo(-600);
    hide(groom);
  }

  *#breakWall(): Script {
    const { root, drill, wall, brokenWall, bricks } = this.scene;
    const atWork = root.put(picture('zuanJi', art.drill, { angle: 40 }), 690, 550, wall);
    this.voice('电锤');
    hide(drill);
    shake(atWork, WALL_SECONDS);
    const dust = smoke(root, { ...root.at(725, 610), lasting: true, colour: '#e8b898' });
    yield WALL_SECONDS;
    dust.stop();
    atWork.destroy();
    hide(wall);
    show(drill, brokenWall, bricks);
  }

  *#pumpUp(): Script {
    const { root, pump, cow, balloonCow } = this.scene;
    const atWork = root.put(picture('daQi', art.pump, { anchorY: 0, scaleX: -1 }), 400, 712);
    const half = PUMP_SECONDS / PUMP_STROKES / 2;
    this.#isPumped = true;
    this.sound('打气');
    hide(pump);
    tween(atWork).to(half, { scaleY: 0.7 }).to(half, { scaleY: 1 }).repeat().start();
    tween(cow).delay(half).by(half, { scaleY: 0.1, y: 8 }, 'backOut').repeat(PUMP_STROKES).start();
    yield PUMP_SECONDS;
    atWork.destroy();
    hide(cow);
    show(pump, balloonCow);
  }

  #buyJetPack(): void {
    const { coin, glass, jetPack, areas } = this.scene;
    this.sound('投币');
    hide(coin, glass);
    glide(jetPack, 0.3, { scale: 1.25 }, 'backOut');
    this.#bind(jetPack, [[areas.bride, () => this.#fetch('HuoJianPenSheQi')]]);
  }
}

export default level({ script: BangXinLangJieQin, sounds });
