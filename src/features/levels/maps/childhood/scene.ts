import type { Node } from '../../../../engine';
import { held } from '../../../../people/look';
import { run, sitOn } from '../../../../people/movements/basics';
import { typeAway } from '../../../../people/movements/chores';
import { scold } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { bed } from '../../../../props/furniture/bed';
import { tvStand } from '../../../../props/furniture/cabinets';
import { fridge } from '../../../../props/furniture/fridge';
import { stool } from '../../../../props/furniture/seats';
import { table } from '../../../../props/furniture/tables';
import { television } from '../../../../props/furniture/television';
import { swaying } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { furnishing, mapSet } from '../shared';
import { GIRL, MOTHER } from './cast';
import art from './pictures';
import { RECORD } from './record';

/** A home in which everything that is fun has been put away. */
export function home() {
  const set = mapSet('home', art.room);
  const { put } = furnishing(set, art, RECORD);
  /** Close-ups lie before the middle of the wall, where nothing can be tapped. */
  const view = (name: keyof typeof art, y = 440) =>
    set.addChild(picture(name, art[name], { ...set.at(500, y), ...HIDDEN }).with(PopIn));

  const cooler = set.stand(fridge('冰箱', { colour: '#c4e4f0' }), 220, 850);
  const iceCream = put('冰淇淋', 220, 540, cooler, HIDDEN);
  const rawChicken = put('烤鸡冰箱', 220, 700, cooler, HIDDEN);
  const oven = put('烤箱', 220, 436, cooler);
  const inOven = {
    raw: put('烤鸡生', 204, 442, oven, HIDDEN),
    roast: put('烤鸡熟', 204, 442, oven, HIDDEN),
  };
  const ovenDoor = {
    shut: put('烤箱门关闭', 204, 436, inOven.roast),
    open: put('烤箱门打开', 204, 338, oven, HIDDEN),
  };
  set.item('bingqilin', art.冰淇淋, iceCream);
  set.item('kaojishu', art.烤鸡熟, inOven.roast);

  const stand = set.stand(tvStand('电视柜', { scale: 0.76 }), 780, 770);
  const tv = set.put(television('电视', { scale: 0.8 }), 780, 686, stand);
  tv.screen.addChild(picture('电视画面', art.动画片));
  const key = put('钥匙', 780, 736, tv, HIDDEN);
  const skates = put('溜冰鞋', 800, 846);
  const lock = skates.addChild(picture('锁', art.锁, { x: -36, y: -10 }));
  const ad = put('招生广告', 790, 370);
  set.item('donghuapian', art.动画片, [690, 540, 180, 130]);
  set.item('liubingxie', art.溜冰鞋, skates);
  set.item('xingquban', art.招生广告, ad);
  set.item('xiaotiqing', art.小提琴阴影, put('小提琴阴影', 340, 930));

  set.stand(stool('凳子'), 470, 1070);
  const nver = set
    .stand(person('nver', GIRL, { scale: 1.25 }), 474, 1072)
    .starts(sitOn())
    .loop(typeAway);
  const desk = set.stand(table('桌子', { scale: 0.9 }), 600, 1110);
  const plan = put('学习计划', 590, 956, desk);
  const bin = put('垃圾桶', 520, 1184);
  const scraps = put('垃圾桶装满碎纸', 520, 1124, bin, HIDDEN);
  set.item('xuexiJihuaBiao', art.学习计划, plan);
  const mama = set
    .stand(person('mama', MOTHER, { scale: 1.04 }), 786, 1326)
    .face('left')
    .loop(scold);
  const ticket = put('门票', 622, 1156, desk, { scale: 0.75, angle: 30 });
  const bag = put('手提包', 650, 1192, ticket);
  const phone = put('手机', 676, 964, desk).with(AboveBubbles);
  set.item('youlechangMenpiao', art.门票, bag);
  set.item('chumen', art.手机, phone);
  const couch = set.stand(bed('床', { quiltColour: '#f8b8c8', scale: 0.74 }), 280, 1240);
  const kite = put('风筝床底下', 290, 1214, couch, HIDDEN);
  set.item('fengzheng', art.风筝床底下, kite);

  set.tapArea('dianshiArea', [690, 540, 180, 130]);
  set.tapArea('guiziArea', [680, 690, 200, 84]);
  set.tapArea('shoujiArea', phone);
  set.tapArea('xingqubanArea', ad);
  set.tapArea('youlechangArea', [590, 1120, 116, 124]);
  set.tapArea('bingxiangArea', [140, 480, 160, 360]);
  set.tapArea('weiboKaiArea', ovenDoor.shut);
  set.tapArea('weiboguanArea', ovenDoor.open);
  set.tapArea('jihuaBiaoArea', plan);
  set.tapArea('chuangArea', [130, 1080, 300, 170]);

  const views = {
    ticket: view('游乐园门票'),
    phone: view('手机放大'),
    ad: view('招生广告放大'),
    sizhi: view('sizhi'),
    kechenbiao: view('kechenbiao', 710).with(AboveBubbles),
  };
  return {
    set,
    cooler,
    iceCream,
    rawChicken,
    inOven,
    ovenDoor,
    stand,
    tv,
    key,
    skates,
    lock,
    ad,
    nver,
    plan,
    scraps,
    mama,
    ticket,
    couch,
    kite,
    views,
  };
}

/** The last picture: she runs over a meadow with her kite. */
export function kiteFlying(): Node {
  const girl = person('放风筝', { ...GIRL, mood: 'laughing' }, { x: -200, y: -520, scale: 1.5 });
  const kite = swaying(
    picture('风筝', art.飞起的风筝, { x: -170, y: -385, scaleX: -1, anchorX: 1, anchorY: 0 }),
    4,
    0.9,
  );
  return picture('fangfenzhen', art.meadow).addChildren(kite, girl.hold(held(art.线轴)).loop(run));
}
