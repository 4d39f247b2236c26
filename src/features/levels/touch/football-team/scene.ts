import { Mask, type Picture } from '../../../../engine';
import { spotOver } from '../../../../kit/clues/spots';
import { held, inFarHand } from '../../../../people/look';
import { sitUp, wave } from '../../../../people/movements/basics';
import { dance, fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import money from '../../../../props/effects/money.pictures';
import { bed } from '../../../../props/furniture/bed';
import { door } from '../../../../props/furniture/door';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { byTheMiddle, dragOnto, ONCE, pannable, swipeable, tappable } from '../shared';
import { BABY, GRANDMOTHER, HUSBAND, pant, SINGER, WIFE } from './family';
import art from './pictures';

/** The wife in her bed, the husband at its foot, and an empty team mat in front. */
export function bedroom() {
  const set = sceneSet('layerNode', art.bedroom);
  const put = (name: string, shown: Picture, x: number, y: number) =>
    set.put(picture(name, shown), x, y);

  const childbed = set.put(bed('床', { quiltColour: '#9cd8c0', scale: 1.12 }), 432, 912);
  const wife = childbed.mattress.put(
    person('老婆', WIFE, { scale: 1.1 }).starts(sitUp).loop(pant),
    -100,
  );
  const father = person('老公本人', HUSBAND, { scale: 1.14 }).face('left').loop(fidget);
  const husband = set.put(byTheMiddle('老公', father), 702, 850, childbed);
  const toWife = [set.area('给老婆', 240, 560, 300, 280)];
  const toHusband = [spotOver(father, '给老公')];

  for (const gift of [
    put('螺蛳粉', art.noodles, 514, 314),
    put('能量饮料', art.drink, 514, 456),
    put('烤地瓜', art.potato, 426, 1008),
    put('金镯子', art.bracelet, 518, 1006),
    husband,
  ]) {
    dragOnto(gift, toWife);
  }
  dragOnto(put('拨浪鼓', art.rattle, 290, 1004), toHusband);

  const gong = set.put(forLater(picture('大锣鼓', art.gong, { scale: 0.8 })), 350, 896, childbed);
  dragOnto(gong, toHusband);
  swipeable(set.area('滑动床单', 230, 840, 390, 84), 'UP', { tiggerNodeArray: [gong] });

  const note = tappable(put('点击纸币', money.note, 708, 1090), ONCE).set({
    scale: 0.7,
    ...HIDDEN,
  });
  const brick = put('地砖', art.brick, 708, 1092);
  swipeable(set.area('颜色不一样的砖块', 644, 1052, 130, 80), 'LEFT', { tiggerNodeArray: [note] });

  const singer = person('歌星', SINGER, { y: -190, scale: 0.84 }).loop(dance);
  const concert = set.put(
    group('演唱会', { width: 188, height: 208, ...HIDDEN }, [singer]).with(Mask),
    320,
    360,
  );
  const pane = tappable(put('点击窗户', art.pane, 320, 360), ONCE).set(HIDDEN);
  const curtain = put('窗帘', art.curtain, 202, 361).set({ anchorX: 0 });
  swipeable(set.area('打开窗帘', 206, 240, 228, 240), 'LEFT', { tiggerNodeArray: [pane] });

  const roomDoor = set.put(door('房门', { hinge: 'right', scale: 1.04 }), 700, 700);
  const grandmother = roomDoor.inside.put(person('奶奶', GRANDMOTHER).face('left').loop(wave));
  grandmother.hold(inFarHand(held(art.redPacket)));
  swipeable(set.area('开门', 610, 284, 180, 340), 'RIGHT');

  const babies = Array.from({ length: 10 }, (_, i) =>
    set.stand(person(`宝宝${i + 1}`, BABY, { scale: 1, ...HIDDEN }), 500, 1000),
  );
  const banner = forLater(picture('横幅', art.banner, { y: 466 }));
  const ball = forLater(put('足球', art.ball, 240, 1290));

  return {
    root: group('ShengGeZuQiuDui', {}, [pannable(set), banner]),
    set,
    childbed,
    wife,
    husband,
    father,
    grandmother,
    roomDoor,
    brick,
    curtain,
    concert,
    babies,
    banner,
    ball,
  };
}
