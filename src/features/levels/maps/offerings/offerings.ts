/*
 * Runs the offerings map, where things are dragged into a lit basin and turn up in the underworld.
 * Tapped areas uncover hidden props, and the lighter sets `#flames`, the state on which every
 * offering depends. A valid drop goes through `findOnChaDian`, and `found` then sends off the
 * ghost and makes the fire flare. The film is a side path that wins one more offering, the ox's
 * pass.
 */
import { glide, type Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { cheer, dance, startle } from '../../../../people/movements/feelings';
import type { Effect } from '../../../../props/effects/effect';
import { fire } from '../../../../props/effects/fire';
import { hearts } from '../../../../props/effects/signs';
import { picture } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  fadeAway,
  mapHints,
  type Props,
  popUp,
  ZhaoCha,
} from '../shared';
import { deliver } from './deliveries';
import { DANCE_SECONDS, LINES, NAMES, type Name, RECORD } from './record';
import { twoWorlds } from './scene';

const TIP =
  '火盆要先点着：把打火机丢进去。\n窗帘后面有动静，点开看看。\n爷爷用得上的，都往火盆里拖。';
/** The scale of the flames: as they burn by themselves, and for a while after each offering. */
const FLAMES = { xiaohuo: 1.5, dahuo: 2.8 };
const FLARE_SECONDS = 1.2;
/** How long the ox gazes at the cow, and how long his pass then falls. */
const OX_SECONDS = { gaze: 2, fall: 0.4 };

/** Grandpa has more spirit money than he can spend, and wants things in its place. */
export abstract class Offerings extends ZhaoCha<Name> {
  readonly gameInfo = RECORD;
  /**
   * Has to stay above the fields that read `this.stage` while they are being set up, such as
   * `speakers` and `props`.
   */
  readonly stage = twoWorlds();
  readonly hints = mapHints(TIP, twoWorlds, (stage, pen) => {
    // Work on the stage passed in here, not on `this.stage`, where these things are still hidden
    // from the player.
    hide(stage.chuangLian, stage.niuTouYingZi);
    show(stage.huJiao, stage.zhiQian, stage.guiChaiZheng);
    stage.yiGui.doors.startOpen();
    pen.drag(stage.daHuoJi, stage.huoPen);
    pen.drag(stage.jiLuPian, stage.niuTou);
    pen.note('圈出的都拖进火盆', 560, 1290);
  });
  override title = '给爷爷烧点实在的';
  /**
   * The order matters: lines in the record name their speaker by index, 0 for the grandfather and
   * 1 for the ox.
   */
  override speakers = [this.stage.grandpa, this.stage.niuTou];
  /**
   * Counts down by the price of each find; the ten prices together make 50,000, so it ends at 0.
   */
  override counter: CounterRule = { title: '功德币：', direction: -1, unit: '亿', start: 50_000 };
  /** Once the basin is lit. */
  #flames: Effect | undefined;

  override begin(): void {
    this.talk(LINES.opening);
  }

  override areas: Areas<this> = {
    chuangHuTouchArea() {
      // The shadow belongs to the closed curtain and has to go with it.
      hide(this.stage.chuangLian, this.stage.niuTouYingZi);
      popUp(this.stage.huJiao);
      this.stage.grandson.play(startle);
      this.talk(LINES.share);
      this.sound('拉窗帘');
    },
    yiGuiTouchArea() {
      this.stage.yiGui.doors.open();
      popUp(this.stage.zhiQian);
    },
    chouTiTouchArea() {
      this.stage.chest.lower.open();
      popUp(this.stage.fangChanZheng);
    },
  };

  /**
   * Keyed by node name. The decoys have no touch area and just answer with a refusal, while the
   * offerings are generated from the record. As those are spread in last, one that shared a name
   * with an entry above would replace it.
   */
  override props: Props<this, Name> = {
    daHuoJi: { touchArea: this.stage.huoPenTouchArea, callFunction: () => this.#light() },
    jiLuPian: {
      touchArea: this.stage.windowArea,
      // The tap that opens the window switches its area off, so this reads as "the window is
      // open".
      when: () => this.stage.windowArea.isTouchOff,
      callFunction: () => this.#charmTheOx(),
    },
    yan: { missed: () => this.talk(LINES.yan) },
    fangChanZheng: { missed: () => this.talk(LINES.fangChanZheng) },
    kaFei: { missed: () => this.talk(LINES.kaFei) },
    ...Object.fromEntries(
      NAMES.map((name) => [RECORD.ChaNode[name].bindNodeName, this.#offering(name)]),
    ),
  };

  override *found(name: Name): Script {
    // A second picture with the same icon, so the flight to the underworld is independent of the
    // item. `run` does not hold up the flare below.
    this.run(deliver(this.stage, name, picture(`${name}Ghost`, this.item(name).childIcon)));
    if (name === 'YinXiang') this.run(this.#dance());
    this.#flames?.node.set({ scale: FLAMES.dahuo });
    yield FLARE_SECONDS;
    this.#flames?.node.set({ scale: FLAMES.xiaohuo });
  }

  override ending(): void {
    this.stage.grandpa.mood('laughing').loop(dance);
    this.stage.grandson.loop(cheer);
    this.celebrate();
  }

  #offering(name: Name): Props<this, Name>[string] {
    const { huoPen, huoPenTouchArea } = this.stage;
    return {
      touchArea: huoPenTouchArea,
      // Read at the moment of the drop. These rules are built before the basin is lit, so a plain
      // value here would stay false.
      when: () => !!this.#flames,
      missed: () => {
        // With the fire burning, a drop that misses is passed over in silence.
        if (!this.#flames) this.talk(LINES.unlit);
      },
      callFunction: () => {
        // Its icon sets off from the fire.
        this.item(name).set({ x: huoPen.x, y: huoPen.y });
        this.findOnChaDian(name);
      },
    };
  }

  #light(): void {
    this.voice('爆燃');
    this.#flames = fire(this.stage.huoPen, { lasting: true, y: 30, scale: FLAMES.xiaohuo });
    this.stage.grandson.mood('happy');
  }

  /** The music cuts off his thanks, which have just begun. */
  *#dance(): Script {
    yield;
    this.voice('广场舞');
    this.stage.grandpa.loop(dance);
    yield DANCE_SECONDS;
    // If the level was won during the 7 seconds, `ending` has already set him dancing, and idling
    // would stop that.
    if (!this.result) this.stage.grandpa.loop(idle);
  }

  /** The ox runs after the cow on the cover, and loses his pass. */
  *#charmTheOx(): Script {
    const { niuTou, oxInLove, guiChaiZheng } = this.stage;
    show(oxInLove);
    hearts(oxInLove, { silent: true, lasting: true });
    this.talk(LINES.spring);
    yield OX_SECONDS.gaze;
    // Without this the plain ox would still stand there after the lovestruck one has faded.
    hide(niuTou);
    fadeAway(oxInLove, OX_SECONDS.fall);
    // The resting place must be read before the next line moves the pass to the ox.
    const { x, y } = guiChaiZheng;
    guiChaiZheng.set({ x: niuTou.x, y: niuTou.y, scale: 0, active: true });
    // Not waited for, so the pass grows and falls while the ox fades, both within 0.4 s.
    glide(guiChaiZheng, OX_SECONDS.fall, { x, y, scale: 1 });
  }
}
