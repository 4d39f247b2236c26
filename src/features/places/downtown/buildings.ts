/*
 * Lists the buildings of downtown with their place, their pictures before and after the purchase,
 * and what a tap leads to. Plain entries name a screen; the group's tower and the mansion decide
 * for themselves in a handler. Ownership is given as functions and not as values, so it can be
 * asked again after a purchase, without building the list anew.
 */
import { GMManager } from '../../../core/base/gm-manager';
import { User } from '../../../core/save';
import { GameType, PrefabManage } from '../../../core/screens';
import { steam } from '../../../props/effects/clouds';
import { InterfaceManager, isLeased, MainTaskIdEnum, RENTALS, TaskManager } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { type Building, leaseContract, shownWhile, swaying } from '../shared/map';
import life from './life.pictures';
import oldTown from './old-town.pictures';
import towers from './towers.pictures';

const ownsGroup = () => User.getUserHeTong().buyJiTuan;
/**
 * The function is taken off its object and called without it later, so isSigned must not depend on
 * this.
 */
const ownsSmelter = RENTALS.YeLianChang.isSigned;

/** What the porter of the group's tower says, unless he lets the player in. */
function whyNoEntry(): string | undefined {
  // The order matters: the toggle lets the player in even without owning the group, and the
  // refusal to the son-in-law comes before the one about building work. An owner sees the second
  // until the screen counts as opened.
  if (GMManager.getToggleStatus_AllGameOpen()) return undefined;
  if (!ownsGroup()) return '赘婿顾嘉不得进入！！！！';
  return InterfaceManager.getHaveKaiye(GameType.SignHeTong) ? undefined : '装修整改中...';
}

function clickJiTuanDaLouEvent(): void {
  const refusal = whyNoEntry();
  if (refusal) PrefabManage.showTextTips(refusal);
  else PrefabManage.open(GameType.SignHeTong);
}

/** The second home opens above downtown; its way out closes both. */
function clickDaYuanEvent(): void {
  const isComeback =
    TaskManager.isCurrentTask(MainTaskIdEnum.ReturnToMansion) || User.getUserHeTong().buyDaYuan;
  // The comeback goes first: during that task, or once the mansion is bought, status 2 is shown
  // even if getIsChongFanHaoMen is already true. Without a comeback, that flag leads to the new
  // room, and a player with neither gets status 1.
  if (!isComeback && User.getIsChongFanHaoMen()) {
    PrefabManage.open(GameType.NewRoom);
    return;
  }
  PrefabManage.open(GameType.ChongFanHaoMen, {}, (mansion) =>
    mansion.showStatusNode(isComeback ? 2 : 1),
  );
}

/**
 * The first three rows stand at y 412, 646 and 878, each 70 above the middle of its street in the
 * ground picture (482, 716 and 948). Whoever moves a street must move its row too. The last row
 * stands in the park.
 */
export const BUILDINGS: Building[] = [
  {
    name: 'rk_kuangshan',
    sign: '矿山',
    at: [296, 412],
    picture: towers.mine,
    screen: GameType.KaiKuangFirstView,
  },
  {
    name: 'rk_jiTuanDaLou',
    sign: '林氏集团',
    node: '林氏集团1',
    at: [500, 412],
    picture: towers.tower,
    bought: { when: ownsGroup, sign: '顾氏集团', node: '顾氏集团1', picture: towers.ownTower },
    enter: clickJiTuanDaLouEvent,
    // Asks the same function as the tap does, so the look of the tower can't disagree with the
    // porter's answer.
    looksLocked: () => whyNoEntry() !== undefined,
  },
  {
    name: 'rk_zhengQuanZhongXin',
    sign: '证券中心',
    at: [706, 412],
    picture: towers.exchange,
    screen: GameType.GuPiao,
  },
  {
    name: 'rk_yelianchang',
    sign: '冶炼厂',
    node: '出售',
    at: [292, 646],
    picture: towers.smelter,
    screen: GameType.YeLianChang,
    bought: {
      when: ownsSmelter,
      sign: '顾氏冶炼',
      node: 'gushiyelian',
      picture: towers.ownSmelter,
    },
    // The smelter and the food street share one contract screen. The method called on it once it
    // is open decides which of the two leases it shows.
    contract: (goal) =>
      PrefabManage.open(GameType.MeiShiJieHeTong, {}, (lease) => lease.setYLCView(goal)),
    // The steam itself is lasting. It is the chimney group around it that is shown or hidden, so
    // smoke rises only from a smelter the player owns.
    life(node) {
      const chimney = group('chimney', { x: -66, y: 152 });
      steam(chimney, { lasting: true, scale: 0.45 });
      node.addChild(shownWhile(chimney, ownsSmelter));
    },
  },
  {
    name: 'rk_zongCaiXunLianYing',
    sign: '总裁培训班',
    at: [500, 646],
    picture: towers.academy,
    screen: GameType.WZ_firstLevelSelectView,
  },
  {
    name: 'rk_lianJiaFangChan',
    sign: '暖窝房产',
    at: [710, 646],
    picture: towers.estateAgent,
    screen: GameType.FangChan,
  },
  {
    name: 'rk_jiuLou',
    sign: '林氏酒楼',
    at: [294, 878],
    picture: oldTown.restaurant,
    screen: GameType.FengWeiHotel,
    bought: { when: () => isLeased('buyLSJG'), sign: '顾氏酒楼', picture: oldTown.ownRestaurant },
    contract: leaseContract('buyLSJG'),
  },
  {
    name: 'rk_meiShiCheng',
    sign: '林氏美食街',
    at: [502, 878],
    picture: oldTown.foodStreet,
    screen: GameType.MeiShiJieChanYe,
    bought: {
      when: RENTALS.MeiShiJie.isSigned,
      sign: '顾氏美食街',
      picture: oldTown.ownFoodStreet,
    },
    contract: (goal) =>
      PrefabManage.open(GameType.MeiShiJieHeTong, {}, (lease) => lease.initView(goal)),
    life: (node) => steam(node, { lasting: true, x: 0, y: 146, scale: 0.3 }),
  },
  {
    name: 'rk_wangHongJiDi',
    sign: '网红基地',
    at: [712, 878],
    picture: oldTown.studio,
    screen: GameType.DianYingTouZi,
    // With anchorY 0 the beam turns around its lower end, which is the narrow one in the drawing,
    // like a searchlight on the roof.
    life(node) {
      const beam = picture('beam', life['soft/beam'], { y: 100, anchorY: 0, scale: 0.7 });
      node.addChild(swaying(beam, 22, 2.2));
    },
  },
  {
    name: 'rk_daYuan',
    sign: '林家大院',
    at: [290, 1118],
    picture: oldTown.mansion,
    bought: { when: User.getIsChongFanHaoMen, sign: '顾家大院', picture: oldTown.ownMansion },
    enter: clickDaYuanEvent,
  },
  {
    name: 'rk_guWanShiChang',
    sign: '古玩市场',
    at: [470, 1118],
    picture: oldTown.antiqueMarket,
    screen: GameType.HuXinGongYuan,
  },
];
