/*
 * Builds the first layer, the evening on which the four quarrel in the working cooler's draught.
 * Heads are matched to silhouettes, and four taps then tell what each roommate has to do with the
 * cooler. Whatever a clue will add to the room is already placed but hidden, and its `after`
 * reveals it and changes the person's mood or movement. The later scenes don't reuse these nodes,
 * as each builds its own set and roommates.
 */
import { show } from '../../../../kit/visibility';
import { held, inFarHand } from '../../../../people/look';
import { laugh, sitOn } from '../../../../people/movements/basics';
import { shiver } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
import { snow } from '../../../../props/effects/water';
import { stool } from '../../../../props/furniture/seats';
import { picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { type ClueAct, type ClueLevel, spotOn, spotOver, standing } from '../shared';
import { IN_THE_EVENING as LINES } from './lines';
import { earmuffs } from './looks';
import { coverEars, holdAloft, nibble, read } from './movements';
import art from './pictures';
import { room } from './room';
import { roommates } from './roommates';
import walnuts from './walnuts.pictures';
import worn from './worn.pictures';

/** The evening before: two have a grudge against the air conditioner, and one has walnuts. */
export function quarrel(level: ClueLevel): ClueAct {
  const { set, window, cooler, locker } = room('争吵', 'working');
  const { heads, zhuang, qian, han, wen } = roommates();
  // A modest draught of 300 by 300 for the start; the remote's clue adds a snowfall across the
  // full width of 1000.
  snow(set.area('冷气', 330, 400, 300, 300), { lasting: true, silent: true });
  set
    .stand(zhuang, 446, 796)
    .mood('happy')
    .hold(inFarHand(held(worn.remote)))
    .loop(holdAloft);
  set.stand(han, 276, 990).loop(shiver);
  set.stand(wen, 722, 900).face('left').wear(earmuffs).hold(held(worn.book)).loop(read);
  // Kept in a constant because a tap on the stool also counts for 钱少's clue.
  const seat = set.stand(stool('凳子', { colour: '#e2574c' }), 556, 1148);
  set.stand(qian, 556, 1150).face('left').starts(sitOn()).hold(held(walnuts.inHand)).loop(nibble);
  // From here on, what is wrapped in forLater waits for show(): ice, snow and snowman for the
  // remote, the book for the earmuffs, the shells for the walnuts.
  const icicles = cooler.addChild(forLater(picture('冰溜子', art.icicles, { y: -84 })));
  const lockerSnow = forLater(set.put(picture('柜顶积雪', art.lockerSnow), 714, 372, locker));
  const sillSnow = window.addChild(forLater(picture('窗台积雪', art.sillSnow, { y: -114 })));
  const snowman = set.stand(forLater(standing('雪人', art.snowman)), 728, 1150);
  const shells = set.stand(forLater(standing('核桃壳', walnuts.shells)), 292, 1150);
  const book = set.stand(forLater(standing('书', art.book)), 640, 960);
  // Visible from the beginning, unlike the shells, and part of the spot to tap.
  const sack = set.stand(standing('核桃', walnuts.sack).set({ scale: 0.8 }), 410, 1140);

  return level.layer(set, {
    title: '他们在吵什么',
    tip: '先把头像拖到人影上，再点大壮手里的遥控器',
    answer: [
      '把四个头像拖到各自的人影上',
      '点击大壮的遥控器',
      '点击小寒的毛线帽',
      '点击阿文的耳罩',
      '点击吃核桃的钱少',
    ],
    heads,
    clues: [
      {
        name: '遥控器',
        icon: art.remote,
        spot: spotOver(
          zhuang,
          '遥控器',
          spotOn(zhuang, 'farHand', '手里', { y: 31, width: 70, height: 110 }),
        ),
        line: LINES.remote,
        // Turns the room to winter in one go. The hidden things were given their places above, so
        // nothing has to be positioned here.
        after() {
          level.sound('扫码');
          zhuang.mood('laughing');
          snow(set.area('暴风雪', 0, 130, 1000, 1030), { lasting: true, silent: true });
          show(icicles, lockerSnow, sillSnow, snowman);
        },
      },
      {
        name: '毛线帽',
        icon: art.hat,
        spot: spotOver(han, '毛线帽'),
        line: LINES.hat,
        // The wrench goes into his far hand and bears out his threat to take the cooler apart.
        // `void` drops the chain's result, since nothing is to be returned.
        after: () =>
          void han
            .mood('angry')
            .hold(inFarHand(held(worn.wrench)))
            .loop(scold),
      },
      {
        name: '隔音耳罩',
        icon: art.earmuffs,
        spot: spotOver(wen, '耳罩'),
        line: LINES.earmuffs,
        after() {
          // His hand must be emptied before both go to his ears, or the book would go up with
          // them. Another book then appears on the floor, as if he had dropped it.
          wen.mood('angry').takeOff('hand').loop(coverEars);
          show(book);
        },
      },
      {
        name: '一袋核桃',
        icon: walnuts.sack,
        spot: spotOver(qian, '吃核桃', seat, sack),
        line: LINES.walnuts,
        after() {
          // He only laughs, and the shells at his feet are what links him to those found on the
          // desk later.
          qian.mood('sly').play(laugh);
          show(shells);
        },
      },
    ],
  });
}
