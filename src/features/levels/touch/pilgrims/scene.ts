import { type Node, type Picture, tween } from '../../../../engine';
import { breathe } from '../../../../kit/motion/breathe';
import type { Look } from '../../../../people/look';
import { run } from '../../../../people/movements/basics';
import { shiver } from '../../../../people/movements/feelings';
import { fall } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { PORTER } from '../../../../people/pilgrims';
import { lurch } from '../../../../people/undead';
import cash from '../../../../props/effects/money.pictures';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { byTheMiddle, dragOnto, pannable, pile, spendOn, swipeable } from '../shared';
import {
  charge,
  FAT_ZOMBIE,
  MASTER,
  MOON_FAIRY,
  offer,
  PIGSY,
  THIN_ZOMBIE,
  ZOMBIE_MONKEY,
} from './cast';
import land from './land.pictures';
import { TARGETS, type Target } from './lines';
import art from './pictures';

const MONEY = [500, 1240] as const;
/** The y of the cart's deck. */
const DECK = 700;

const zombie = (name: string, look: Look, scale: number) =>
  person(name, look, { scale }, { 倒地: fall }).face('left').loop(lurch);

/** A thing, and hidden in its place what money makes of it. */
const upgradable = (poor: Picture, rich: Picture) =>
  [picture('poor', poor), forLater(picture('rich', rich))] as const;

/** She comes down from the moon with the antidote, which is for `patient`. */
function moonFairy(patient: Node) {
  const antidote = picture('解药', art.antidote, { x: 140, y: 250 });
  const fairy = group('嫦娥', HIDDEN, [
    person('仙子', MOON_FAIRY, { scale: 1.1 }).loop(offer),
    picture('祥云', land.fairyCloud, { x: 20, y: -10 }),
    antidote,
  ]);
  dragOnto(antidote, patient);
  return fairy;
}

export function roadWest() {
  const set = sceneSet('road', land.night);
  const dawn = set.put(picture('黎明', land.dawn, { opacity: 0 }), 500, 667);
  dawn.order = set.backdrop.order + 1;
  const moon = set.put(picture('月', land.moon), 712, 222);
  const palace = set.put(forLater(picture('广寒宫', land.palace)), 712, 223);
  const cloud = set.put(picture('乌云', land.darkCloud), 700, 240);
  // The wind would take it to the right.
  tween(cloud).by(0.9, { x: 30 }, 'sineOut').by(1.5, { x: -30 }, 'sineInOut').repeat().start();

  const pairs = {
    木杆: upgradable(art.pole, art.neonPole),
    铁笼子: upgradable(art.ironCage, art.goldCage),
    车身: upgradable(art.cart, art.limousine),
    马腿: upgradable(art.lameLeg, art.fireWheels),
    马嘴: upgradable(art.thirsty, art.milkTea),
  };
  set.put(group('旗杆', {}, [...pairs.木杆]), 540, DECK - 200);
  pairs.木杆[1].addChild(group('招牌', { y: 170, width: 200, height: 100 }).with(AboveBubbles));
  const master = set.stand(
    person('唐僧', MASTER, { scale: 0.76 }).face('left').loop(offer),
    540,
    DECK,
  );
  const caged = set.stand(zombie('笼中', ZOMBIE_MONKEY, 0.62).set(HIDDEN), 712, DECK - 8);
  const cage = set.put(group('笼子', {}, [...pairs.铁笼子]), 708, DECK - 132, master);
  set.put(group('车', {}, [...pairs.车身]), 590, DECK + 52);
  const horse = picture('白马', art.horse, { scale: 0.9 }).addChildren(
    ...pairs.马腿,
    ...pairs.马嘴,
  );
  breathe(set.put(horse, 330, 724));
  const horseFace = set.area('马脸', 210, 630, 120, 100).with(AboveBubbles);

  const porter = person('沙僧', { ...PORTER, mood: 'sad' }, { scale: 0.8 }).loop(shiver);
  const pig = person('八戒', PIGSY, { scale: 0.85 }, { 打丧尸: charge, 八戒跑步金耙: run }).loop(
    shiver,
  );
  set.stand(porter, 286, 1184);
  set.stand(pig, 466, 1166);
  const zombies = [
    set.stand(zombie('丧尸2', THIN_ZOMBIE, 0.72), 680, 1050),
    set.stand(zombie('丧尸3', FAT_ZOMBIE, 0.74), 748, 1170),
  ];
  const monkey = zombie('悟空', ZOMBIE_MONKEY, 0.78);
  const monkeyHandle = set.put(byTheMiddle('丧尸悟空', monkey), 630, 1046, zombies[1]);

  // Where two overlap, the first takes the money.
  const targets: Record<Target, Node> = {
    车身: set.area('车身', 450, DECK, 350, 125),
    木杆: set.area('木杆', 490, 270, 145, 330),
    马腿: set.area('马腿', 270, 770, 170, 85),
    马嘴: set.area('马嘴', 200, 620, 120, 140),
    铁笼子: set.area('铁笼子', 625, 440, 170, 260),
    沙僧头: set.area('沙僧头', 220, 905, 125, 130),
    苹果: set.area('苹果', 395, 490, 95, 120),
    钉耙: set.area('钉耙', 320, 856, 110, 140),
    月亮: set.area('月亮', 635, 145, 160, 160).set(HIDDEN),
    笼中悟空: set.area('笼中悟空', 625, 440, 170, 260).set(HIDDEN),
  };
  const goldCage = set.area('check_金笼子', 625, 440, 170, 260).set(HIDDEN);
  const patient = set.area('笼中丧尸悟空', 625, 440, 170, 260).set(HIDDEN);
  dragOnto(monkeyHandle, goldCage);
  swipeable(set.area('云', 580, 155, 220, 160), 'RIGHT');
  bobbing(cloud, 5, 1.4);
  const fairy = moonFairy(patient);
  set.put(group('天', { scale: 0.6 }, [fairy]), 484, 330);

  // The money stays in its place when the road is pushed aside.
  const bowl = picture('钵盂', art.almsBowl, set.at(MONEY[0], MONEY[1] + 26));
  const props = pile('props', cash.note, Object.keys(TARGETS).length).set(set.at(...MONEY));
  spendOn(props.children, Object.values(targets));

  return {
    root: group('layerNode', {}, [pannable(set), bowl, props]),
    set,
    sky: { dawn, moon, palace, cloud },
    pairs,
    targets,
    goldCage,
    patient,
    cage,
    master,
    horseFace,
    porter,
    pig,
    monkey,
    monkeyHandle,
    caged,
    zombies,
    fairy,
  };
}
