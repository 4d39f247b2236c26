/*
 * Builds the whole set of the car show: two views that take turns in the upper part, and an aisle
 * with people below that stays. Each helper adds its nodes to the set and returns the ones the
 * level needs by name, and showroom merges them into one stage. Tap areas and items given as four
 * numbers are left, top, width and height on the 1000 × 1334 set. They are not tied to the
 * pictures beneath, so both have to be moved together.
 */
import { fixedTo } from '../../../../people/look';
import { sitOn, talk } from '../../../../people/movements/basics';
import { person } from '../../../../people/person';
import { bobbing, swaying } from '../../../../props/idling';
import { prop } from '../../../../props/prop';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { type MapSet, mapSet } from '../shared';
import { showCar } from './car';
import cars from './cars.pictures';
import { REPORTER, SALESWOMAN, VISITOR, WOMAN_IN_RED } from './cast';
import art from './pictures';

/**
 * The right half is mirrored with a negative scaleX, and its keys must keep that sign or it would
 * flip while opening. Each half shrinks to 0.15 of its width and slides 92 outwards, ending as a
 * narrow bundle at its side.
 */
const curtain = () =>
  prop('lianziSpine', {
    size: [408, 290],
    parts: {
      left: { picture: art.curtain, at: [102, 145] },
      right: { picture: art.curtain, at: [306, 145], scaleX: -1 },
    },
    clips: {
      animation: {
        length: 0.8,
        sound: effects.swoosh,
        keys: {
          0: { left: { x: 0, scaleX: 1 }, right: { x: 0, scaleX: -1 } },
          0.8: { left: { x: -92, scaleX: 0.15 }, right: { x: 92, scaleX: -0.15 } },
        },
      },
    },
  });

/** The first view: the car on its stand, before a curtain. */
function stand(set: MapSet) {
  const scene1 = set.put(sceneSet('scene1', art.stand), 500, 667);
  // Put by the middle of its lower edge: 408 × 290 at 350,558 spans 146 to 554 across and 268 to
  // 558 down. The two tap areas split exactly that.
  const lianziSpine = scene1.put(curtain(), 350, 558);
  set.tapArea('chuangLianTouchArea1', [146, 268, 204, 290]);
  set.tapArea('chuangLianTouchArea2', [350, 268, 204, 290]);
  // The wall itself is painted into the stand's background at this same place; the item adds only
  // what can be found.
  set.item('ZhengQiangBingQiLin', art.iceCreams, [150, 270, 400, 280]);

  // The picture is 250 high, so with its centre at 645 its foot is at 770, level with the car. It
  // goes in before the passenger and the car.
  const seat = scene1.put(picture('seat', cars.seat), 530, 645);
  const passenger = person('passenger', WOMAN_IN_RED, { scale: 0.85, ...HIDDEN });
  scene1.put(passenger.face('left').starts(sitOn(60)), 620, 730, seat);
  const cheSpine = scene1.put(showCar(), 530, 770);
  const bonnet = set.tapArea('cheQianGaiTouchArea', [236, 590, 220, 110]);
  // Where the woman in red is dropped; the level also checks that the car is broken before it
  // accepts her.
  const cheZiTouchArea = set.area('cheZiTouchArea', 470, 490, 280, 240);
  // Follows the wreck pose. The car's frame starts at 230,520 and the front wheel sits at 256,196
  // in it; shifted by -8,10 its centre is 478,726, the middle of this rectangle.
  set.item('LunGuDuanLie1', cars.brokenWheel, [426, 674, 104, 104]);
  set.item('LunGuDuanLie2', cars.brokenWheel, [718, 674, 104, 104]);
  // Worked out like the wheels: 230 + 42 - 60 = 212 and 520 + 146 + 84 = 750 is the centre.
  set.item('DiaoLuoDeCheDeng1', cars.fallenLamp, [166, 706, 92, 88]);
  set.item('DiaoLuoDeCheDeng2', cars.fallenLamp, [296, 718, 92, 88]);
  set.item('FuJiaShiKuQi', art.passenger, [550, 500, 150, 140]);
  set.item('PaoShuiChe', cars.floodedCar, [460, 590, 360, 220]);
  return { scene1, lianziSpine, cheSpine, passenger, bonnet, cheZiTouchArea };
}

