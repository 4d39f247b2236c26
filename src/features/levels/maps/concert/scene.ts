import { ui } from '../../../../core/pictures';
import { Mask, type Node } from '../../../../engine';
import type { Look } from '../../../../people/look';
import { sitUp } from '../../../../people/movements/basics';
import { sleep } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { dog } from '../../../../props/animals/dog';
import { stink } from '../../../../props/effects/clouds';
import { sleep as snoring } from '../../../../props/effects/signs';
import { dizziness } from '../../../../props/effects/stars';
import { bobbing } from '../../../../props/idling';
import { group, picture, text } from '../../../../ui/build';
import { type MapSet, mapSet } from '../shared';
import { BONE_LADY, EARTH_GOD, FAN_PRINCESS, JUGGLER, MONK, MONKEY, OX, PIG, PORTER } from './cast';
import items from './items.pictures';
import { DANCES, fanning, groove, holdUp, juggle } from './movements';
import { type Name, SONGS } from './songs';
import art from './stage.pictures';

/** Above all that a song brings to the front. */
const TICKER_ORDER = 10_000;
/** Where a line of thirteen letters stands in the middle of the ticker. */
const LINE_REST_X = -338;
const LASTING = { lasting: true, scale: 0.7 };

/** An open-air concert at night: the band on its stage, the crowd, and a market at the back. */
export function concert() {
  const set = mapSet('concert', art.stage);
  // No two may overlap: a tap reaches all areas under it, and would start two songs.
  const put = (name: Name, x: number, y: number, inFrontOf?: Node) => {
    const node = set.putItem(name, items[name], x, y, inFrontOf);
    set.tapArea(`TouchArea_${name}`, node);
    return node;
  };

  const band = {
    ZhuBaJie: performer(set, 'zhubajieSpine', 'BaJie', PIG, 240, 'right'),
    TangSeng: performer(set, 'tangsengSpine', 'TangSeng', MONK, 405, 'right'),
    SunWuKong: performer(set, 'sunwukongSpine', 'WuKong', MONKEY, 600, 'left'),
    ShaSeng: performer(set, 'shaheshangSpine', 'ShaSeng', PORTER, 765, 'left'),
  };
  bobbing(set.put(picture('白龙马', art.drummer, { scale: 0.82 }), 503, 414), 7, 0.45);
  put('KaFei', 172, 752, band.ZhuBaJie.singer);
  const cloud = set.put(picture('祥云', art.cloud), 700, 466);
  for (const floating of [cloud, put('MeiHua', 684, 404, cloud)]) bobbing(floating, 7, 1.4);
  put('WuKong', 503, 700, band.TangSeng.singer);
  bobbing(set.put(picture('后排', art.backRow), 500, 890), 7, 0.45);
  bobbing(set.put(picture('前排', art.frontRow), 500, 945), 7, 0.3);

  const vendor = set.stand(person('铁扇公主', FAN_PRINCESS, { scale: 0.85 }), 190, 1262);
  vendor.loop(fanning);
  const stall = set.stand(picture('小吃摊', art.stall, { anchorY: 0 }), 205, 1334);
  put('ZaoGao', 182, 1154, stall);
  put('PingGuo', 340, 1128, stall);

  const juggler = set.stand(person('哪吒', JUGGLER, { scale: 0.8 }), 440, 1185).loop(juggle);
  bobbing(put('WuHuan', 432, 968, juggler), 7, 0.25);

  const table = set.stand(picture('矮桌', art.lowTable, { anchorY: 0 }), 510, 1330);
  stink(put('LuoShiFen', 512, 1232, table), LASTING);
  const hound = set.stand(dog('哮天犬', { fur: '#f3eef6' }, { scale: 0.7 }), 650, 1322);
  dizziness(hound.face('left').loop('sleep'), LASTING);

  const lady = set.stand(person('白骨精', BONE_LADY, { scale: 0.78 }), 650, 1190);
  put('HeiTaoA', 574, 1000, lady.face('left').loop(holdUp));

  const ox = set.stand(person('牛魔王', OX, { scale: 0.85 }), 830, 1240);
  put('ShouBiao', 738, 1080, ox.face('left').loop(holdUp));
  set.stand(picture('黄牛票', art.board, { anchorY: 0 }), 932, 1170);

  const sleeper = set.stand(person('土地公', EARTH_GOD, { scale: 0.7 }), 930, 1325);
  snoring(sleeper.face('left').starts(sitUp).loop(sleep), LASTING);
  put('SanErSan', 775, 1272, sleeper);

  const dark = { width: set.width, height: set.height, tint: 0x0c0620, opacity: 175 };
  const mengBan = set.addChild(picture('mengBan', ui.white, { ...dark, active: false }));
  return { set, band, mengBan, geCiStr: ticker(set) };
}

function performer(
  set: MapSet,
  name: string,
  lightName: string,
  look: Look,
  x: number,
  side: 'left' | 'right',
) {
  const singer = set.put(person(name, look, { scale: 0.92 }, DANCES), x, 780);
  const beam = picture(`dengGuang_${lightName}`, art['soft/beam'], { active: false });
  return { singer: singer.face(side).loop(groove), light: set.put(beam, x, 578) };
}

/** The band of lights under the roof. Returns its text. */
function ticker(set: MapSet): Node {
  const style = { size: 52, bold: true, color: 0xffe066 };
  const geCiStr = text('geCiStr', SONGS.KaFei.SongWord, { x: LINE_REST_X, anchorX: 0 }, style);
  const place = { ...set.at(500, 291), width: 880, height: 70, order: TICKER_ORDER };
  set.addChild(group('geCiNode', place, [geCiStr]).with(Mask));
  return geCiStr;
}
