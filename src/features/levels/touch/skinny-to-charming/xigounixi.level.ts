import type { Node, Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { idle, kneel } from '../../../../people/movements/basics';
import { flex, shiver } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { dizziness } from '../../../../props/effects/stars';
import { sparkle } from '../../../../ui/sparkle';
import { hintList, type Line, level, type Reactions, TouchLevel } from '../shared';
import { bathe, blowDry, layEgg, squat } from './acting';
import { lookOf, MUSCULAR, type Progress, WEAKLING } from './cast';
import { HINTS, SAYS, TITLE } from './lines';
import { flat, MAN_SCALE, podium } from './scene';
import { sounds } from './sounds';

/** How much wider than the doll he is at each build. */
const WIDTHS = [0.92, 0.96, 1.02, 1.12];
const SQUAT_SPEED_AFTER_TEA = 4;

/** A weakling becomes a charmer in a suit, by every means but the two that are made for it. */
class XiGouNiXi extends TouchLevel {
  readonly scene = flat();
  readonly hints = hintList(HINTS);
  override title = TITLE;
  override speakers = [this.scene.man];
  override bubbleParent = this.scene.map;
  override holdSeconds = 2;
  override shrinkSeconds = 0.2;
  override blocksAtEnd = false;

  readonly progress: Progress = { ...WEAKLING };
  isXidiji = false;
  isGouqi = false;

  override reactions: Reactions<this> = {
    苦瓜汁() {
      this.hint(0);
      this.change({ isHaveDouDou: false }, SAYS.juice);
    },
    枸杞水() {
      this.hint(1);
      this.isGouqi = true;
      this.buildUp(SAYS.tea);
    },
    手机() {
      show(this.scene.app);
    },
    关闭手机() {
      hide(this.scene.app);
    },
    *陪练放大() {
      this.hint(2);
      if (this.result) return;
      hide(this.scene.app);
      this.sound('口哨');
      yield* squat(this.scene, this.isGouqi ? SQUAT_SPEED_AFTER_TEA : 1);
      this.buildUp(SAYS.partner);
    },
    *海报(poster) {
      if (poster.checkNode !== this.scene.areas.hen) return this.refuse(poster, SAYS.notMyType);
      this.voice('母鸡下蛋');
      yield* layEgg(this.scene);
    },
    鸡蛋() {
      this.hint(3);
      this.buildUp(SAYS.egg);
    },
    紫月亮() {
      this.isXidiji = true;
      this.sound('泡泡');
      this.scene.fumes.stop();
      show(this.scene.foam);
    },
    *renwu1(man) {
      const { faxingStatus, peopleStatus } = this.progress;
      if (faxingStatus !== 'chou') return this.refuse(man);
      if (peopleStatus < MUSCULAR) return this.refuse(man, SAYS.tooWeak);
      if (!this.isXidiji) return this.refuse(man, SAYS.tooDirty);
      this.hint(4);
      this.voice('洗澡');
      yield* bathe(this.scene);
      this.change({ faxingStatus: 'shi' }, SAYS.bath);
    },
    *风扇(fan) {
      if (this.progress.faxingStatus !== 'shi') return this.refuse(fan, SAYS.notBathed);
      this.hint(5);
      this.sound('吹风');
      yield* blowDry(this.scene);
      this.change({ faxingStatus: 'gan' }, SAYS.dried);
    },
    插头() {
      const { tv, cable, suit } = this.scene;
      tv.play('on');
      show(cable, suit);
    },
    鞋子(shoes) {
      this.dress(shoes, 6, { isTuoxie: false }, SAYS.shoes);
    },
    西装拖(suit) {
      this.dress(suit, 7, { isXiZhuang: true }, SAYS.suit);
    },
    蛋白粉() {
      const { man } = this.scene;
      if (this.result) return;
      this.lose(4);
      this.say(SAYS.powder);
      this.sound('肚子叫');
      this.progress.peopleStatus = 0;
      this.peopleRefreshStatus();
      man.become({ complexion: '#c8dca0' }).starts(kneel).loop(shiver);
      dizziness(man, { lasting: true, silent: true });
    },
    哑铃(dumbbell) {
      const isMuscular = this.progress.peopleStatus === MUSCULAR;
      this.refuse(dumbbell, isMuscular ? SAYS.stillTooHeavy : SAYS.tooHeavy);
    },
  };

  override begin(): void {
    this.peopleRefreshStatus();
  }

  /** While he is away he says nothing. */
  refuse(item: Node, line?: Line): void {
    show(item);
    if (line && this.scene.renwu1.active) this.say(line);
  }

  /** Dry hair means that he has bathed, and so that he has his muscles. */
  dress(item: Node, hint: number, changes: Partial<Progress>, line: Line): void {
    const { faxingStatus } = this.progress;
    if (faxingStatus === 'gan') {
      this.hint(hint);
      this.change(changes, line);
    } else this.refuse(item, faxingStatus === 'shi' ? SAYS.stillWet : SAYS.notBathed);
  }

  buildUp(line: Line): void {
    const { man } = this.scene;
    this.change({ peopleStatus: this.progress.peopleStatus + 1 }, line);
    if (this.result) return;
    smoke(man, { y: 140, scale: 0.6 });
    man.loop(idle).play(flex);
  }

  change(changes: Partial<Progress>, line: Line): void {
    Object.assign(this.progress, changes);
    this.peopleRefreshStatus();
    sparkle(this.scene.renwu1, 'isTuoxie' in changes ? 0 : 0.5);
    this.say(line);
  }

  peopleRefreshStatus(): void {
    const { peopleStatus, isXiZhuang, isTuoxie, isHaveDouDou } = this.progress;
    this.scene.man.become(lookOf(this.progress)).scaleX = MAN_SCALE * (WIDTHS[peopleStatus] ?? 1);
    if (isXiZhuang && !isTuoxie && !isHaveDouDou && this.decide('won')) this.run(this.ending());
  }

  override *ending(): Script {
    const { map, man, renwu1, app } = this.scene;
    yield 3;
    man.loop(flex);
    this.say(SAYS.boast);
    yield 3;
    this.hush();
    this.voice('结尾动效音');
    hide(renwu1, app);
    map.set({ x: 0, y: 0 }).addChild(podium());
    this.win(5);
  }
}

export default level({ script: XiGouNiXi, sounds });
