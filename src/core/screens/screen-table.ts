/*
 * Turns a compact list of rows into the records by which screens are opened, preloaded, reported
 * and matched with their scene files. The rows are written through small helpers that split the
 * scene path into bundle and path inside it, fill in the report names and set the flags. Then the
 * list becomes `screenTable`, where each row gets the number of its key in `GameType`.
 * `PrefabManage` looks records up there by type or by name, and `provideScreen` registers a scene
 * under the same `pathOf` string that `PrefabManage` later loads, so both sides must build it from
 * the record.
 */
import { GameType } from '../base/game-type';

/** Where a screen is found, and what opening it reports. */
export interface ScreenRecord {
  /**
   * Comes from the row's key when the table is built. Lookups by type scan the table from the top
   * and take the first match.
   */
  gameType: GameType;
  /** The screen's name in reports. Several screens may share one. */
  desc: string;
  /**
   * When `bundles` doesn't have a bundle of this name, a failed load is logged as a warning rather
   * than an error, and it isn't tried again, not even for an opening with `mustCome`.
   */
  bundleName: string;
  /** Path of the scene in the bundle. */
  prefabUrl: string;
  /** Reported at every opening; an empty one isn't. */
  dadianTag: string;
  /** Reported at the first opening since the game was started. */
  wanJiaDaDianTag: string;
  /** The loading layer covers the game until the screen is there. */
  isNeedLoading: boolean;
  /** The screen's building on the town map, which is marked as new until the first visit. */
  cityNodeName?: string;
  /**
   * A room, a map or what a building opens. The player can enter it as often as he likes, so a restart
   * of the game brings him back to it.
   */
  isPlace?: boolean;
}

/** The bundles that screens lie in. Each becomes a subpackage on the mini-game platforms. Add a new one here. */
type BundleName =
  | 'BaiCaoJi'
  | 'BingXueShiJie'
  | 'ChaChang'
  | 'chengZhen'
  | 'ChongFanHaoMen'
  | 'ChuJunZhiWei'
  | 'CommonRes'
  | 'DaJieJu'
  | 'DianYingTouZi'
  | 'diaoyu'
  | 'ditanmaihuo'
  | 'fangchan'
  | 'FeiGeChuanShu'
  | 'FengKuangShiCi'
  | 'FuZiJiaoLiu'
  | 'GameDls'
  | 'GameRes'
  | 'GameRes2'
  | 'GuChangJing'
  | 'haoyunbaopeng'
  | 'HuanHuiErZi'
  | 'huxingongyuan'
  | 'JiaLiGong'
  | 'JiuGuan'
  | 'kaiKuang'
  | 'KaiShiYiRong'
  | 'lajizhan'
  | 'LinJiaDaYuan'
  | 'LV10042_FHFX'
  | 'MainPrefab'
  | 'meiNvZhaoMu'
  | 'MeiShiJie'
  | 'MuYiTianXia'
  | 'NiFengKuaiDi'
  | 'QinWangLing'
  | 'SaiChe'
  | 'ShouLieChang'
  | 'TaoFen'
  | 'WangHouGong'
  | 'xiaomaibu'
  | 'XiaoYanZhanChang'
  | 'XunZhaoChuFeng'
  | 'YeLianChang'
  | 'zhengquanzhongxin'
  | 'ZhongHunGuiXiang'
  | 'ZhuoJianXianChang'
  | 'ZoomGame';

/**
 * What a row may change about its screen. For the tags, leaving one out and leaving it empty
 * differ: `{ tag: '' }` silences both reports, because the first tag follows the tag, while `{
 * firstTag: '' }` silences only the report of the first opening.
 */
interface Options {
  /** The name in both reports; the screen's own when absent, no report when empty. */
  tag?: string;
  /** Another name for the report of the first opening. */
  firstTag?: string;
  /**
   * True when absent. It also decides what is fetched: with it the game's tables are loaded before
   * the bundle, and if they fail, the screen fails too. Without it the bundle is loaded at once,
   * so such a screen can't count on the tables by itself.
   */
  loading?: boolean;
  /**
   * Becomes `cityNodeName`. Opening the screen passes it to `User` without waiting for the load to
   * succeed.
   */
  map?: string;
}

