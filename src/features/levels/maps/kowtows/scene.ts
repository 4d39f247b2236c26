/*
 * Assembles the lounge: it furnishes the painted room, seats or stands the people with their
 * looping movements, and lays tap areas over them. Positions are room coordinates even for a thing
 * given a parent, as the cupboard's contents show. Some things start hidden because something else
 * has to reveal them. The returned object hands over the nodes that a script can move, show or
 * swap later.
 */
import { foldArms, kneel, sitOn } from '../../../../people/movements/basics';
import { beg, shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cupboard } from '../../../../props/furniture/cabinets';
import { sofa } from '../../../../props/furniture/seats';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { furnishing, mapSet } from '../shared';
import { brandish, DEBTOR, ELDER, GUARD, LADY } from './cast';
import art from './pictures';
import { RECORD } from './record';
import room from './room.pictures';

/** The debtor's lounge, where the old man has taken the sofa and will not leave empty-handed. */
export function lounge() {
  const set = mapSet('lounge', room.lounge);
  const { put, item } = furnishing(set, art, RECORD);

  item('KongTiao', 240, 236);
  item('MaTong', 214, 680);
  const mabuSpine = put('mabuSpine', 506, 320);
  // The daub is a child of the painting, so it moves along with it. The fake and the famous
  // painting are two items on this one node, each with its own picture.
  const daub = mabuSpine.addChild(picture('daub', art.daub));
  set.item('JiaHua', art.daub, mabuSpine);
  set.item('ZhuMingYouHua', art.mabuSpine, mabuSpine);
  item('PuTongJiu', 712, 308);
  // The argument is evaluated first, so the gold exists before the grille is hung on it as its
  // child.
  put('grille', 755, 295, item('HuangJin', 794, 324));

  const guiZi = set.stand(cupboard('guiZi', { colour: '#b87848' }), 416, 776);
  item('DianNao', 364, 564, guiZi);
  item('SheJiu', 474, 550, guiZi);
  // The deed and the berries start hidden inside the cupboard, within the area from (316, 630) to
  // (516, 760) that is tapped below.
  const jieHunZheng = item('JieHunZheng', 368, 704, guiZi, HIDDEN);
  const gouQi = item('GouQi', 468, 698, guiZi, HIDDEN);
  set.tapArea('guiZiTouchArea', [316, 630, 200, 130]);

  const baoXianGuiGuan = put('baoXianGuiGuan', 614, 696);
  // Shares its spot with the closed safe, so the door opens by swapping which of the two shows.
  // The toad inside is hidden separately and needs showing as well.
  const baoXianGuiKai = put('baoXianGuiKai', 614, 696, undefined, HIDDEN);
  const huangJinWa = item('JinChanChu', 614, 700, baoXianGuiKai, HIDDEN);
  item('BingXiang', 786, 614);

  const guard = set.stand(person('保镖', GUARD, { scale: 0.9 }), 200, 1050).loop(foldArms);
  const couch = set.stand(sofa('沙发', { colour: '#e0b888' }), 250, 1100);
  const elder = person('elderSpine', ELDER).starts(sitOn()).loop(brandish);
  couch.right.put(elder);
  put('zhenTou', 130, 990, couch);
  // The ticket has no node of its own, only a rectangle, which falls within the pillow placed at
  // (130, 990).
  set.item('CaiPiao', art.caiPiao, [90, 950, 84, 84]);
  const sack = put('sack', 206, 1040, couch, { anchorY: 0, scale: 0.6 });
  set.tapArea('elderTouchArea', [270, 790, 130, 290]);
  // At rest it is only a place to grip: the shoe that shows is the one in the old man's hand.
  const shoe = picture('shoe', art.shoe, HIDDEN);
  const gaoGenXieNode = set.put(
    group('gaoGenXieNode', { width: 110, height: 120 }, [shoe]),
    466,
    966,
    couch,
  );

  const debtor = set.stand(person('debtorSpine', DEBTOR), 606, 1206).face('left');
  debtor.starts(kneel).loop(shiver);
  // Starts at 606 - 80 and ends at 916 + 290 = 1206, so it is centred on the debtor and reaches
  // down to where he kneels.
  const debtorArea = set.tapArea('debtorTouchArea', [526, 916, 160, 290]);
  const lady = set.stand(person('daSaoSpine', LADY), 778, 1150).face('left').loop(beg);
  set.tapArea('daSaoTouchArea', [712, 870, 140, 280]);

  const maBu = put('maBu', 214, 1180);
  const liuLian = put('liuLian', 336, 1186);
  // The durian exists twice: a visible one at x 336, and this hidden one, which carries the
  // KeLiuLian item.
  const anvil = set.put(picture('磕过的榴莲', art.liuLian, HIDDEN), 452, 1186);
  set.item('KeLiuLian', art.liuLian, anvil);

  set.hangBanner(art.banner, 500, 460);
  return {
    set,
    mabuSpine,
    daub,
    guiZi,
    jieHunZheng,
    gouQi,
    baoXianGuiGuan,
    baoXianGuiKai,
    huangJinWa,
    elder,
    guard,
    sack,
    shoe,
    gaoGenXieNode,
    debtor,
    debtorArea,
    lady,
    maBu,
    liuLian,
    anvil,
  };
}
