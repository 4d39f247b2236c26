import { ui } from '../../../../core/pictures';
import { Component, type Node, type Picture } from '../../../../engine';
import { held, type Look } from '../../../../people/look';
import { person } from '../../../../people/person';
import { cap } from '../../../../people/wardrobe/accessories';
import { shoes, shortHair, shorts, tee } from '../../../../people/wardrobe/basics';
import { dog } from '../../../../props/animals/dog';
import { hearts } from '../../../../props/effects/signs';
import { swaying } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { posing } from '../shared';
import { CARRIED_ORDER } from './box-drag';
import { brideLook, couples, groomLook } from './couples';
import art from './pictures';
import backdrops from './street.pictures';
import { traffic } from './traffic';

const BOY: Look = {
  age: 'child',
  wears: [shortHair(), cap('#4a9ae8'), tee('#ffd05a'), shorts('#4a6aa8'), shoes(), held(art.lead)],
};

export const holdingTheLead = posing({ near: [60, -20], twist: 18 });

/** A straight line that hangs from its node; as long as its `height`. */
export const thread = (name: string, tint: number, height: number) =>
  picture(name, ui.white, { width: 4, height, anchorY: 1, tint });

/** On the crane's cable, which reaches from the trolley to the hook. */
class Cable extends Component {
  hook!: Node;

  override update(): void {
    const { x, y } = this.hook;
    this.node.set({ height: Math.hypot(x, y), angle: (Math.atan2(x, -y) * 180) / Math.PI });
  }
}

export function street() {
  const root = sceneSet('背景', backdrops.street);
  const put = (name: string, shown: Picture, x: number, y: number, inFrontOf?: Node) =>
    root.put(picture(name, shown), x, y, inFrontOf);

  const light = put('红绿灯', art.trafficLight, 335, 560);
  const machine = put('售货机', art.vendingMachine, 274, 1090);
  const jetPack = put('火箭喷射器', art.jetPack, 274, 1080, machine);
  const hook = swaying(picture('hook', art.hook, { anchorY: 1, y: -130 }), 5, 1.2);
  const cable = thread('cable', 0x44424e, 130).with(Cable, { hook });
  const trolley = root.put(group('trolley', {}, [cable, hook]), 690, 192);
  const boy = root.put(person('boyNode', BOY, { scale: 0.72 }).face('left'), 752, 1322);
  boy.loop(holdingTheLead);

  return {
    root,
    ...couples(root),
    ...{ machine, jetPack, hook, boy },
    traffic: traffic(root),
    trolley: trolley.set({ order: CARRIED_ORDER - 0.5 }),
    glass: put('售货机玻璃罩', art.glass, 274, 1080, jetPack),
    cloud: put('云朵', art.cloud, 300, 250),
    spider: swaying(put('蜘蛛', art.spider, 296, 476, light), 8, 0.9),
    cow: put('牛', art.cow, 288, 606),
    balloonCow: forLater(put('牛气球', art.balloonCow, 288, 606)),
    wall: put('围墙1', art.wall, 820, 590),
    brokenWall: put('围墙2', art.brokenWall, 820, 590).set({ active: false }),
    bricks: forLater(put('砖头堆', art.bricks, 712, 672)),
    taxi: put('chuZuCheTouchArea1', art.taxi, 700, 906),
    monkey: put('猴子1', art.monkey, 256, 1264),
    drill: put('钻机', art.drill, 358, 1266),
    pump: put('打气筒', art.pump, 452, 1266),
    dog: root.put(dog('狗', {}, { scale: 0.62 }), 548, 1318),
    piggyBank: put('小男孩touchArea', art.piggyBank, 654, 1276),
    shards: put('碎片', art.shards, 654, 1306).set({ active: false }),
    coin: forLater(put('金币', art.coin, 654, 1262)),
    areas: {
      light: root.area('红绿灯touchArea', 355, 410, 60, 140),
      hook: root.area('塔吊touchArea', 665, 310, 70, 110),
      bride: root.area('女touchArea', 470, 490, 90, 220),
      wall: root.area('围墙touchArea', 650, 525, 160, 130),
      road: root.area('马路touchArea', 0, 750, 1000, 220),
      cow: root.area('牛touchArea', 210, 560, 150, 140),
      balloonCow: root.area('牛气球touchArea', 210, 520, 150, 180),
    },
  };
}
export type Street = ReturnType<typeof street>;

/** How many couples stand on each step of the stage, from the back. */
const STEPS = [2, 3, 3, 2];

/** All ten in one picture. */
export function groupPhoto(): SceneSet {
  const set = sceneSet('合影', backdrops.stage);
  const places = STEPS.flatMap((count, step) =>
    Array.from(
      { length: count },
      (_, n) => [462 + (n - (count - 1) / 2) * 200, 660 + step * 212] as const,
    ),
  );
  places.forEach(([x, y], n) => {
    const groom = set.stand(person('新郎', groomLook(n), { scale: 0.64 }).mood('laughing'), x, y);
    groom.carry(set.addChild(person('新娘', brideLook(n)).mood('love')));
    if (n % 3 === 1) hearts(groom, { lasting: true, silent: true });
  });
  return set;
}