/**
 * The number is left out because the key in `rows` already gives it, so the two can't disagree.
 */
type Row = Omit<ScreenRecord, 'gameType'>;

/** A row of the table. */
function screen(desc: string, scene: `${BundleName}/${string}`, options: Options = {}): Row {
  // The defaults apply to absent values only, so an empty string stays empty. They also build on
  // one another from left to right: the tag falls back to the name, then the first tag to that
  // tag. With only `tag: '冰雪世界'`, 冰壶 reports "冰雪世界-进入" and "冰雪世界-玩家".
  const { tag = desc, firstTag = tag, loading = true, map } = options;
  // No bundle name contains a slash, so the first one is the border, and the type of `scene` makes
  // sure that there is one. "chengZhen/CityPrefab" has it at 9, which gives "chengZhen" and
  // "CityPrefab"; later slashes stay in the path.
  const slash = scene.indexOf('/');
  // An empty tag must stay empty here instead of becoming a bare suffix, since `reportOpening`
  // skips only empty ones. The first opening is remembered under the finished string, so rows with
  // the same first tag share one such report. Without a `map` the record has no `cityNodeName` at
  // all.
  return {
    desc,
    bundleName: scene.slice(0, slash),
    prefabUrl: scene.slice(slash + 1),
    dadianTag: tag && `${tag}-进入`,
    wanJiaDaDianTag: firstTag && `${firstTag}-玩家`,
    isNeedLoading: loading,
    ...(map && { cityNodeName: map }),
  };
}

/**
 * A row whose screen counts in `openPlaces`, which skips all others. It takes the parameters of
 * `screen` as they are, so the bundle name is checked here too.
 */
const place = (...row: Parameters<typeof screen>): Row => ({ ...screen(...row), isPlace: true });

/** Neither reported nor covered by the loading layer. */
const QUIET: Options = { tag: '', loading: false };

/**
 * A row for a scene in the view folder of "ZoomGame". These rows share one name, so reports can't
 * tell them apart, and a search by that name finds the first of them in the table, `WZ_GameMain`.
 * Each opening is reported as "文字_prefab-进入", the first one not separately.
 */
function levelShell(scene: string, options: Options = {}): Row {
  // The options come last so that a row can still override the empty first tag.
  return screen('文字_prefab', `ZoomGame/prefab/view/${scene}`, { firstTag: '', ...options });
}

/**
 * A row for one part of the screw game. The name has an underscore where the path keeps the
 * hyphen: "2-1" is called "零件2_1", but its scene is "零件2-1". Pass the part as the file spells it.
 */
function screwPart(part: string): Row {
  return screen(`零件${part.replace('-', '_')}`, `GameDls/prefab/game_dls/零件/零件${part}`, QUIET);
}

/**
 * The type asks for a row for each name in `GameType` except `Loading`, so a new type doesn't
 * compile until it has one. The bundle comes from the path and not from the key:
 * `XiaoYanZhanChangTipBox` lies in "GuChangJing". Order matters where names repeat, because a
 * search by name takes the first row: "打螺丝" finds `Game_dls`, not `Game_dlsLevel1`. Two rows may
 * also share a path, as the two for "firstLevelSelectView" do, but `provideScreen` throws when a
 * second type claims a path that already has an owner.
 */
