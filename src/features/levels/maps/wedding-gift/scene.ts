import { Blocker, type Node } from '../../../../engine';
import { held } from '../../../../people/look';
import { talk } from '../../../../people/movements/basics';
import { drink, eat } from '../../../../people/movements/chores';
import { clap } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { stool } from '../../../../props/furniture/seats';
import { prop } from '../../../../props/prop';
import { effects } from '../../../../sound';
import { HIDDEN, picture } from '../../../../ui/build';
import { furnishing, type MapSet, mapSet } from '../shared';
import { AUNT, BRIDE, FLOWER_GIRL, GROOM, GUEST, HOST, holdOut, UNCLE } from './cast';
import backdrop from './hall.pictures';
import art from './pictures';
import { RECORD } from './record';

/** Over every prop that has been raised, and over the speech bubbles. */
const CLOSE_UP_ORDER = 1_000_000;

/** A document before the dimmed hall, which takes no touches meanwhile. */
function closeUp(set: MapSet, layerName: string, name: 'zhengDuanShu' | 'qianBaoNode') {
  const { width, height } = set;
  const layer = picture(layerName, art.shade, { width, height, order: CLOSE_UP_ORDER, ...HIDDEN });
  set.addChild(layer.with(Blocker));
  return { layer, document: layer.addChild(picture(name, art[name])) };
}
export type CloseUp = { layer: Node; document: Node };

const dishes = () =>
  prop('zhuangcaiSpine', {
    parts: { food: { picture: art.dishes }, bag: { picture: art.suLiaoDai, opacity: 0 } },
    clips: {
      zhuangcai: {
        length: 2,
        sound: effects.swoosh,
        keys: {
          0: { bag: { opacity: 1, x: -90, y: -40 } },
          0.5: { bag: { x: 90, turn: 30 }, food: { scaleX: 1 } },
          1: { bag: { x: -50, turn: -30, scale: 1.2 } },
          2: { bag: { opacity: 1, x: 0, y: 0, turn: 0, scale: 1.5 }, food: { scaleX: 0.3 } },
        },
      },
      none2: { length: 0.1, keys: { 0: { food: { picture: art.packed } } } },
      none3: { length: 0.1, keys: { 0: { food: { picture: art.eaten } } } },
    },
  });

/** The paper that makes a wedding of the banner's divorce. */
const pastedLetter = () =>
  prop('sizhiSpine', {
    origin: [46, 54],
    parts: { paper: { picture: art.sizhi } },
    clips: {
      none2: {
        length: 0.9,
        sound: effects.tear,
        keys: {
          0: { paper: { y: 0, turn: 0 } },
          0.3: { paper: { y: 20, turn: 30, opacity: 1 } },
          0.9: { paper: { y: 240, turn: -40, opacity: 0 } },
        },
      },
    },
  });

/** A wedding hall: the banquet behind, the desk for the gifts in front. */
export function weddingHall() {
  const set = mapSet('weddingHall', backdrop.hall);
  const { put, item } = furnishing(set, art, RECORD);

  const sizhiSpine = set.put(pastedLetter(), 457, 238);
  set.tapArea('hengFuTouchArea', [220, 186, 560, 104]);
  set.item('JieHunBianLiHun', art.divorce, [410, 186, 180, 104]);

  const bride = set.stand(person('bride', BRIDE, { scale: 0.8 }), 640, 662).face('left');
  set.stand(person('host', HOST, { scale: 0.62 }), 490, 660).loop(talk);
  set.stand(person('uncle', UNCLE, { scale: 0.8 }), 62, 790).loop(drink);
  set.stand(person('flowerGirl', FLOWER_GIRL, { scale: 0.72 }).face('left').loop(clap), 938, 880);
  const aunt = set.stand(person('aunt', AUNT, { scale: 0.85 }), 250, 716).loop(eat);
  const banquet = put('banquet', 280, 700, aunt);
  const zhuangcaiSpine = set.put(dishes(), 274, 680, banquet);
  const fanCaiTouchArea = set.area('fanCaiTouchArea', 140, 560, 270, 150);
  set.item('ChiYiGeCai', art.oneDish, fanCaiTouchArea);
  set.item('JiuXiDaBao', art.packed, fanCaiTouchArea);
  const bag = put('suLiaoDai', 296, 830);

  const microphone = put('shuaTong', 186, 818, put('loudspeaker', 186, 908));
  const liquor = put('baiJiu', 826, 846, set.stand(stool('stool'), 826, 960));
  const wallet = put('qianBao', 300, 946);
  set.item('QianNvYou', art.oldPhoto, wallet);
  set.tapArea('qianBaoTouchArea', wallet);

  const nanShengSpine = set.stand(person('nanShengSpine', GUEST), 430, 990);
  nanShengSpine.hold(held(art.heldDiagnosis)).loop(holdOut);
  const groom = set.stand(person('groom', GROOM), 690, 1000).face('left');
  const nanShengTouchArea = set.area('nanShengTouchArea', 365, 660, 190, 320);
  set.item('ZhenDuanShu', art.diagnosis, set.tapArea('zhenDuanShuTouchArea', [470, 770, 140, 110]));
  set.item('ChangFenShouGe', art.shuaTong, nanShengTouchArea);
  set.item('JiaoDai', art.jiaoDai, nanShengTouchArea);
  set.item('ZiXuanYiPing', art.baiJiu, nanShengTouchArea);

  const desk = put('desk', 500, 1170);
  const fruits = {
    guaZi: put('guaZi', 220, 1030, desk),
    guiYuan: put('guiYuan', 350, 1030, desk),
    hongZao: put('hongZao', 480, 1030, desk),
    huaSheng: put('huaSheng', 610, 1030, desk),
  };
  const plates = [0, 1, 2, 3].map((i) => set.area(`guoPanArea${i}`, 156 + i * 130, 1080, 128, 90));
  const allPlates = set.area('guoPan', 156, 1080, 518, 90);
  set.item('ZaoShengGuiZi', art.blessing, allPlates);
  set.item('TuTeChan', art.produce, allPlates);
  const served = {
    ZaoShengGuiZi: put('redEggs', 415, 1100, desk, HIDDEN),
    TuTeChan: put('produce', 415, 1090, desk, HIDDEN),
  };
  item('YiLuoQianTiao', 722, 1100, desk);
  const tape = put('jiaoDai', 572, 952);
  const phone = put('shouJi', 818, 1096, desk, { angle: -10 });
  const shouJiTouchArea = set.area('shouJiTouchArea', 726, 430, 140, 144);
  set.item('HunLiZhiBo', art.live, shouJiTouchArea);

  set.hangBanner(art.banner, 500, 356);
  return {
    set,
    sizhiSpine,
    bride,
    aunt,
    groom,
    nanShengSpine,
    nanShengTouchArea,
    zhuangcaiSpine,
    fanCaiTouchArea,
    bag,
    microphone,
    liquor,
    tape,
    wallet,
    phone,
    shouJiTouchArea,
    fruits,
    plates,
    allPlates,
    served,
    diagnosis: closeUp(set, 'zhengDuanShuBlockInput', 'zhengDuanShu'),
    oldPhoto: closeUp(set, 'qianBaoBlockInput', 'qianBaoNode'),
  };
}
