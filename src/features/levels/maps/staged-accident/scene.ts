import type { Node } from '../../../../engine';
import { foldArms, lieOn, sitOn } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { scold } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { HIDDEN, picture } from '../../../../ui/build';
import { mapSet } from '../shared';
import { DRIVER, RIDER, STRONGMAN, VICTIM, WOMAN } from './cast';
import art from './pictures';
import type { Name } from './record';

/** A man lies in the road, a good way from both cars. Everybody around him has something of value. */
export function accident() {
  const set = mapSet('accident', art.street);
  const item = (name: Name, x: number, y: number, inFrontOf?: Node) =>
    set.putItem(name, art[name], x, y, inFrontOf);

  item('Chepai', 668, 604);
  item('Xiaojingren', 396, 516);

  const driver = set.stand(person('车主1', DRIVER, { scale: 0.9 }), 240, 900).loop(foldArms);
  const watch = item('JingShoubiao', 316, 874, driver).set({ scale: 0.7, ...HIDDEN });
  const tooth = item('DaJingYa', 242, 738, driver).set(HIDDEN);
  set.item('FaXing', art.FaXing, [190, 630, 110, 84]);
  const jingyaArea = set.area('jingyaArea', 177, 683, 130, 110);
  set.tapArea('nanrenShuohuaArea1', [170, 820, 100, 84]);

  const strongman = set.stand(person('chezhu2', STRONGMAN, { scale: 0.9 }), 560, 900).face('left');
  const chain = item('JingXiangLian', 556, 772, strongman).set({ scale: 0.8, ...HIDDEN });
  const shedJacket = set.put(picture('脱下的衣服', art.YiFu, { angle: 20, ...HIDDEN }), 470, 850);
  set.item('YiFu', art.YiFu, [500, 730, 120, 110]);
  set.tapArea('yifuArea', [490, 600, 140, 300]);

  const briefcase = set.put(picture('briefcase', art.briefcase), 370, 730);
  const cash = item('Money', 370, 730, briefcase).set(HIDDEN);
  const moneyArea = set.area('moneyArea', 315, 680, 110, 100);

  const rider = set
    .stand(person('路人', RIDER, { scale: 0.9 }), 812, 1056)
    .face('left')
    .starts(sitOn(92))
    .loop(eat);
  item('MoTongChe', 776, 980).set({ scale: 0.9 });
  item('TouKui', 640, 1016);
  set.tapArea('motuocheArea', [750, 740, 120, 140]);

  const victim = set.stand(person('碰瓷的', VICTIM, { scale: 0.95 }), 520, 1130).starts(lieOn());
  set.tapArea('pengchiShuohuaArea', [380, 1058, 280, 84]);

  const woman = set.stand(person('女路人', WOMAN, { scale: 0.9 }), 190, 1230).loop(scold);
  set.item('Shouji', art.Shouji, [224, 990, 84, 90]);
  item('贵妇菜篮', 290, 1196, woman);
  set.tapArea('nvrenArea', [130, 950, 110, 270]);
  set.tapArea('nvrenShuohuaArea', [130, 950, 110, 270]);

  const magnifier = set.put(picture('放大镜2', art.magnifier), 770, 1170, woman);
  set.hangBanner(art.banner, 500, 250);
  return {
    set,
    driver,
    watch,
    tooth,
    jingyaArea,
    strongman,
    chain,
    shedJacket,
    cash,
    moneyArea,
    rider,
    victim,
    woman,
    magnifier,
  };
}