/** The second view: what the maker keeps backstage. */
function backstage(set: MapSet) {
  // Starts hidden while the stand shows; the view switch relies on just one of them being active.
  const scene2 = set.put(sceneSet('scene2', art.backstage), 500, 667).set(HIDDEN);
  const paperCar = swaying(scene2.put(picture('paperCar', cars.paperCar), 322, 540), 1.5, 0.9);
  const crashedCar = scene2.put(picture('crashedCar', cars.crashedCar, { scale: 0.88 }), 696, 606);
  const darkCar = scene2.put(picture('darkCar', cars.darkCar), 380, 722);
  const flower = scene2.put(picture('whiteFlower', cars.whiteFlower), 246, 720, darkCar);
  // Waits hidden until the flowers are found, when the level pops it up as the excuse that they
  // are red.
  const redLabel = scene2.put(
    picture('redLabel', cars.redLabel, { angle: 12, ...HIDDEN }),
    256,
    732,
    flower,
  );
  // These three take their place from the picture nodes, so no rectangle has to be kept in step.
  set.item('ZhiHuChe', cars.paperCar, paperCar);
  set.item('ShaCheShiLing', cars.crashedCar, crashedCar);
  set.item('CheQianBaiHua', cars.whiteFlower, flower);
  return { scene2, paperCar, crashedCar, redLabel };
}

/** The saleswoman's card, enlarged. It lies where nothing else can be tapped. */
function idCard(set: MapSet) {
  const gongZuoZheng = picture('gongZuoZheng', art.gongZuoZheng);
  // Sits in the lower right corner of the 270 × 340 card, whose centre is the origin, and hints
  // that something lies beneath.
  gongZuoZheng.addChild(picture('corner', art.peelingCorner, { x: 104, y: -138, scale: 0.9 }));
  const linShiGong = picture('linShiGong', art.linShiGong, HIDDEN);
  // The temporary card is listed first and so lies under the staff card, which uncovers it by
  // fading. The group stays hidden until the badge is tapped.
  const zhengJianFangDa = set.addChild(
    group('zhengJianFangDa', { ...set.at(725, 328), ...HIDDEN }, [linShiGong, gongZuoZheng]),
  );
  set.tapArea('zhengJianTouchArea2', gongZuoZheng);
  set.item('LinShiGong', art.linShiGong, gongZuoZheng);
  return { zhengJianFangDa, gongZuoZheng, linShiGong };
}

/** A car show. The people in the aisle and the share price show in both views. */
export function showroom() {
  const set = mapSet('showroom', art.aisle);
  // Both views are built before the chart, the crowd and the people are added.
  const views = { ...stand(set), ...backstage(set) };
  const chart = set.put(picture('chart', art.chart), 725, 330, views.scene1);
  set.put(picture('crowd', art.crowd), 500, 945, chart);

  const reporter = set.stand(person('reporter', REPORTER, { scale: 0.88 }), 224, 1216).loop(talk);
  // Covers the reporter, who stands at 224,1216. This flaw belongs to the part shown in both
  // views, so a swap never closes it.
  set.item('ZhiBoXiaoJieJie', art.reporter, [145, 900, 130, 320]);
  set.put(picture('tripod', art.tripod), 346, 1076);
  // Lies over the screen at the top of the tripod picture, not over its legs.
  const phone = set.tapArea('zhiBoTouchArea', [288, 910, 116, 170]);

  const jiedaiSpine = set.stand(person('jiedaiSpine', SALESWOMAN), 490, 1246);
  jiedaiSpine.wear(fixedTo('chest', art.staffBadge, 'neck'));
  // Placed over the badge on her chest; a tap there opens the enlarged card.
  const badge = set.tapArea('zhengJianTouchArea1', [444, 1040, 100, 110]);

  const visitor = set.stand(person('visitor', VISITOR, { scale: 0.9 }), 642, 1236).face('left');
  // Her thought of an ice cream, which the level hides once she gets one.
  const wish = bobbing(set.put(picture('wish', art.wish, { scale: 0.8 }), 700, 900));
  set.tapArea('meiNvTouchArea', [582, 930, 120, 300]);

  // She is carried by her middle.
  const hongYiNv = group('hongYiNv', { width: 130, height: 310 }, [
    person('womanInRed', WOMAN_IN_RED, { y: -155, scale: 0.92 }).face('left'),
  ]);
  set.put(hongYiNv, 788, 1060);

  set.hangBanner(art.banner, 500, 1170);
  // The level reaches the nodes through these names, and the switch looks views up as scene1 and
  // scene2, so those two must keep theirs.
  return {
    set,
    ...views,
    ...idCard(set),
    chart,
    reporter,
    phone,
    jiedaiSpine,
    badge,
    visitor,
    wish,
    hongYiNv,
  };
}