const rows: Record<Exclude<keyof typeof GameType, 'Loading'>, Row> = {
  GM: screen('GM', 'CommonRes/prefab/GM', QUIET),
  GetAward: screen('奖励窗', 'CommonRes/prefab/getAward', QUIET),
  CommonTextTips: screen('通用提示文字', 'CommonRes/prefab/commonTextTips', QUIET),
  BingHu: place('冰壶', 'BingXueShiJie/prefab/bingHuGameView', { tag: '冰雪世界', map: 'binghu' }),
  JRMK_KuaiDi: screen('痛风快递进入门槛', 'NiFengKuaiDi/prefab/JRMK_KuaiDi'),
  NiFengKuaiDi: place('痛风快递', 'NiFengKuaiDi/prefab/niFengKuaiDiLayer', {
    tag: '小鸟快递',
    map: 'kuaidi',
  }),
  DiTanMaiHuo: place('地摊卖货', 'ditanmaihuo/prefab/ditan/ditan', { tag: '地摊', map: 'ditan' }),
  ShouLieChang: place('狩猎场', 'ShouLieChang/prefab/shouLieChang', {
    tag: '长白山',
    map: 'shoulie',
  }),
  TaoFen: place('掏下水道', 'TaoFen/prefab/taofen/TaoFen', { tag: '管道疏通', map: 'taofen' }),
  FanLaji: place('翻垃圾', 'lajizhan/prefab/lajizhan', { tag: '垃圾桶', map: 'lajitong' }),
  LajiResult: screen('翻垃圾结算', 'lajizhan/prefab/lajizhanResult', { tag: '垃圾桶结算' }),
  HJHA: place('钓鱼', 'diaoyu/prefab/diaoyu', { tag: '松花江', map: 'diaoyu' }),
  XiaoMaibu: place('小卖部', 'xiaomaibu/prefab/XiaoMaibu', { tag: '杂货铺', map: 'xiaomaibu' }),
  WZ_GameMain: levelShell('GameMain'),
  WZ_ExitTip: levelShell('ExitTip', { loading: false }),
  WZ_firstLevelSelectViewSW: levelShell('firstLevelSelectView'),
  WZ_firstLevelSelectView: place('文字_prefab', 'ZoomGame/prefab/view/firstLevelSelectView', {
    firstTag: '',
  }),
  WZ_GameFailTimeOutView: levelShell('GameFailTimeOutView', { loading: false }),
  WZ_GameFailView: levelShell('GameFailView', { loading: false }),
  WZ_GameSuccessView: levelShell('GameSuccessView', { loading: false }),
  WZ_LevelUnlock: levelShell('LevelUnlock', { loading: false }),
  WZ_pageNew: levelShell('pageNew', { loading: false }),
  WZ_TerrTip: levelShell('TerrTip', { loading: false }),
  WZ_tipPrefab: levelShell('tipPrefab', { loading: false }),
  WZ_GameMainZC: screen('找茬_prefab', 'ZoomGame/prefab/view/GameGC', {
    firstTag: '',
    map: 'wenzitiaozhan',
  }),
  SaiChe: place('新年红包', 'SaiChe/prefab/saiChe', { tag: '红包活动', map: 'xinniankuaile' }),
  JuQingDialog: screen('剧情对话', 'GameRes/JuQingChat/prefab/juQingDialog', QUIET),
  ChatList: screen('微信聊天列表', 'GameRes/JuQingChat/prefab/chatList', {
    tag: '聊天列表',
    firstTag: '微信聊天列表',
  }),
  ChatDialog: screen('微信聊天对话', 'GameRes/JuQingChat/prefab/chatDialog', {
    tag: '聊天对话',
    firstTag: '微信聊天对话',
  }),
  BiJiBen: screen('笔记本对话', 'GameRes/JuQingChat/prefab/biJiBen', { tag: '笔记本' }),
  Game_dls: place('打螺丝', 'GameDls/prefab/game_dls/game_dls', {
    tag: '技工学院',
    map: 'daluosi',
  }),
  Game_dlsLevel1: screen('打螺丝', 'GameDls/prefab/game_dls/dlsLevel1', { tag: '' }),
  Game_dlsResult: screen('打螺丝结算', 'GameDls/prefab/game_dls/dlsResult', { tag: '' }),
  Game_dlsLinjian1: screwPart('1'),
  Game_dlsLinjian2_1: screwPart('2-1'),
  Game_dlsLinjian2_2: screwPart('2-2'),
  Game_dlsLinjian3_1: screwPart('3-1'),
  Game_dlsLinjian3_2: screwPart('3-2'),
  Game_dlsLinjian4_1: screwPart('4-1'),
  Game_dlsLinjian4_2: screwPart('4-2'),
  Game_dlsLinjian5_1: screwPart('5-1'),
  Game_dlsLinjian5_2: screwPart('5-2'),
  Game_dlsLinjian6_1: screwPart('6-1'),
  Game_dlsLinjian6_2: screwPart('6-2'),
  Game_dlsLinjian7_1: screwPart('7-1'),
  Game_dlsLinjian7_2: screwPart('7-2'),
  Game_dlsLinjian7_3: screwPart('7-3'),
  Game_dlsLinjian8_1: screwPart('8-1'),
  Game_dlsLinjian9_1: screwPart('9-1'),
  Game_dlsLinjian9_2: screwPart('9-2'),
  Game_dlsLinjian9_3: screwPart('9-3'),
  Game_dlsLinjian9_4: screwPart('9-4'),
  Game_dlsLinjian9_5: screwPart('9-5'),
  CeBianLan: screen('侧边栏福利', 'GameRes/侧边栏/prefab/Cebianlan', { tag: '' }),
  Setting: screen('设置', 'GameRes/游戏设置/prefab/setting', { tag: '' }),
  BeiBao: screen('背包', 'GameRes/背包/prefab/beibaoPrefab'),
  GDaoYeShouGou: screen('倒爷收购', 'GameRes/倒爷收购/prefab/DaoYeShouGou', { map: 'daoye' }),
  MyRoom: place('房间', 'MainPrefab/MyRoom/prefab/myRoom'),
  JiuDianKaiYe: screen('一家酒馆开业', 'JiuGuan/kaiye/prefab/kaiyeLayer'),
  FengWeiHotel: place('一家酒馆', 'JiuGuan/jiudian/prefab/FengWeiHotel', {
    tag: '林氏酒楼',
    map: 'jiudian',
  }),
  FengWeiCaiPu: screen('酒馆菜谱', 'JiuGuan/jiudian/prefab/FengWeiCaiPu'),
  FengWeiZhaoPin: screen('酒馆招聘', 'JiuGuan/jiudian/prefab/FengWeiZhaoPin'),
  CityPrefab: place('城镇', 'chengZhen/CityPrefab'),
  TuFaShiJian: screen('突发事件', 'GameRes/TuFaShiJian/prefab/tuFaShiJian', { loading: false }),
  HeTongPrefab: screen('合同', 'GameRes/合同/prefab/DHeTong'),
  YanHuaNode: screen('烟花', 'chengZhen/yanHuaNode', QUIET),
  TaskFailNode: screen('任务失败', 'GameRes/TuFaShiJian/prefab/taskFailNode', { loading: false }),
  TaskInfoNode: screen('任务信息', 'GameRes/JuQingChat/prefab/taskInfoNode', QUIET),
  GameGuide: screen('剧情动画', 'MainPrefab/Guide/prefab/Guide'),
  DaJieJu: screen('大结局', 'DaJieJu/prefab/daJieJu', QUIET),
  GuideMskNode: screen('GuideMskNode', 'CommonRes/prefab/GuideMskNode', QUIET),
  GuideEnd: screen('剧情动画2', 'MainPrefab/Guide/prefab/GuideEnd'),
  XinYuanDan: screen('心愿单', 'MainPrefab/MyRoom/prefab/xinYuanDan'),
  SpecialTipsView: screen('特殊提示框', 'CommonRes/prefab/specialTipsView', {
    tag: '心愿单',
    loading: false,
  }),
  DiTanGoods: screen('地摊货仓', 'ditanmaihuo/prefab/ditan/goodsListDialog', QUIET),
  JiShiBen: screen('记事本', 'GameRes2/记事本/prefab/JiShiBen', { tag: '' }),
  ShiQuPrefab: place('市区', 'chengZhen/ShiQuPrefab'),
  DianYingTouZi: place('影视投资', 'DianYingTouZi/prefab/DianYingTouzi', { tag: '网红基地' }),
  GuPiao: place('股票', 'zhengquanzhongxin/prefab/stockMarketLayer', { tag: '证券中心' }),
  MeiNvZhaoMu: screen('美女招募', 'meiNvZhaoMu/prefab/meiNvZhaoMu'),
  MeiShiJieChanYe: place('美食街产业', 'MeiShiJie/prefab/MeiShiJie', { tag: '林氏美食城' }),
  MeiShiJieHeTong: screen('美食街合同', 'MeiShiJie/prefab/MeiShiJieHeTong'),
  MeiShiJieCaidan: screen('美食街菜单', 'GameRes/kaiye/prefab/kaiyeCaidanLayer', {
    loading: false,
  }),
  KaiYe: screen('开业', 'GameRes/kaiye/prefab/kaiyeLayer'),
  HuXinGongYuan: place('湖心公园', 'huxingongyuan/prefab/huxingongyuanLayer', { tag: '古玩市场' }),
  HuXinGouMai: screen('古董购买', 'huxingongyuan/prefab/fangruBeibao', { loading: false }),
  HuXinJianDing: screen('古董鉴定', 'huxingongyuan/prefab/jiandingLayer', { loading: false }),
  LinJiaDaYuan: screen('林家大院', 'LinJiaDaYuan/prefab/LinJiaDaYuan', QUIET),
  OpenShenShangGood: screen('身上物品', 'MainPrefab/MyRoom/prefab/shenShangWuPin', {
    loading: false,
  }),
  HaoYunBaoPeng: place('好运爆棚', 'haoyunbaopeng/prefab/sanXianGuiDong', { tag: '时来运转' }),
  FangChan: place('暖窝房产', 'fangchan/prefab/FangChan'),
  TaskResult: screen('剧情任务结果', 'MainPrefab/MyRoom/prefab/taskResult', { loading: false }),
  HuanYiTask515: screen('换衣任务', 'MainPrefab/MyRoom/prefab/huanYiTask515', { loading: false }),
  JuQingTipView: screen('剧情提示', 'GameRes/JuQingTips/prefab/JuQingTipView', { loading: false }),
  FuHuoQiLan: screen('俘获启兰', 'LV10042_FHFX/LV10042_FHFX'),
  ChongFanHaoMen: screen('重返豪门', 'ChongFanHaoMen/prefab/ChongFanHaoMen'),
  CFHMFailNode: screen('重返豪门失败', 'MainPrefab/MyRoom/prefab/cfhmFailNode', { loading: false }),
  ZhiShangTiSheng: screen('智商提升', 'GameRes/智商收益提升/prefab/zhiShangTiSheng', {
    loading: false,
  }),
  NewRoom: place('新房间', 'MainPrefab/NewRoom/prefab/NewRoom'),
  YeLianChang: place('冶炼厂', 'GameRes2/冶炼厂/prefab/WorkPrefab'),
  KaiKuangMainView: screen('开矿', 'kaiKuang/prefab/kaiKuangMainView'),
  KaiKuangFirstView: place('选择矿山', 'kaiKuang/prefab/kaiKuangFirstView'),
  SignHeTong: place('签合同', 'GameRes2/签合同/prefab/NiXiJiTuan'),
  WenRouYiJi: screen('温柔一击', 'ChongFanHaoMen/prefab/WenRouYiJi'),
  ZhaoChuShenFen: screen('找出真实身份', 'ChongFanHaoMen/prefab/ZhaoChuShenFen'),
  ZhaoChuYuPei: screen('找出玉佩', 'MainPrefab/NewRoom/prefab/ZhaoChuYuPei'),
  ZhaoChuShenFen2: screen('已经找出真实身份', 'ChongFanHaoMen/prefab/ZhaoChuShenFen2'),
  DingYue: screen('订阅', 'CommonRes/prefab/dingYueBox', QUIET),
  FKSC_Level1: place('疯狂诗词第一关', 'FengKuangShiCi/LeiLeiKa/level/level_1'),
  FKSC_Level2: screen('疯狂诗词第二关', 'FengKuangShiCi/LeiLeiKa/level/level_2'),
  FKSC_BuyPropNode: screen('疯狂诗词购买道具', 'FengKuangShiCi/LeiLeiKa/buyPropNode'),
  FKSC_Success: screen('疯狂诗词成功', 'FengKuangShiCi/LeiLeiKa/prefab/result_success'),
  FKSC_Fail: screen('疯狂诗词失败', 'FengKuangShiCi/LeiLeiKa/prefab/result_fail'),
  GuChangJing: place('古场景', 'GuChangJing/prefab/guChangJing'),
  ChaChang: place('茶场', 'ChaChang/prefab/chaChang'),
  ChaChangZhaoMu: screen('茶场招募', 'ChaChang/prefab/chaChangZhaoMu'),
  ChaChangHeTong: screen('茶场合同', 'ChaChang/prefab/chaChangHeTong'),
  FuZiJiaoLiu: screen('父子交流', 'FuZiJiaoLiu/prefab/fuZiJiaoLiu'),
  FeiGeChuanShu: screen('飞鸽传书', 'FeiGeChuanShu/prefab/feiGeChuanShu'),
  YeLianChangZhaoMu: screen('冶炼厂招募', 'YeLianChang/prefab/yeLianChangZhaoMu'),
  XunZhaoChuFeng: screen('寻找楚峰', 'XunZhaoChuFeng/prefab/XunZhaoChuFeng'),
  ZhuoJianXianChang: screen('捉奸现场', 'ZhuoJianXianChang/prefab/ZhuoJianXianChang'),
  BaiCaoJi: place('佰草集', 'BaiCaoJi/prefab/baiCaoJi'),
  BaiCaoJiShuoMing: screen('佰草集说明', 'BaiCaoJi/prefab/baiCaoJiShuoMing'),
  XiaoYanZhanChang: screen('硝烟战场', 'XiaoYanZhanChang/prefab/xiaoYanZhanChang'),
  XiaoYanZhanChangTipBox: screen('硝烟战场提示', 'GuChangJing/prefab/xiaoYanZhanChangTipBox'),
  ZhongHunGuiXiang: screen('忠魂归乡', 'ZhongHunGuiXiang/prefab/ZhongHunGuiXiang'),
  JiaLiGong: place('佳丽宫', 'JiaLiGong/prefab/JiaLiGong'),
  QinWangLing: place('秦王陵', 'QinWangLing/prefab/QinWangLing'),
  ChuJunZhiWei: screen('储君之位', 'ChuJunZhiWei/prefab/ChuJunZhiWei'),
  MuYiTianXia: screen('宫门哗变', 'MuYiTianXia/prefab/MuYiTianXia'),
  HuanHuiErZi: screen('换回儿子', 'HuanHuiErZi/prefab/HuanHuiErZi'),
  WangHouGong: place('王后宫', 'WangHouGong/prefab/WangHouGong'),
  KaiShiYiRong: screen('开始易容', 'KaiShiYiRong/prefab/KaiShiYiRong'),
};

/** All screens that can be opened, in the order of their numbers. */
export const screenTable: readonly ScreenRecord[] = Object.entries(rows).map(([name, row]) => ({
  gameType: GameType[name as keyof typeof GameType],
  ...row,
}));

/** The name under which `bundles` loads a screen alone. */
export const pathOf = ({ bundleName, prefabUrl }: ScreenRecord) => `${bundleName}/${prefabUrl}`;
