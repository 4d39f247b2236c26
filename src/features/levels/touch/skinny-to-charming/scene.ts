import { Blocker, type Node } from '../../../../engine';
import { held, inFarHand } from '../../../../people/look';
import { cry } from '../../../../people/movements/basics';
import { cheer, clap, flex } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { stink } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { television } from '../../../../props/furniture/television';
import { bobbing, swaying, twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { byTheMiddle, covering, dragOnto, ONCE, swipeable, tappable, zoomable } from '../shared';
import { ADMIRERS, CHARMER, lookOf, PARTNER, STRONGMAN, slouch, WEAKLING } from './cast';
import art from './pictures';
import places from './places.pictures';

export const MAN_SCALE = 1.55;

/** A cellar that was meant to become a gym. */
export function flat() {
  const map = sceneSet('mapNode', places.flat);
  const put = (name: string, look: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    map.put(picture(name, art[look]), x, y, inFrontOf);

  const tub = put('厕所门2', 'tubBack', 682, 606);
  const tv = map.put(television('电视', { scale: 1.1 }), 338, 646);
  tv.screen.addChild(picture('西装特卖', art.studio));
  const nest = put('鸡窝', 'nest', 720, 926);
  const hen = swaying(map.put(picture('母鸡', art.hen), 718, 868, nest), 3, 0.7);
  bobbing(map.put(picture('耗子', places.mouse), 372, 1106), 6, 0.5);

  const man = person('男生', lookOf(WEAKLING), { scale: MAN_SCALE }).mood('tired').loop(slouch);
  const renwu1 = map.put(byTheMiddle('renwu1', man), 500, 966);
  const areas = {
    man: map.area('renwucheck', 390, 700, 220, 530),
    tub: map.area('yugangcheck', 566, 440, 230, 180),
    hen: map.area('mujiCheck', 640, 780, 170, 190),
  };
  const forHim = (item: Node) => dragOnto(item, areas.man);
  dragOnto(renwu1, areas.tub);
  dragOnto(put('紫月亮', 'detergent', 752, 690), areas.tub);
  dragOnto(put('海报', 'poster', 290, 272), [areas.hen, areas.man]);
  forHim(put('苦瓜汁', 'juice', 236, 872));
  forHim(put('枸杞水', 'tea', 310, 878));
  forHim(put('风扇', 'fan', 442, 222));
  forHim(put('鞋子', 'shoes', 734, 1078));
  forHim(put('蛋白粉', 'powder', 738, 1250));
  forHim(put('哑铃', 'dumbbell', 610, 1282));
  swipeable(put('插头', 'plug', 508, 540).set({ scaleX: -1 }), 'UP');
  tappable(put('手机', 'phone', 264, 1176));

  const app = map
    .put(picture('手机放大', art.app), 500, 420)
    .set({ order: 2 })
    .with(Blocker)
    .with(AboveBubbles);
  app.addChildren(
    tappable(picture('陪练放大', art.offer, { y: -34 }), ONCE),
    tappable(picture('关闭手机', art.close, { x: 140, y: 196 })),
  );

  // Who wants the suit pulls at the man who wears it.
  const suit = group('西装拖', { width: 100, height: 140 }, [
    picture('西装', art.suit, { y: -40, scale: 0.8 }),
  ]);

  return {
    ...{ root: zoomable(map), map, man, renwu1, areas, tv, hen },
    smell: stink(man, { lasting: true, scale: 0.6 }),
    fumes: stink(tub, { lasting: true, scale: 0.5, y: 10 }),
    app: forLater(app),
    foam: forLater(put('泡沫', 'foam', 682, 607)),
    shutDoor: put('厕所门22', 'shutDoor', 682, 496).set({ ...HIDDEN, order: tub.order + 2 }),
    cable: put('电线', 'pluggedIn', 488, 496).set({ ...HIDDEN, scaleX: -1 }),
    egg: forLater(forHim(put('鸡蛋', 'egg', 720, 890, nest))),
    suit: forLater(forHim(map.put(suit, 368, 538, tv))),
    gym: map.put(group('深蹲动画', {}), 500, 966),
    partner: map.stand(person('陪练', PARTNER, { ...HIDDEN, scale: 1.15 }).loop(clap), 290, 1316),
  };
}

export type Flat = ReturnType<typeof flat>;

/** The closing picture. */
export function podium() {
  const set = covering(sceneSet('结尾人', places.stage));
  const winner = person('型男', CHARMER, { scaleX: 1.8, scaleY: 1.68 });
  set.stand(winner.hold(inFarHand(held(places.trophy))).loop(flex), 480, 888);
  set.stand(person('猛男', STRONGMAN, { scale: 0.95 }).loop(cry), 276, 938);
  hearts(set.put(picture('季军', art.hen), 716, 872), { lasting: true, scale: 0.6 });
  for (const [i, look] of ADMIRERS.entries()) {
    const admirer = person('粉丝', look, { scale: 1.3 }).face(i ? 'left' : 'right');
    hearts(set.stand(admirer.loop(i ? clap : cheer), 340 + i * 330, 1490), {
      lasting: true,
      scale: 0.5,
    });
  }
  const stars = [-230, 240, -200, 210].map((x, i) =>
    twinkling(picture('星星', art.star, { x, y: 340 - i * 50 }), 0.3 + i * 0.07),
  );
  return set.addChildren(group('结尾星星', {}, stars));
}
