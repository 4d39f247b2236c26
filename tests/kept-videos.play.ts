/*
 * Runs one scenario for each entry of `OFFERS`, with videos that come late. The player asks for a
 * video, hears that there is none, and makes its reward useless before it arrives; the next press
 * must then bring the reward at once. The loop at the end holds this common order, and the steps
 * of an offer fill in what differs. The helpers above the table build such steps from the texts
 * and node names to be tapped or awaited.
 */
import { goToDesk } from '../src/features/businesses/group-tower/group-tower.steps';
import { turnToPackets } from '../src/features/businesses/opening/opening.steps';
import { layOut } from '../src/features/businesses/stall/stall.steps';
import { enterTavern, openRestaurant } from '../src/features/businesses/tavern/tavern.steps';
import { ready } from '../src/features/levels/shared/level.steps';
import { appraise, buyPiece } from '../src/features/markets/antiques/antiques.steps';
import { stake as backCandidate, turnPage } from '../src/features/markets/curtain/curtain.steps';
import { sendCars } from '../src/features/mini-games/car-race/car-race.steps';
import { pickACup, stake } from '../src/features/mini-games/cups/cups.steps';
import { progressOf, takeScrew } from '../src/features/mini-games/screws/screws.steps';
import { goToPlace } from '../src/features/places/shared/map/map.steps';
import { Good } from '../src/rules/good';
import { newProgress } from '../src/rules/screws/puzzle';
import { bagOf } from './goods';
import { type Player, playThrough } from './player';

// A video can appear when the game has stopped waiting for it. If there is nothing left by then that its
// reward could be used on, the next press of the button needs no video.

type Step = (player: Player) => Promise<unknown>;

/**
 * `arrive` and `comeBack` must both end where `button` can be tapped. `moveOn` runs after the game
 * has given up on the video, and has to leave its reward without a use; otherwise the reward would
 * be paid and nothing kept for the next press.
 */
interface Offer {
  button: string;
  start: Parameters<typeof playThrough>[1];
  /** Leads to the button. */
  arrive: Step;
  /** What the player does while nobody expects the video any more. */
  moveOn: Step;
  /** Leads to the button once more, if another way than before. */
  comeBack?: Step;
  /** Waits for what the button brings, for less time than a video takes. */
  receive: Step;
}

const leave: Step = (player) => player.tap('exitRoom');
/**
 * Only builds the step; the journey and then the taps, in the order given, happen when the
 * scenario runs it.
 */
const goTo =
  (place: string, ...taps: string[]): Step =>
  async (player) => {
    await goToPlace(player, place);
    for (const tap of taps) await player.tap(tap);
  };
/** Asks for the same thing again: it comes with the first video, and the second has nothing to do. */
const insistOn =
  (button: string): Step =>
  async (player) => {
    // This second request goes out while the first video is still on its way. The wait lets that
    // one pay before the script goes on.
    await player.tap(button);
    await player.wait(10);
  };
const choose =
  (level: string): Step =>
  async (player) => {
    await player.tap(level);
    await player.wait(0.2);
  };
/**
 * The short limit is part of the check: a node that went only after another video had played would
 * be too late.
 */
const gone =
  (node: string): Step =>
  (player) =>
    player.until(async () => !(await player.exists(node)), 2);

/** With a coat for the stall, and no conversation that would open by itself. */
const IN_TOWN: Offer['start'] = {
  task: 'MeetDealer',
  scene: 'CityPrefab',
  save: { curJuQingUnLockIndex: '', bagGoodsList: bagOf([Good.Coat]) },
};
const STALL = { start: IN_TOWN, arrive: goTo('ditan'), moveOn: leave };
const LEVEL = { start: { level: 'example' } };
/**
 * Fills all six places of the list below, so the first and the second purchase are of the same
 * piece.
 */
const HEAD = { goodId: 5, isBuy: false };

/**
 * This one wrong move is enough to fail the example level.
 */
const lose: Step = async (player) => {
  await ready(player);
  await player.drag('巧克力', '猫');
  await player.see('闯关失败');
};
/**
 * Makes no move and lets the clock run down. The 93 seconds are the longest wait allowed, not a
 * fixed pause.
 */
const runOutOfTime: Step = (player) => player.see('时间到', 93);

