/*
 * Builds the bedroom and hands the level script the nodes it will change later. It places the
 * furniture and the sleepers, adds what stays hidden until the script shows it, and then wires up
 * the drags, taps and swipes. Node names link the two: the script's reactions carry the same
 * names, so a rename here needs one there. Later steps use nodes made by earlier ones, so the
 * order of the declarations matters.
 */
import { ui } from '../../../../core/pictures';
import { HEIGHT, tween } from '../../../../engine';
import { spotOn } from '../../../../kit/clues/spots';
import { wearing } from '../../../../people/look';
import { dance } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sunglasses } from '../../../../people/wardrobe/accessories';
import { cat } from '../../../../props/animals/cat';
import { stink } from '../../../../props/effects/clouds';
import { notes, sleep } from '../../../../props/effects/signs';
import { television } from '../../../../props/furniture/television';
import { bobbing, swaying, twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, OUTLINED, type Place, picture, text } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import {
  byTheMiddle,
  dragOnto,
  ONCE,
  pannable,
  pinTo,
  posing,
  swipeable,
  tappable,
} from '../shared';
import { ARM_OUT, HUSBAND, inBed, LEGS_APART, PHONE_IN_HAND, WIFE } from './couple';
import art from './pictures';

/** The bed from above. She lies on the left; he lies on the right, with his feet on the pillow. */
export function bedroom() {
  const set = sceneSet('layerNode', art.bedroom);
  const put = (name: string, shown: keyof typeof art, x: number, y: number, place?: Place) =>
    set.put(picture(name, art[shown], place), x, y);

  const neon = twinkling(put('霓虹灯', 'neon', 331, 300), 0.5);
  // Scaled to 8% from its anchored edge; the script grows scaleY to 1 to close it, while the rail
  // slides down with it.
  const blind = put('窗帘', 'blind', 331, 412, { anchorY: 0, scaleY: 0.08 });
  const rail = put('窗帘杆', 'blindRail', 331, 386).set({ order: blind.order + 1 });
  const tv = set.put(television('电视', { scale: 1.05 }), 645, 402).startAs('on');
  const singer = person('歌手', wearing({ ...WIFE, mood: 'laughing' }, sunglasses()), {
    scale: 0.5,
    y: -104,
  });
  tv.screen.addChild(singer.loop(dance));
  const tvNoise = notes(tv, { lasting: true, y: 60, scale: 1.4 });
  put('台灯', 'lampOff', 260, 574);
  const light = put('灯光', 'lampLight', 260, 575).addChildren(picture('亮灯', art.lampOn));

  const wife = set.put(person('老婆', WIFE, { scale: 1.3 }), 446, 1016);
  wife.starts(inBed).loop(posing(ARM_OUT));
  const teeth = swaying(pinTo(wife, 'head', picture('牙', art.teeth, { x: 17, y: -37 })), 6, 0.08);
  const grinding = bobbing(
    set.put(text('磨牙声', '咯吱咯吱', {}, { ...OUTLINED, size: 28 }), 446, 546, wife),
    4,
    0.1,
  );
  // The bite and the mosquito are separate children of one pinned group, so the script can send
  // the mosquito away and leave the bite on her hand.
  const bite = picture('包', art.bite, { scale: 0.7 });
  const mosquito = picture('蚊子', art.mosquito, { x: -14, y: 16 });
  pinTo(wife, 'hand', group('叮咬', { y: 14, scale: 0.9 }, [bite, mosquito]));
  tween(mosquito).to(0.2, { scale: 1.5 }).to(0.2, { scale: 1 }).repeat().start();
  const cover = set.put(forLater(picture('盖好的被子', art.quilt)), 452, 880, wife);

  const husband = person('老公', HUSBAND, { scale: 1.3 }).starts(inBed);
  husband.loop(posing(LEGS_APART, PHONE_IN_HAND));
  // The wrapper is turned, not the man inside it: at 180 his feet lie on the pillow, and the
  // script glides it to 0 to set him right.
  const sleeper = set.put(byTheMiddle('睡姿', husband).set({ angle: 180 }), 672, 780, cover);
  // Smells and snores rise, whichever way he lies.
  const upright = (bone: string, name: string, place: Place) =>
    spotOn(husband, bone, name, { angle: 180, ...place });
  // With the smell, and all that lies between them.
  const footArea = { width: 60, height: 150 };
  // A spot turned by 180 inside a sleeper turned by 180 makes 360, which is upright. The script
  // brings both to 0, which is upright again.
  const feet = [
    upright('foot', '左脚', footArea),
    upright('farFoot', '右脚', { x: 10, ...footArea }),
  ];
  for (const foot of feet) stink(foot, { lasting: true, y: 0, scale: 0.6 });
  const head = upright('head', '老公的头', { width: 140, height: 140 });
  const snores = sleep(head, { lasting: true, x: -30, y: 60 });
  const handset = pinTo(husband, 'hand', picture('手机', art.handset, { y: -20, scale: 0.85 }));

  // Spreading HUSBAND into a new object changes the mood here without touching the look of the man
  // in bed.
  const dancer = person('主播', { ...HUSBAND, mood: 'smug' }, { scale: 0.74, y: -130 }).wear(
    sunglasses(),
  );
  const video = set.put(forLater(picture('视频弹窗', art.video)), 600, 372).set({ order: 2 });
  video.addChildren(dancer.loop(dance), picture('暂停', art.pause, { x: 64, y: -112 }));

  const kitten = set.put(
    byTheMiddle('猫', cat('小猫', {}, { scale: 0.95 }).loop('bark')),
    450,
    930,
    sleeper,
  );
  // Only the tip shows at first; swiping the basket swaps it for the whole bone below, which can
  // be dragged.
  const hiddenBone = put('骨头尖', 'bone', 330, 1226, { angle: -70 }).set({ order: wife.order });
  const basket = put('猫窝', 'basket', 304, 1176);
  const sleepingCat = set.put(
    forLater(cat('睡着的猫', {}, { scale: 0.9 }).loop('sleep')),
    312,
    1184,
  );
  const bone = forLater(put('骨头', 'bone', 340, 1276));
  const quilt = forLater(put('被子', 'foldedQuilt', 560, 1086));
  // Same picture and place as the first bottle, but a name of its own and so its own reaction. It
  // appears once the first has been used.
  const secondPerfume = forLater(put('香水2', 'perfume', 640, 1250));

  // An area is given by its corner and size: 500 + 290 / 2 = 645, the x of the television.
  dragOnto(
    put('遥控器', 'remote', 456, 1232, { angle: 18 }),
    set.area('电视屏幕', 500, 200, 290, 210),
  );
  dragOnto(put('夹子', 'clip', 546, 1246, { angle: -14 }), head);
  // Both feet are accepted; the script reads from the bottle which one was hit.
  dragOnto(put('香水', 'perfume', 640, 1250), feet);
  dragOnto(secondPerfume, feet);
  dragOnto(put('电蚊拍', 'swatter', 738, 1200, { angle: -12 }), spotOn(wife, 'hand', '老婆的手臂'));
  dragOnto(kitten, basket);
  dragOnto(quilt, set.area('老婆身上', 330, 560, 240, 450));
  dragOnto(bone, spotOn(wife, 'head', '老婆的嘴', { y: -16, width: 150, height: 150 }));
  tappable(set.area('台灯亮光', 205, 500, 110, 140), ONCE);
  tappable(handset, ONCE);
  tappable(video, ONCE);
  swipeable(set.area('关闭窗帘', 216, 230, 230, 200), 'UP');
  swipeable(
    spotOn(husband, 'chest', '上滑人物男', { x: 10, y: 110, width: 110, height: 290 }),
    'UP',
  );
  swipeable(set.area('翻猫窝', 210, 1130, 190, 130), 'DOWN');

  const dusk = picture('夜色', ui.white, {
    width: 1000,
    height: HEIGHT,
    tint: 0x101848,
    opacity: 0,
  });
  const goodNight = forLater(picture('晚安', art.goodNight, set.at(500, 330)));
  // The dusk and the good-night sign stay outside the pannable set, so they don't move with it.
  // The dusk lies over the set and under the sign, which therefore isn't darkened.
  const root = group('root', {}, [pannable(set), dusk, goodNight]);
  return {
    root,
    set,
    dusk,
    goodNight,
    window: { neon, blind, rail },
    tv,
    tvNoise,
    light,
    wife,
    teeth,
    grinding,
    mosquito,
    quilt,
    cover,
    husband,
    sleeper,
    feet,
    head,
    snores,
    video,
    secondPerfume,
    sleepingCat,
    hiddenBone,
    bone,
  };
}
