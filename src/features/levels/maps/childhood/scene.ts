import type { Node } from '../../../../engine';
import { held, inFarHand } from '../../../../people/look';
import { run, sitOn } from '../../../../people/movements/basics';
import { typeAway } from '../../../../people/movements/chores';
import { scold } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { swaying } from '../../../../props/idling';
import { HIDDEN, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { AboveBubbles } from '../../../../ui/speech-bubble';
import { furnishing, mapSet } from '../shared';
import backdrops from './backdrops.pictures';
import { GIRL, MOTHER } from './cast';
import closeUps from './close-ups.pictures';
import art from './pictures';
import { RECORD } from './record';

/** A flat under the roof, in which everything that is fun has been put away. */
export function home() {
  const set = mapSet('home', backdrops.room);
  const { put } = furnishing(set, art, RECORD);
  /** A tap on a close-up reaches the map too, so they lie between bed and ad, where nothing reacts. */
  const view = (name: keyof typeof closeUps, y = 460) =>
    set.addChild(
      picture(name, closeUps[name], { ...set.at(560, y), ...HIDDEN })
        .with(PopIn)
        .with(AboveBubbles),
    );

  const kite = put('风筝床底下', 272, 456, undefined, HIDDEN);
  const sheet = {
    down: put('床', 271, 456, kite),
    lifted: put('床单掀起', 271, 414, kite, HIDDEN),
  };
  const skates = put('溜冰鞋', 786, 438);
  const lock = skates.addChild(picture('锁', art.锁));
  set.item('fengzheng', art.风筝, kite);
  set.item('liubingxie', art.溜冰鞋, skates);

  const openFridge = put('冰箱打开', 216, 758, put('冰箱', 216, 758), HIDDEN);
  const iceCream = put('冰淇淋', 216, 696, openFridge, HIDDEN);
  const rawChicken = put('烤鸡冰箱', 216, 820, openFridge, HIDDEN);
  const oven = put('烤箱', 216, 582);
  const inOven = {
    raw: put('烤鸡生', 232, 588, oven, HIDDEN),
    roast: put('烤鸡熟', 232, 588, oven, HIDDEN),
  };
  const ovenDoor = {
    shut: put('烤箱门关闭', 232, 582, inOven.roast),
    open: put('烤箱门打开', 338, 582, oven, HIDDEN),
  };
  set.item('bingqilin', art.冰淇淋, iceCream);
  set.item('kaojishu', art.烤鸡熟, inOven.roast);

  const ad = put('招生广告', 786, 590);
  const cartoon = set.put(picture('电视画面', art.动画片, HIDDEN), 786, 714).with(PopIn);
  const drawer = put('电视柜抽屉打开', 786, 844, undefined, HIDDEN);
  const key = put('钥匙', 786, 826, drawer, HIDDEN);
  set.item('donghuapian', art.动画片, cartoon);
  set.item('xingquban', art.招生广告, ad);
  set.item('xiaotiqing', art.小提琴阴影, put('小提琴阴影', 196, 1044));

  put('椅子', 410, 1064);
  const nver = set
    .stand(person('nver', GIRL, { scale: 1.5 }), 410, 1170)
    .starts(sitOn(84))
    .hold(held(art.铅笔))
    .loop(typeAway);
  const mama = set
    .stand(person('mama', MOTHER, { scale: 1.3 }), 642, 1152)
    .face('left')
    .loop(scold);
  const desk = set.stand(picture('桌子', art.桌子, { anchorY: 0 }), 484, 1246);
  const plan = put('学习计划', 306, 1004, desk);
  const phone = put('手机', 610, 1026, desk).with(AboveBubbles);
  const bin = put('垃圾桶', 318, 1200, desk);
  const scraps = put('垃圾桶装满碎纸', 318, 1146, bin, HIDDEN);
  const ticket = put('门票', 804, 1022, desk);
  const bag = put('手提包', 804, 1058, ticket);
  set.item('xuexiJihuaBiao', art.学习计划, plan);
  set.item('youlechangMenpiao', art.门票, bag);
  set.item('chumen', art.手机, phone);

  set.tapArea('dianshiArea', [694, 650, 184, 128]);
  set.tapArea('guiziArea', [688, 790, 196, 90]);
  set.tapArea('shoujiArea', phone);
  set.tapArea('xingqubanArea', ad);
  set.tapArea('youlechangArea', [740, 984, 130, 136]);
  set.tapArea('bingxiangArea', [130, 644, 172, 240]);
  set.tapArea('weiboKaiArea', ovenDoor.shut);
  set.tapArea('weiboguanArea', ovenDoor.open);
  set.tapArea('jihuaBiaoArea', plan);
  set.tapArea('chuangArea', [130, 350, 280, 150]);

  const views = {
    ticket: view('游乐园门票'),
    phone: view('手机放大'),
    ad: view('招生广告放大'),
    sizhi: view('sizhi'),
    kechenbiao: view('kechenbiao', 718),
  };
  return {
    set,
    openFridge,
    iceCream,
    rawChicken,
    inOven,
    ovenDoor,
    drawer,
    cartoon,
    key,
    skates,
    lock,
    ad,
    nver,
    plan,
    scraps,
    mama,
    ticket,
    sheet,
    bin,
    kite,
    views,
  };
}

/** The last picture: she runs over a meadow with her kite. */
export function kiteFlying(): Node {
  const girl = person('放风筝', { ...GIRL, mood: 'laughing' }, { x: -160, y: -520, scale: 1.5 });
  const kite = swaying(
    picture('风筝', art.飞起的风筝, { x: -112, y: -385, scaleX: -1, anchorX: 1, anchorY: 0 }),
    4,
    0.9,
  );
  return picture('fangfenzhen', backdrops.meadow).addChildren(
    kite,
    girl.hold(inFarHand(held(art.线轴))).loop(run),
  );
}