const OFFERS: Record<string, Offer> = {
  'higher prices at the stall': {
    ...STALL,
    button: '售价x150%',
    // The higher price cannot be seen until something is for sale, so the coat from `IN_TOWN` is
    // laid out first.
    receive: async (player) => {
      await layOut(player, 1, '衣服');
      await player.see('售价:3.7万', 1);
    },
  },
  'the hawker of the stall': {
    ...STALL,
    button: 'btnYaohe',
    // A countdown that reads 59s has only just begun, so it cannot be left over from an earlier
    // start.
    receive: (player) => player.see('59s', 2),
  },
  'the double price of an antique': {
    button: '翻倍卖出',
    start: {
      task: 'OpenFiveStalls',
      scene: 'HuXinGongYuan',
      save: { money: 1_600_000, appraisalIndex: 9, todayAntiqueIdList: Array(6).fill(HEAD) },
    },
    arrive: async (player) => {
      await buyPiece(player, 0);
      for (let step = 0; step < 3; step++) await appraise(player);
    },
    // The piece goes into the bag unsold, which leaves the video no sale to double.
    moveOn: (player) => player.tap('放入背包'),
    // No appraisals this time: buying the second piece is enough to reach the button.
    comeBack: (player) => buyPiece(player, 1),
    // The first piece was never sold, so the doubled sale of the second has to cover both
    // purchases. At a price of p each, 1,600,000 − 2p + 2p is the sum from the start again.
    receive: (player) => player.until(async () => (await player.save()).money === 1_600_000, 1),
  },
  'a clear road for the cars': {
    button: '龙让路\n就一次',
    start: IN_TOWN,
    arrive: goTo('xinniankuaile', '接到188个红包'),
    moveOn: leave,
    receive: (player) => player.until(async () => !(await player.isSeen('btn_ad')), 2),
  },
  'the packets of a crashed run': {
    button: '复活继续',
    start: IN_TOWN,
    arrive: async (player) => {
      await goTo('xinniankuaile', '接到188个红包')(player);
      await sendCars(player);
    },
    // Starting again drops the crashed run that the video would have continued.
    moveOn: async (player) => {
      await player.tap('重新开始');
      await leave(player);
    },
    receive: gone('failBg'),
  },
  'a prop for the poem tiles': {
    button: 'btnAD',
    start: { task: 'RaiseIQ' },
    arrive: goTo('rk_chuJunGong', '重新排列'),
    moveOn: async (player) => {
      await player.tap('buyPropNode/closeBtn');
      await leave(player);
    },
    receive: gone('buyPropNode'),
  },
  'the god finger, when the board is lost': {
    button: '神指',
    start: {
      task: 'RenovateTavern',
      save: {
        saveGameProgressData_nls: {
          ...newProgress(),
          freeJInshouzhi: 1,
          curGuanQiaNum: 3,
          fangZhiQu_cellData: [4, 3, 2, 2],
          paiQu_cellData: [6, 1, 2, 3, 4, 5, 1, 1].map((front) => [front, 5, 2, 6, 1, 3, 4]),
        },
      },
    },
    arrive: goTo('daluosi'),
    // Four screws, 4, 3, 2 and 2, are laid down already. One more loses the board, as `comeBack`
    // sees, so the finger has nothing left to point at.
    moveOn: (player) => takeScrew(player, 1),
    comeBack: async (player) => {
      await player.see('组装失败');
      await player.wait(0.5);
      await player.tap('确定');
      await goToPlace(player, 'daluosi');
    },
    receive: (player) => player.see('现在可点击场上任意一个螺丝', 1),
  },
  'the god finger, when no screw was taken with it': {
    button: '神指',
    start: {
      task: 'RenovateTavern',
      save: { saveGameProgressData_nls: { ...newProgress(), freeJInshouzhi: 1, curGuanQiaNum: 2 } },
    },
    arrive: goTo('daluosi'),
    // Here the late video does pay: the finger is ready to use. The player leaves without touching
    // a screw, and the unused finger must be free the next time.
    moveOn: async (player) => {
      await player.see('现在可点击场上任意一个螺丝', 4);
      await leave(player);
    },
    receive: (player) => player.see('现在可点击场上任意一个螺丝', 1),
  },
  'another order of the screws': {
    button: '重排',
    start: {
      task: 'RenovateTavern',
      save: {
        saveGameProgressData_nls: {
          ...newProgress(),
          freePaixu: 1,
          curGuanQiaNum: 3,
          fangZhiQu_cellData: [4],
        },
      },
    },
    arrive: goTo('daluosi'),
    moveOn: leave,
    // The save starts with one screw laid down, `[4]`. An empty list shows that the new order has
    // been made.
    receive: (player) =>
      player.until(async () => (await progressOf(player)).fangZhiQu_cellData.length === 0, 1),
  },
  'an extra place for screws that is open already': {
    button: '孔洞视频标',
    start: {
      task: 'RenovateTavern',
      save: {
        saveGameProgressData_nls: {
          ...newProgress(),
          curGuanQiaNum: 2,
          muBiaoQu_cellData: Array(19).fill(5),
          paiQu_cellData: [[5], [], [], [], [], [], [], []],
        },
      },
    },
    arrive: goTo('daluosi'),
    moveOn: insistOn('孔洞视频标'),
    // The save leaves a single screw on the board, so this tap wins level 2. The extra place
    // opened by the first video belonged to that level; in level 3 the button is there again.
    comeBack: async (player) => {
      await player.tap('luosi0_0');
      await player.see('恭喜过关');
      await player.tap('下一关');
      await player.see('第3关');
    },
    receive: (player) => player.until(async () => !(await player.isSeen('孔洞视频标')), 1),
  },
  'the end of a renovation that has ended': {
    button: '立即完成',
    start: { task: 'RenovateTavern', save: { money: 1_000_000 } },
    // Pressing with five seconds left makes sure that the renovation is over before the video
    // comes.
    arrive: async (player) => {
      await enterTavern(player);
      await openRestaurant(player, 0);
      await player.see('00:00:05', 60);
    },
    // Nothing to do: the renovation runs out by itself while the player waits for the video.
    moveOn: async () => {},
    // The first restaurant is finished, so the second one gives the button a renovation to end.
    comeBack: (player) => openRestaurant(player, 1),
    receive: (player) => player.until(() => player.exists('storey1/diningRoom'), 1),
  },
  'a tour of the grocery': {
    button: '全部兑换',
    start: { task: 'DeliverBaby' },
    arrive: goTo('xiaomaibu'),
    moveOn: (player) => player.tap('返回'),
    receive: (player) => player.see('单价：', 1),
  },
  'a tour of the grocery that is under way': {
    button: '全部兑换',
    start: { task: 'DeliverBaby' },
    arrive: goTo('xiaomaibu'),
    moveOn: insistOn('全部兑换'),
    // The tour may have opened more than one box, so they are closed until none is seen; only then
    // is the button within reach.
    comeBack: async (player) => {
      while (await player.isSeen('tankuang')) await player.tap('closeBtn');
    },
    receive: (player) => player.see('单价：', 1),
  },
  'new contracts for a desk that is full': {
    button: '立即刷新',
    start: {
      task: 'SmeltYuanbao',
      save: { nixiHetongNum: [0, 1, 2, 3, 4].map((heTongId) => ({ heTongId, isqianshu: true })) },
    },
    arrive: goToDesk,
    moveOn: insistOn('立即刷新'),
    comeBack: (player) => player.tap('下一张', 5),
    receive: (player) => player.see('剩余5份', 1),
  },
  'a level that is unlocked already': {
    button: '解锁本关',
    start: { scene: 'WZ_firstLevelSelectView' },
    arrive: choose('穿衣服'),
    // Both requests are for 穿衣服. The first video unlocks it and leaves the second without a use.
    // `comeBack` then chooses 爱的囚牢, whose lock has to disappear.
    moveOn: async (player) => {
      await choose('穿衣服')(player);
      await insistOn('解锁本关')(player);
    },
    comeBack: choose('爱的囚牢'),
    receive: (player) => player.until(async () => !(await player.isSeen('page1/爱的囚牢/lock')), 1),
  },
  'the hint of a story scene': {
    button: '提示1',
    start: { task: 'ReturnToMansion' },
    arrive: goTo('rk_daYuan'),
    moveOn: leave,
    receive: (player) => player.see('剧情提示', 2),
  },
  'the hint of a story scene that is open already': {
    button: '提示1',
    start: { task: 'ReturnToMansion' },
    arrive: goTo('rk_daYuan'),
    moveOn: insistOn('提示1'),
    // The first video has opened the hint, so its box is closed and the scene entered anew before
    // the button is pressed again.
    comeBack: async (player) => {
      await player.tap('确定');
      await leave(player);
      await goTo('rk_daYuan')(player);
    },
    receive: (player) => player.see('剧情提示', 2),
  },
  'the hint of a level that is open already': {
    button: 'tishiAd',
    start: { level: 'jixiantaosheng' },
    arrive: ready,
    moveOn: insistOn('tishiAd'),
    // The hint of the first level is open already and needs no second video. The kept one is
    // therefore spent in another level, 落难老太.
    comeBack: async (player) => {
      await player.tap('我知道了');
      await player.tap('主页');
      await player.tap('退出关卡');
      await player.tap('落难老太');
      await ready(player);
    },
    receive: (player) => player.see('关卡提示', 2),
  },
  'the way past a level': {
    button: '跳过本关',
    start: { level: 'jixiantaosheng' },
    arrive: (player) => player.tap('主页'),
    // Once the player is out of the level, there is none for the video to skip.
    moveOn: async (player) => {
      await player.tap('主页');
      await player.tap('退出关卡');
    },
    // The second press comes from within 落难老太, and skipping that level has to lead to 叫醒室友.
    comeBack: async (player) => {
      await player.tap('落难老太');
      await player.tap('主页');
    },
    receive: (player) => player.see('叫醒室友', 2),
  },
  'ten times the opening reward, had already': {
    button: '十倍红包',
    start: { task: 'RenovateTavern', save: { money: 300_000 } },
    arrive: async (player) => {
      await enterTavern(player);
      await player.tap('storey0/KaiyeBtn');
      await turnToPackets(player);
    },
    moveOn: insistOn('十倍红包'),
    // The packets of the first opening have been multiplied already, so the opening of the next
    // storey supplies new ones.
    comeBack: async (player) => {
      await player.tap('storey1/KaiyeBtn');
      await turnToPackets(player);
    },
    receive: gone('kaiyeLayer'),
  },
  'a reward that is doubled already': {
    button: '双倍领取',
    start: { task: 'SellBelongings', scene: 'FanLaji' },
    arrive: async (player) => {
      await player.tap('翻一翻');
      await player.see('恭喜获得');
      await player.wait(1);
    },
    moveOn: insistOn('双倍领取'),
    receive: gone('getAward'),
  },
  'half a stake that was returned already': {
    button: '返50%',
    start: { task: 'SellBelongings', scene: 'HaoYunBaoPeng', seed: 2, save: { money: 1000 } },
    // Half the stake is offered only after a loss, so rounds are played until one is lost.
    // `btnSure` closes the box of the round before; this also lets the same step serve as the way
    // back to the button.
    arrive: async (player) => {
      do {
        if (await player.exists('btnSure')) await player.tap('btnSure');
        await stake(player, '10%');
      } while (await pickACup(player));
    },
    moveOn: insistOn('返50%'),
    receive: gone('failBox'),
  },
  'the packets of a run that goes on already': {
    button: '复活继续',
    start: { task: 'MeetDealer', scene: 'SaiChe' },
    // The way back is `sendCars` alone: the first video has put the player into the run again, and
    // only another crash is needed.
    arrive: async (player) => {
      await player.tap('接到188个红包');
      await sendCars(player);
    },
    moveOn: insistOn('复活继续'),
    comeBack: sendCars,
    receive: gone('failBg'),
  },
  'the return on a candidate who has paid already': {
    button: '免费投资',
    start: { task: 'CastHeroine', scene: 'DianYingTouZi', save: { money: 1e9 } },
    arrive: async (player) => {
      await turnPage(player);
      await backCandidate(player, 3);
    },
    moveOn: insistOn('免费投资'),
    // The first candidate has to finish and be confirmed before another can be backed, and the
    // button comes with a new investment.
    comeBack: async (player) => {
      await player.until(() => player.exists('finishLayer'), 20);
      await player.wait(0.6);
      await player.tap('确 定');
      await player.wait(2);
      await backCandidate(player, 3);
    },
    receive: (player) => player.until(async () => !(await player.isSeen('免费投资')), 1),
  },
  'a revive, to who has begun again': {
    ...LEVEL,
    button: '复活',
    arrive: lose,
    moveOn: (player) => player.tap('再试一次'),
    receive: gone('GameFailView'),
  },
  'time, to who has given up': {
    ...LEVEL,
    button: '我要加时',
    arrive: runOutOfTime,
    moveOn: (player) => player.tap('放弃'),
    // More time is offered only when the clock has run out, so the new attempt is played down to
    // its end, too.
    comeBack: async (player) => {
      await player.tap('再试一次');
      await runOutOfTime(player);
    },
    // 1:29 is the clock one second after 1:30, so the extra time has been added and is running.
    receive: (player) => player.see('1:29', 2),
  },
};

for (const [name, offer] of Object.entries(OFFERS)) {
  const { button, start, arrive, moveOn, comeBack = arrive, receive } = offer;
  // `videos` stands after the spread, so every scenario gets late videos whatever its `start`
  // says.
  playThrough(`${name} is free the next time`, { ...start, videos: 'late' }, async (player) => {
    await arrive(player);
    await player.tap(button);
    // The game gives up here, but the video is still coming. `moveOn` has to be done before it
    // arrives.
    await player.see('暂时没有视频', 11);
    await moveOn(player);
    // The video has now come, found no use and been kept. Without this check, the press below
    // might come before the video.
    await player.see('下次免费', 4);
    await comeBack(player);
    // This press must be answered from what was kept, so `receive` allows less time than a new
    // video would need.
    await player.tap(button);
    await receive(player);
  });
}
