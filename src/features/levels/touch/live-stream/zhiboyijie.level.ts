import { glide, type Node, type Script, tween } from '../../../../engine';
import { CccGame } from '../../../../kit/binders/ccc-game';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import type { Garment } from '../../../../people/look';
import { dance } from '../../../../people/movements/feelings';
import { smoke, stink } from '../../../../props/effects/clouds';
import type { Effect } from '../../../../props/effects/effect';
import { moneyRain } from '../../../../props/effects/money';
import { hearts } from '../../../../props/effects/signs';
import { picture } from '../../../../ui/build';
import { hintsOf, level, type Reactions, StepLevel } from '../shared';
import { OPENING, STEPS } from './lines';
import art from './pictures';
import { rentedRoom } from './scene';
import { sounds } from './sounds';
import { armUp, GRIME, MAKE_OVER } from './streamer';

/** A streamer with three followers, and a patron with fifteen rockets. */
class ZhiBoYiJie extends StepLevel {
  readonly scene = rentedRoom();
  readonly steps = STEPS;
  readonly hints = hintsOf(STEPS);
  override title = '刷火箭捧红她';
  override music = 'sound/背景音';
  override lines = [OPENING];
  override opening = 0;
  override speakers = [this.scene.streamer];
  override bubbleParent = this.scene.room;
  override endSeconds = 4;

  isViral = false;
  smell: Effect | undefined;

  override reactions: Reactions<this> = {
    头() {
      for (const her of this.bothOfHer) her.takeOff(GRIME, 'face');
      this.dress(MAKE_OVER.head);
    },
    身体() {
      for (const her of this.bothOfHer) her.takeOff('legs');
      this.dress(MAKE_OVER.body);
    },
    脚() {
      this.dress(MAKE_OVER.feet);
    },
    地板() {
      fadeIn(this.scene.floor);
    },
    墙() {
      fadeIn(this.scene.wall);
    },
    窗户() {
      const { curtain, curtainCord } = this.scene;
      show(curtain, curtainCord);
    },
    窗帘() {
      const { curtain, pairs, targets } = this.scene;
      this.sound('唰');
      show(pairs.自行车?.[0], targets.自行车);
      glide(curtain, 0.4, { scaleX: 0.16 }, 'sineInOut');
    },
    柜子() {
      const { pairs, targets } = this.scene;
      show(pairs.酒杯?.[0], targets.酒杯);
    },
    双击手机() {
      this.hush();
      this.showLiveRoom(true);
    },
    直播界面弹窗() {
      this.showLiveRoom(false);
    },
    粉丝数() {
      this.isViral = true;
      this.scene.live.goViral();
      this.scene.streamer.mood('love');
    },
    左手() {
      const { streamer, stubble, targets } = this.scene;
      this.sound('唰');
      streamer.mood('shy').loop(armUp);
      show(stubble, targets.腋下);
    },
    腋下() {
      const { stubble, blossom } = this.scene;
      this.smell?.stop();
      hide(stubble);
      show(blossom);
    },
  };

  /** In her room, and on her phone. */
  get bothOfHer() {
    return [this.scene.streamer, this.scene.live.streamer];
  }

  override react(node: Node): void {
    super.react(node);
    if (!(node.name in STEPS)) return;
    const { root, pairs } = this.scene;
    // What she was saying in the other picture.
    this.hush(this.speakers[0]);
    const [poor, rich] = pairs[node.name] ?? [];
    hide(poor);
    show(rich);
    this.sound('火箭');
    smoke(root, { x: node.x, y: node.y, colour: '#ffd8f0', scale: 0.8, silent: true });
    this.launchRocket(node.x, node.y);
  }

  launchRocket(x: number, y: number): void {
    const rocket = this.scene.root.addChild(picture('升空', art.rocket, { x, y }));
    tween(rocket)
      .by(0.9, { x: 750, y: 1300 }, 'sineIn')
      .call(() => rocket.destroy())
      .start();
  }

  dress(garments: Garment[]): void {
    for (const her of this.bothOfHer) her.wear(...garments);
  }

  /** While it is open, only its count takes a rocket. */
  showLiveRoom(isOpen: boolean): void {
    const { root, live, room, streamer } = this.scene;
    live.node.active = isOpen;
    live.followers.active = isOpen && !this.isViral;
    this.speakers = [isOpen ? live.streamer : streamer];
    // What she says there can still be read when it is closed.
    this.bubbleParent = isOpen ? root : room;
    CccGame.SpecilalShowNode = isOpen ? live.followers : null;
  }

  override counted(): void {
    if (this.curSchedule !== this.goal - 1) return;
    const { set, leftHand } = this.scene;
    show(leftHand);
    this.smell = stink(set, { ...set.at(572, 900), lasting: true, scale: 0.6 });
  }

  override *ending(): Script {
    const { set, streamer, blossom } = this.scene;
    this.win();
    this.sound('喝彩');
    hide(blossom);
    hearts(streamer.loop(dance), { lasting: true, silent: true });
    moneyRain(set, { lasting: true });
    for (let i = 0; i < 12; i++) {
      this.launchRocket(-700 + ((i * 5) % 7) * 110, -700);
      yield 0.3;
    }
  }
}

export default level({ script: ZhiBoYiJie, sounds });
