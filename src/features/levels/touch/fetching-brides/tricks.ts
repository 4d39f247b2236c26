/** The ten ways across. Each starts at once and has brought the bride to `MEETING` after its seconds. */
import { glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { idle, run, sitOn, walk } from '../../../../people/movements/basics';
import { cheer } from '../../../../people/movements/feelings';
import type { Person } from '../../../../people/person';
import { smoke } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { CARRIED_ORDER } from './box-drag';
import { SIZE } from './couples';
import type { JieQinType } from './lines';
import art from './pictures';
import { holdingTheLead, type Street, thread } from './scene';

/** Where the bride waits, and where she lands before her groom. */
const KERB = [515, 712] as const;
const MEETING = [400, 1200] as const;
const DUST = { colour: '#c8a070', silent: true } as const;

interface Trick {
  seconds: number;
  sound?: string;
  /** May go on after the trick's seconds, to clear up. */
  play(scene: Street, bride: Person, seconds: number): Script;
}

const fly = ({ root }: Street, bride: Person, seconds: number, height: number) =>
  tween(bride)
    .jumpTo(seconds, root.at(...MEETING), height)
    .play();

/** Fixes a thing to the bride, in its own size; x and y count from her feet. */
const mount = (bride: Person, thing: Node, x: number, y: number, order = 1): Node =>
  bride.addChild(thing.set({ x, y, order, scale: 1 / SIZE, active: true }));

export const shake = (node: Node, seconds: number) =>
  tween(node)
    .by(0.05, { y: -6 })
    .by(0.05, { y: 6 })
    .repeat(Math.floor(seconds * 10))
    .start();

export const TRICKS: Record<JieQinType, Trick> = {
  GuoMaLu: {
    seconds: 2.83,
    sound: '刹车',
    *play({ root, monkey, traffic }, bride, seconds) {
      const glow = picture('红灯', art.redGlow, { x: -30, y: -4, order: 1 }).with(PopIn);
      const perched = root.put(picture('猴子2', art.monkey).addChildren(glow), 412, 440, bride);
      hide(monkey);
      traffic.isStopped = true;
      yield 0.7;
      yield tween(bride.loop(walk))
        .to(seconds - 1.1, root.at(495, 990))
        .to(0.4, root.at(...MEETING))
        .play();
      yield 0.95;
      perched.destroy();
      show(monkey);
      traffic.isStopped = false;
    },
  },
  TaDiao: {
    seconds: 1.16,
    sound: '吊钩',
    *play({ root, trolley, hook }, bride, seconds) {
      const [hanging, landed] = [root.at(690, 610), root.at(...MEETING)];
      const drop = hanging.y - landed.y;
      const move = (y: number) => tween(hook).by(seconds, { y }, 'quadIn').start();
      glide(trolley, seconds, { x: landed.x });
      glide(bride.loop(cheer).set(hanging), seconds, { x: landed.x });
      move(-drop);
      yield tween(bride).by(seconds, { y: -drop }, 'quadIn').play();
      glide(trolley, seconds, { x: hanging.x });
      move(drop);
    },
  },
  ZuanJiZuanDong: {
    seconds: 2.06,
    sound: '电锤',
    *play({ root, drill }, bride) {
      const dig = (x: number, y: number) => {
        const hole = root.put(picture('洞', art.hole).with(PopIn), x, y - 10);
        smoke(hole, DUST);
        tween(hole)
          .delay(1.6)
          .to(0.4, { opacity: 0 })
          .call(() => hole.destroy())
          .start();
      };
      hide(drill);
      const inHand = mount(bride, picture('钻机', art.drill), 50, 80);
      shake(inHand, 2);
      dig(...KERB);
      yield 0.6;
      yield glide(bride, 0.46, { scaleY: 0 }, 'quadIn');
      shake(root, 0.4);
      yield 0.4;
      dig(...MEETING);
      glide(bride.loop(cheer).set(root.at(...MEETING)), 0.4, { scaleY: SIZE }, 'backOut');
      yield 1.5;
      show(drill);
    },
  },
  GuoQiao: {
    seconds: 1,
    sound: '砌桥',
    *play(scene, bride, seconds) {
      const { root, bricks, taxi } = scene;
      hide(bricks);
      const bridge = root.put(picture('拱桥', art.bridge).with(PopIn), 510, 860, taxi);
      yield tween(bride.loop(run))
        .to(seconds * 0.4, root.at(540, 830))
        .to(seconds * 0.6, root.at(...MEETING))
        .play();
      smoke(root, { ...root.at(510, 860), ...DUST });
      bridge.destroy();
    },
  },
  FeiNiu: {
    seconds: 1.33,
    sound: '放气',
    *play(scene, bride, seconds) {
      const { root, balloonCow } = scene;
      hide(balloonCow);
      bride.set(root.at(280, 700)).starts(sitOn(230)).loop(idle);
      const cow = mount(bride, picture('飞牛', art.balloonCow), 10, 110, -1);
      smoke(cow, { lasting: true, silent: true, x: -90, y: -20, colour: '#fff' });
      yield fly(scene, bride, seconds, 380);
      root.addChild(cow.set({ x: bride.x, y: bride.y + 75 }));
      yield tween(cow.set({ scale: 1, order: CARRIED_ORDER }))
        .by(0.9, { x: 420, y: 1100, angle: 720, scale: -0.7 })
        .play();
      cow.destroy();
    },
  },
  ZhiZhu: {
    seconds: 0.83,
    sound: '蛛丝',
    *play(scene, bride, seconds) {
      hide(scene.spider);
      mount(bride, thread('蛛丝', 0xffffff, 1100).set({ anchorY: 0 }), 84, 250);
      mount(bride, picture('蜘蛛', art.spider), 84, 400, 2);
      glide(bride.loop(cheer).set({ angle: 20 }), seconds, { angle: -8 });
      yield fly(scene, bride, seconds, -90);
    },
  },
  ChengYun: {
    seconds: 0.83,
    sound: '腾云驾雾',
    *play(scene, bride, seconds) {
      hide(scene.cloud);
      mount(bride, picture('云朵', art.cloud), 0, 0);
      yield fly(scene, bride, seconds, 200);
    },
  },
  HuoJianPenSheQi: {
    seconds: 0.83,
    sound: '喷射',
    *play(scene, bride, seconds) {
      hide(scene.jetPack);
      const pack = mount(bride, picture('喷射器', art.jetPack), -64, 170, -1);
      fire(pack, { lasting: true, silent: true, x: 0, y: -44, scale: 0.7 }).node.angle = 180;
      yield fly(scene, bride.loop(cheer), seconds, 480);
    },
  },
  Gou: {
    seconds: 1.53,
    *play({ root, dog, boy }, bride) {
      const { x, y, order } = boy;
      const leap = (who: Node, seconds: number, x: number, y: number) =>
        tween(who.set({ order: CARRIED_ORDER + 1 }))
          .jumpTo(seconds, root.at(x, y), 150)
          .play();
      dog.loop('run').face('left').play('bark');
      leap(boy.loop(run).mood('shocked'), 0.6, KERB[0] + 130, KERB[1]);
      yield leap(dog, 0.6, ...KERB);
      bride.face('left').starts(sitOn(100)).loop(idle);
      tween(boy).jumpTo(0.9, { x, y }, 150).start();
      tween(bride)
        .jumpTo(0.9, root.at(...MEETING), 150)
        .start();
      yield leap(dog, 0.9, ...MEETING);
      tween(dog)
        .by(0.8, { x: -420 })
        .call(() => hide(dog))
        .start();
      boy.loop(holdingTheLead).set({ order });
    },
  },
  ChuZuChe: {
    seconds: 2.5,
    sound: '刹车',
    *play({ root, taxi, traffic }, bride) {
      const drive = (seconds: number, x: number, y: number) =>
        glide(taxi, seconds, root.at(x, y), 'sineInOut');
      traffic.isStopped = true;
      taxi.order = CARRIED_ORDER + 1;
      yield drive(0.4, 500, 900);
      yield drive(0.4, 500, 710);
      yield glide(bride, 0.3, { ...root.at(528, 770), scale: 0.42 });
      glide(bride, 0.9, root.at(528, 990), 'sineInOut');
      yield drive(0.9, 500, 930);
      glide(bride, 0.4, { scale: SIZE });
      yield tween(bride)
        .jumpTo(0.4, root.at(...MEETING), 120)
        .play();
      yield drive(0.9, 1120, 906);
      hide(taxi);
      traffic.isStopped = false;
    },
  },
};
