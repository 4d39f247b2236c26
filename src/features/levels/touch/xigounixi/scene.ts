/*
 * Builds the two pictures of this level: the flat in which it is played and the podium that closes
 * it. The flat puts the furniture first, then the man and the drop areas, and then the things to
 * drag, swipe or tap. What is needed later is made at once but kept out of sight, so the level
 * script just has to bring it out. The script works with the nodes that are returned, and the type
 * Flat follows from them.
 */
import { Blocker, type Node } from '../../../../engine';
import { cheer, clap, flex } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { stink } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { tvStand } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { television } from '../../../../props/furniture/television';
import { swaying, twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { byTheMiddle, dragOnto, swipeable, tappable, zoomable } from '../shared';
import { ADMIRERS, CHARMER, lookOf, PARTNER, slouch, WEAKLING } from './cast';
import art from './pictures';

export const MAN_SCALE = 1.3;

export function flat() {
  const map = sceneSet('mapNode', art.flat);
  // Limits the look to pictures that exist and passes on the thing that the new one is to be in
  // front of.
  const put = (name: string, look: keyof typeof art, x: number, y: number, inFrontOf?: Node) =>
    map.put(picture(name, art[look]), x, y, inFrontOf);

  const tub = put('厕所门2', 'tubBack', 325, 596);
  const stand = map.stand(tvStand('电视柜', { colour: '#b88c64', scale: 0.84 }), 672, 720);
  const tv = stand.top.put(television('电视', { scale: 1.2 }));
  // The sale is a child of the television's screen and so goes along with it.
  tv.screen.addChild(picture('西装特卖', art.studio));
  const sideTable = map.stand(table('桌子', { scaleX: 0.62, scaleY: 0.85 }), 296, 1040);
  const nest = put('鸡窝', 'nest', 712, 950);
  const hen = swaying(map.put(picture('母鸡', art.hen), 712, 888, nest), 3, 0.7);

  const man = person('男生', lookOf(WEAKLING), { scale: MAN_SCALE }).mood('tired').loop(slouch);
  // The man sits inside this wrapper, and the wrapper is what gets dragged to the tub. His own
  // movements and moods are set on the man.
  const renwu1 = map.put(byTheMiddle('renwu1', man), 500, 910);
  // Given by the top left corner and the size: the man's reaches from x 400 to 600 and from y 690
  // to 1140, around his place at (500, 910).
  const areas = {
    man: map.area('renwucheck', 400, 690, 200, 450),
    tub: map.area('yugangcheck', 210, 440, 230, 240),
    hen: map.area('mujiCheck', 620, 790, 190, 200),
  };
  // Passes on what dragOnto returns, so a thing can be made draggable and put away for later in
  // one expression.
  const forHim = (item: Node) => dragOnto(item, [areas.man]);
  dragOnto(renwu1, [areas.tub]);
  dragOnto(put('紫月亮', 'detergent', 262, 730), [areas.tub]);
  // Can be dropped on the hen as well as on the man, unlike the things that are just for him.
  dragOnto(put('海报', 'poster', 700, 300), [areas.hen, areas.man]);
  forHim(put('苦瓜汁', 'juice', 254, 868, sideTable));
  forHim(put('枸杞水', 'tea', 338, 868, sideTable));
  forHim(put('风扇', 'fan', 530, 250));
  forHim(put('鞋子', 'shoes', 280, 1104));
  forHim(put('蛋白粉', 'powder', 720, 1230));
  forHim(put('哑铃', 'dumbbell', 510, 1254));
  swipeable(put('插头', 'plug', 502, 540), 'UP');
  tappable(put('手机', 'phone', 300, 1230));

  // Raised to order 2 to lie over the flat, with a Blocker so that touches don't reach what is
  // behind it.
  const app = map.put(picture('手机放大', art.app), 500, 420).set({ order: 2 }).with(Blocker);
  // Both buttons are children of the enlarged phone, so they come and go with it.
  app.addChildren(
    tappable(picture('陪练放大', art.offer, { y: -34 }), { isEmitTargetHide: true }),
    tappable(picture('关闭手机', art.close, { x: 140, y: 196 })),
  );

  // The properties are made in the order written. The egg and the suit get their drag before they
  // are put away, so they work as soon as they appear. The shut door takes its order from the tub,
  // two above it, to cover the tub and the foam.
  return {
    ...{ root: zoomable(map), map, man, renwu1, areas, tv, tub, hen, nest },
    smell: stink(man, { lasting: true, scale: 0.6 }),
    fumes: stink(tub, { lasting: true, scale: 0.5, y: 10 }),
    app: forLater(app),
    foam: forLater(put('泡沫', 'foam', 325, 597)),
    shutDoor: put('厕所门22', 'shutDoor', 325, 482).set({ ...HIDDEN, order: tub.order + 2 }),
    cable: put('电线', 'pluggedIn', 522, 492).set(HIDDEN),
    egg: forLater(forHim(put('鸡蛋', 'egg', 712, 912, nest))),
    suit: forLater(forHim(put('西装拖', 'suit', 696, 574, stand).set({ scale: 0.86 }))),
    gym: map.put(group('深蹲动画', {}), 500, 910),
    partner: map.stand(
      person('陪练', PARTNER, { ...HIDDEN, scale: 1 })
        .face('left')
        .loop(clap),
      700,
      1140,
    ),
  };
}

/**
 * Taken from the function, so a node added to its result is known here without a second list.
 */
export type Flat = ReturnType<typeof flat>;

/** The closing picture. */
export function podium() {
  // The Blocker keeps touches away from the flat, which may still lie behind.
  const set = sceneSet('结尾人', art.stage).with(Blocker);
  set.stand(person('型男', CHARMER, { scaleX: 1.9, scaleY: 1.75 }).loop(flex), 500, 1046);
  // The first admirer stands at x 320, faces right and cheers. The next stands 370 further on, at
  // 690, faces left and claps, so the two look towards the man between them.
  for (const [i, look] of ADMIRERS.entries()) {
    const admirer = person('粉丝', look, { scale: 1.05 }).face(i ? 'left' : 'right');
    hearts(set.stand(admirer.loop(i ? clap : cheer), 320 + i * 370, 1300), { lasting: true });
  }
  // The stars alternate between left and right and step down by 50, from y 220 to 70. Their second
  // number rises from 0.3 to 0.51, so no two twinkle alike.
  const stars = [-230, 240, -200, 210].map((x, i) =>
    twinkling(picture('星星', art.star, { x, y: 220 - i * 50 }), 0.3 + i * 0.07),
  );
  return set.addChildren(group('结尾星星', {}, stars));
}
