/*
 * Builds the bridal chamber as one map: the figures and props, the ten invisible items over the
 * faces, and two tap areas. Items and areas are fixed rectangles that don't follow a node, so
 * whoever shifts a figure here has to shift its face as well. The caller gets the set together
 * with the nodes it may animate.
 */
import { Mask } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { sitOn } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cat } from '../../../../props/animals/cat';
import { notes } from '../../../../props/effects/signs';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { bobbing } from '../../../../props/idling';
import { group, picture } from '../../../../ui/build';
import { mapSet } from '../shared';
import {
  ACTOR,
  BRIDE,
  blowHorn,
  CHILD,
  GOLDEN_BOY,
  GROOM,
  hideFace,
  JADE_GIRL,
  MATCHMAKER,
  PIPER,
  present,
  swagger,
  ZHONG_KUI,
} from './cast';
import art from './chamber.pictures';
import faces from './faces.pictures';
import icons from './icons.pictures';
import type { Name } from './record';

/**
 * For a name in both files the picture from `icons` wins, as it is spread last.
 */
const ICONS = { ...faces, ...icons };
const STANDING = { anchorY: 0 };

/** A bridal chamber, decked out again after fifty years. */
export function chamber() {
  const set = mapSet('chamber', art.chamber);
  // Takes the middle of a square, while `item` wants its top left corner: 216, 262 with a side of
  // 120 gives [156, 202, 120, 120].
  const faceAt = (name: Name, x: number, y: number, side = 120) =>
    set.item(name, ICONS[name], [x - side / 2, y - side / 2, side, side]);
  const painted = (name: string, look: Look, x: number, y: number) =>
    set.put(person(name, look, { scale: 0.66 }), x, y).loop(present);

  // On the wall
  const boy = painted('金童', GOLDEN_BOY, 212, 372);
  faceAt('JinTongLian', 216, 262);
  const girl = painted('玉女', JADE_GIRL, 788, 372).face('left');
  faceAt('YuNvLian', 784, 262);
  const guardian = painted('钟馗', ZHONG_KUI, 222, 682);
  faceAt('ZhongKuiLian', 226, 506);

  // On the bed
  const xinNiangSpine = set
    .stand(person('xinNiangSpine', BRIDE), 470, 850)
    .starts(sitOn(70))
    .loop(fidget);
  // Hangs on the head, so it follows her fidgeting.
  const veil = xinNiangSpine.skeleton.attach(picture('盖头', faces.veil, { y: 8 }), 'head');
  faceAt('LaoTaiTaiLian', 480, 622, 150);
  // Encloses the whole face item, which spans 405 to 555 across and 547 to 697 down, so a tap on
  // the covered face also lands here.
  set.tapArea('xinNiangTouchArea', [390, 520, 170, 190]);
  const doll = set.put(picture('娃娃', faces.WaWaLian), 610, 716);
  faceAt('WaWaLian', 610, 698, 84);

  // At the dresser
  const chouTiSpine = set.stand(
    chestOfDrawers('chouTiSpine', { colour: '#b8583c', scale: 0.9 }),
    765,
    870,
  );
  const mask = chouTiSpine.upper.inside.put(picture('面具', faces.MianJu)).set({ y: 70 });
  faceAt('MianJu', 765, 690, 90);
  // Shares only the strip from 676 to 735 with the mask's item, but the middle of that item, at
  // 690, is in it.
  set.tapArea('chouTiTouchArea', [695, 676, 140, 180]);
  // The glass reaches 85 below its middle, so at -205 her feet are 120 under its edge and the mask
  // cuts off her lower part.
  const matchmaker = person('媒婆', MATCHMAKER, { y: -205, scale: 0.78 }).loop(fidget);
  const mirror = group('镜子', { width: 140, height: 170 }, [
    picture('镜面', art.glass),
    matchmaker,
  ]);
  set.put(mirror.with(Mask), 765, 566);
  set.put(picture('镜框', art.mirrorFrame), 765, 560, mirror);
  faceAt('JingZhongLian', 765, 560, 140);
  bobbing(set.stand(picture('媒婆背影', art.back, STANDING), 826, 1010), 7, 0.8);

  // In front
  const groom = set.stand(person('新郎', GROOM), 290, 1040).loop(hideFace);
  const piper = set.stand(person('吹鼓手', PIPER, { scale: 0.85 }), 186, 1326).loop(blowHorn);
  notes(piper, { lasting: true, scale: 0.7 });
  // Made before the cat and the banner, which are both put in front of it.
  const table = set.stand(picture('喜宴', art.table, STANDING), 540, 1326);
  const child = set.stand(person('孙子', CHILD, { scale: 0.95 }), 372, 1316).loop(fidget);
  faceAt('XiaoHaiLian', 376, 1152);
  const kitten = set
    .put(cat('猫', {}, { scale: 0.9 }), 625, 1208, table)
    .face('left')
    .loop('sit');
  faceAt('MaoLian', 606, 1112, 104);
  const actor = set
    .stand(person('变脸师傅', ACTOR, { scale: 0.88 }), 790, 1326)
    .face('left')
    .loop(swagger);
  faceAt('LianPu', 786, 1096, 140);

  // Given a node to hang in front of, the banner gets no order of 1, so it isn't raised above the
  // whole set.
  set.hangBanner(art.banner, 500, 366, table);
  return {
    set,
    people: { groom, xinNiangSpine, child, actor, matchmaker, guardian, boy, girl },
    chouTiSpine,
    veil,
    doll,
    mask,
    kitten,
    piper,
  };
}
