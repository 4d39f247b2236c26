/*
 * Checks the text that carries a player to the data server and back, and the choice between such a
 * copy and the record on this device. The first tests write the record with `sendDataToUrl`, read
 * it with `readDataByUrl` and compare the stored state before and after, also for short, damaged
 * or odd input. The later ones go through `CloudCopy.receive`, which only returns a function when
 * the copy wins; `take` runs it. All of them share the global `User` record, so every test loads
 * it from an empty store of its own.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { idOf } from '../../../tests/goods';
import { GameMgr, GuideStage, gameData, User } from '../../core/save';
import { GameType } from '../../core/screens';
import { MemoryStore, stage } from '../../engine';
import { FengWeiManager, IndustryManager } from '../businesses';
import { Good } from '../good';
import { preparedCloudText } from '../saves/prepared-cloud-text';
import { MainTaskIdEnum, type TaskName } from '../story/task-ids';
import { TaskManager } from '../task-manager';
import { UserManager } from '../user-manager';
import { CloudCopy } from './cloud-copy';

const { sendDataToUrl, readDataByUrl } = UserManager;

/**
 * Kept at hand so that a test can read the backup of a replaced player or make writing fail.
 */
let store: MemoryStore;

beforeEach(() => {
  stage.clear();
  store = new MemoryStore();
  GameMgr.getInstance_custom().loadGameData(store, 'data');
});

/**
 * A snapshot in plain data, which later changes to the record can't alter.
 */
const stored = () => JSON.parse(User.getSaveData_custom());

it('writes a new game', () => {
  const items = sendDataToUrl().split(';');
  expect(items.slice(0, 8)).toEqual([
    'money:0',
    'userIQ:50',
    'day:1',
    'bagGood:',
    'roomGoodStatus:0',
    'fengweiHotel:',
    'canInterGameList:',
    `HeTong:${Array(11).fill('false').join('?')}`,
  ]);
  // A key without a colon is how an item with a null value is written.
  expect(items).toContain('ditan1');
  expect(items.slice(-2), 'nothing follows END_KEY').toEqual(['isFinishTask567:false', '']);
  // Items that a new game has no value for are left out altogether, which differs from an empty
  // value such as `bagGood:`.
  expect(items.join()).not.toMatch(/TaskInfo|_nls|ditan:|diaoyu/);
});

it('carries a player to another device', () => {
  // The values reach odd corners of the format: 1.5e21 is printed with an exponent, and names are
  // Chinese. The last two must fit the story, since reading works them out from it: with
  // `isFinishTask567` set, the ordinal is the length of the task table, and all rows with a shell
  // rate have begun, the highest being 6.
  const progress = {
    money: 1.5e21,
    userIQ: 120,
    day: 44,
    bagGoodsList: [
      { goodId: Good.Board, goodNum: 2, leftTimelinessNum: 0 },
      { goodId: Good.ApsaraPendant, goodNum: 1, leftTimelinessNum: 0 },
    ],
    canInterGameList: [GameType.FanLaji, GameType.DiTanMaiHuo],
    userHeTong: { ...gameData.userHeTong, buyDitan: true, buyChaChang: true },
    nianHuoExistIdTab: [Good.Board],
    curJuQingUnLockIndex: 'WX_2',
    curUnLockMainTaskInfo: { Id: 0, StartDay: 0, EndDay: 0, IsFinish: true },
    curUnLockSubTaskInfo: { Id: 3, curProgressNum: 1, targetProgressNum: 2, IsFinish: false },
    firstStepIndex: GuideStage.Done,
    taofenArray: { tanhuang: 1, xichen: 2 },
    shouLiChang_wangAd: 5,
    ditan_data: [
      { dataCol: 'unlock_4', dataVal: true },
      { dataCol: 'unlock_5', dataVal: false },
      { dataCol: 'unlock_6', dataVal: true },
    ],
    chatRecordData: {
      XG_CunZhang: [
        { indexStr: 'XG_1', isFinish: true },
        { indexStr: 'XG_6', isFinish: false },
      ],
      WX_LaoPo: [{ indexStr: 'WX_1', isFinish: true }],
    },
    myStockData: { 林氏集团: { stockName: '林氏集团', buyPrice: 12, prossess: 100 } },
    myFangChanData: { 海景房: { FangChanName: '海景房', buyPrice: 9000, prossess: 1 } },
    BaoweiData: { ...gameData.BaoweiData, isQianYue: true },
    shouYiMoneyCount: { 快递: 800.5, 茶场: 0 },
    jieSuoBaseIQ: { JiuGuan: 52 },
    daoyeGoodList: [{ goodId: idOf('鱼骨'), buyNum: 2, buyPercent: 1.2, gameType: '松花江畔' }],
    levelNum_Array: [1, 0, 1, ...Array(59).fill(0)],
    successLevels: [0, 2],
    yuanBao: 20,
    jinBiYuanBaoShowStatus: 1,
    isFinishTask567: true,
    curTaskIndex: TaskManager.taskTable.length,
    sanXianGuiDongRateIndex: 6,
  };
  Object.assign(gameData, structuredClone(progress));
  FengWeiManager.init();
  FengWeiManager.unLockIndustryByID(1);
  IndustryManager.init();
  IndustryManager.unLockIndustryByID(15);
  IndustryManager.setLevelUpByID(15, 10);
  // Taken after the businesses are set up, since that adds their records to the save.
  const before = stored();
  const text = sendDataToUrl();
  expect(text).toContain(`bagGood:${Good.Board},2?${Good.ApsaraPendant},1;`);
  expect(text).toContain('canInterGameList:10?7?;');
  expect(text).toContain('money:1.5e+21;');

  // Empties the record, so that whatever is found afterwards came out of the text.
  User.restartGame();
  readDataByUrl(text);
  // The exceptions: of `BaoweiData` the text restores just the one flag, and `restartGame` leaves
  // its mark, which `readDataByUrl` by itself does not clear.
  expect(stored()).toEqual({
    ...before,
    BaoweiData: { isQianYue: true },
    firstInNew: false,
    isRestarted: true,
  });
  expect(sendDataToUrl()).toBe(text);
});

// JavaScript would turn some of these into numbers: `Number('')` is 0 and `Number('1e999')` is
// Infinity. Neither may pass for a value, or `day:` would set the day to 0. A list with no usable
// element must leave the old list alone.
it.each([
  // Not a number, or none at all
  ['money:NaN;userIQ:x;day:;yuanBao:Infinity;newRoomStatus:1e999'],
  ['taofen:x?;shoulie:?y;successLevels:z?;rarEdUnLockList:'],
  ['bagGood:x,y?NaN,2'],
  ['curUnLockMainTaskInfo:x?1?2?false'],
  ['wanFaShouYiData:快递&x?;jieSuoBaseIQData:?;meiShiJieListData:1&false&x?'],
  ['myStockData:undefined&1&2?&3&4?;myFangChanData:a&b&c?'],
  // No such items, or no values
  ['__proto__:1;constructor:2;toString:3;bagGood;ditan1;;:;money'],
  ['ChatRecordData:XG_1&#&a,true#XG_2;fengweiHotel:;HeTong:;isFinishTask567:'],
])('ignores %s', (text) => {
  // Something to lose: with an empty bag, a list that was wrongly cleared would go unnoticed.
  User.addBagGoodsList({ goodId: 1, goodNum: 1 });
  const before = stored();
  readDataByUrl(text);
  expect(stored()).toEqual(before);
});

it('fills in from the tables what a copy lacks of the taverns and stalls', () => {
  // The position tells which tavern is meant, so the empty third element must keep its place. The
  // fifth has level 80 but no time and gets 1200; the sixth has neither a possible level nor a
  // possible time and comes out locked, with 78 and 1200.
  readDataByUrl('fengweiHotel:60,0?70,12??x,y?80?99999,-5?0,99999');
  expect(FengWeiManager.records()).toMatchObject([
    { isLock: false, levelNum: 60, zhuangxiuTime: 0, earnMoney: 88 },
    { isLock: false, levelNum: 70, zhuangxiuTime: 12, earnMoney: 283 },
    { isLock: true, levelNum: 78, zhuangxiuTime: 600 },
    { isLock: true, levelNum: 70, zhuangxiuTime: 600 },
    { isLock: false, levelNum: 80, zhuangxiuTime: 1200 },
    { isLock: true, levelNum: 78, zhuangxiuTime: 1200 },
    { isLock: true, zhuangxiuTime: 1800 },
    { isLock: true },
    { isLock: true, levelNum: 75, zhuangxiuTime: 2700, earnMoney: 2207 },
  ]);

  // Here the first field is the id, so order doesn't matter. Id 77 has no industry and adds no
  // record: there remain 34, with ids 0 and 33 open. Industry 33 came without a level and gets
  // 380.
  readDataByUrl('meiShiJieListData:33&false?0&false&1&381?77&false&1&380&1&1&1&1?');
  expect(IndustryManager.records()).toHaveLength(34);
  expect(IndustryManager.opened()).toMatchObject([
    { IndustryId: 0, levelNum: 381, earnMoney: 20_799 },
    { IndustryId: 33, levelNum: 380, earnMoney: 77_860, earnMoneyTime: 1 },
  ]);
});

it('keeps hostile names apart from the program', () => {
  readDataByUrl(
    'myStockData:__proto__&1&2?;wanFaShouYiData:__proto__&5?constructor&6?;ChatRecordData:__proto__&a,true#',
  );
  // On an ordinary object, assigning a record to this key would change the prototype and leave no
  // key to list.
  expect(Object.keys(User.getMyStockData())).toEqual(['__proto__']);
  expect(User.getShouYiMoneyCount('constructor')).toBe(6);
  // Every ordinary object inherits a `toString`; it must not be taken for an amount.
  expect(User.getShouYiMoneyCount('toString')).toBe(0);
  expect(User.checkIsIncludeIndexStr('__proto__', 'a')).toBe(true);
  expect(Object.getPrototypeOf({})).toEqual(Object.prototype);
  expect(({} as Record<string, unknown>).stockName).toBeUndefined();
});

it('writes each contract in its place, where older copies have it', () => {
  const places = [
    'buyDitan',
    'buyChiTang',
    'buildChiTang',
    'isBuildChiTangFinish',
    'buyKuaiDiZhan',
    'buyXiaShuiDao',
    'buyJiuGuan',
    'buyJiTuan',
    'buyDaYuan',
    'buyYeLianChang',
    'buyChaChang',
  ] as const;
  // The item holds bare words without names, so a contract is known by its position alone. Signing
  // one at a time shows up any two that are swapped: `buyChiTang` must give `false?true?false` and
  // so on.
  for (const signed of places) {
    User.restartGame();
    User.getUserHeTong()[signed] = true;
    const words = places.map((name) => name === signed);
    expect(sendDataToUrl()).toContain(`HeTong:${words.join('?')};`);
  }
});

it('reads short lists', () => {
  Object.assign(gameData.userHeTong, { buyChiTang: true, buyChaChang: true });
  // Ten words for eleven contracts: the missing last one, `buyChaChang`, becomes false although it
  // was signed. The `x` counts as true, because any word but `false` does.
  readDataByUrl(
    `HeTong:true?x?false${'?true'.repeat(7)};ditan:true;rarEdUnLockList:1?0?1?;shoulie:1`,
  );
  expect(User.getUserHeTong()).toMatchObject({
    buyDitan: true,
    buyChiTang: true,
    buildChiTang: false,
    buyYeLianChang: true,
    buyChaChang: false,
  });
  expect(User.getDitanData().map(({ dataVal }) => dataVal)).toEqual([true, false, false]);
  expect(User.getUnlockLevel()).toBe(2);
  expect(User.getSLCGongJianAd()).toBe(1);
});

it('loses nothing of the screw puzzle, also over a restart', () => {
  const items = [
    'curGuanQiaNum_nls:4',
    'guankaCaowei_nls:5,6,5,5,5,7,7,8',
    'freeJInshouzhi_nls:2',
    'freePaixu_nls:0',
    'isTongGuan_nls:true',
  ];
  readDataByUrl(items.join(';'));
  // Goes through the save format as well, so the puzzle must survive both the cloud text and a
  // reload of the record.
  User.initiUser_custom(stored());
  expect(sendDataToUrl().split(';')).toEqual(expect.arrayContaining(items));
  // The items above mention no cells, yet the progress read from them has its full board.
  expect(User.getSaveGameProgressData_nls()?.paiQu_cellData.flat()).toHaveLength(193);
  User.restartGame();
  expect(sendDataToUrl()).not.toMatch(/_nls/);
});

it.each(['9', '-1', '2.5'])('takes no screw level %s, and no tray that cannot be', (level) => {
  // Of the trays only the 6 is accepted. The 7, 0, x and 4 give way to 5, and the three that are
  // not listed come out as 6, 7 and 7. Unlike the contracts, `yes` doesn't count as true here.
  readDataByUrl(`curGuanQiaNum_nls:${level};guankaCaowei_nls:6,7,0,x,4;isTongGuan_nls:yes`);
  expect(User.getSaveGameProgressData_nls()).toMatchObject({
    curGuanQiaNum: 1,
    guankaCaowei: [6, 5, 5, 5, 5, 6, 7, 7],
    isTongGuan: false,
  });
});

it.each<[string, TaskName, number]>([
  ['curUnLockMainTaskInfo:535?3?10003?false;curJuQingUnLockIndex:', 'SmeltYuanbao', 6],
  ['curUnLockMainTaskInfo:511?3?10003?false;curJuQingUnLockIndex:', 'BuyMilkPowder', 1],
  ['curUnLockMainTaskInfo:0?0?0?true;curJuQingUnLockIndex:WX_6', 'MeetDealer', 0],
])('works out from the story what the text lacks: %s', (text, lastTask, shellRate) => {
  // In the last case no task is under way, so the index decides: WX_6 is due and would start 511,
  // hence the task before it, MeetDealer, began last. The shell rate is still 0, as rate 1 comes
  // with the end of WX_6. Task 535 lies beyond all six rates.
  readDataByUrl(text);
  const ordinal = TaskManager.getTaskConfigById(MainTaskIdEnum[lastTask])?.subtitle;
  expect([User.getCurTaskIndex(), User.getSanXianGuiDongRateIndex()]).toEqual([ordinal, shellRate]);
});

it('does nothing without a text', () => {
  stage.frameEnds.clear();
  readDataByUrl(null);
  expect(stage.frameEnds.size).toBe(0);
});

/** What the main scene does with the server's answer. */
function take(text: string | null): boolean {
  // The decision and the replacement are separate steps: until the returned function runs, the
  // record on this device is still in place.
  const replace = CloudCopy.receive(text);
  replace?.();
  return replace !== undefined;
}

/** Every text ends like this, as long as it is whole. */
const END = 'isFinishTask567:false;';
/**
 * Three tasks in the order of the story, so that a copy can be behind, level or ahead.
 */
const { CleanRoom: FIRST, DeliverBaby: EARLY, FaceWife: LATE } = MainTaskIdEnum;
const at = (id: number) => `curUnLockMainTaskInfo:${id}?1?9?false;`;

// The story counts first and days only break a tie. At the same task, day 4 against day 4 is no
// gain, and a copy without a day counts as day 0. A copy with 205 days at EARLY loses to a player
// with 63 at LATE, and the reverse wins. A copy still in the first scene loses to a played record
// despite its 9 days.
it.each([
  ['a new player', 0, FIRST, 1, `day:1;money:5;${END}`, true, false],
  ['a new player, without a copy', 0, FIRST, 1, null, false, false],
  ['a player who is less far', 1, FIRST, 3, `money:5;day:4;${at(FIRST)}${END}`, true, true],
  ['a player who is as far', 1, FIRST, 4, `money:5;day:4;${at(FIRST)}${END}`, false, false],
  [
    'a player, with a copy that idled in the first scene',
    1,
    FIRST,
    4,
    `day:9;firstStepIndex:0;${at(FIRST)}${END}`,
    false,
    false,
  ],
  ['a player, with a copy of unknown age', 1, FIRST, 4, `money:5;${at(FIRST)}${END}`, false, false],
  ['days of play, with a copy that idled', 9, LATE, 63, `day:205;${at(EARLY)}${END}`, false, false],
  ['days of idling', 1, EARLY, 205, `money:5;day:63;${at(LATE)}${END}`, true, true],
])('weighs the copy against %s', (_, step, task, day, text, isApplied, isReplaced) => {
  User.setFirstStepIndex(step);
  User.setCurUnLockMainTaskInfo({ Id: task });
  User.setDay(day);
  User.setMoney(2);
  expect(take(text)).toBe(isApplied);
  expect(User.getMoney()).toBe(isApplied ? 5 : 2);
  // Only a played record gets a backup, and it must hold the old money, 2; a new player is
  // replaced without one.
  expect(JSON.parse(store.read('data.replaced') ?? '{}').money).toBe(isReplaced ? 2 : undefined);
  expect(User.getFirstIn()).toBe(false);
});

it('gives up no player for half a copy, and nobody for what can be none', () => {
  const whole = preparedCloudText('FaceWife');
  // Cut after 1/18, 2/18 and so on up to 17/18 of the length, so each lacks the item that marks
  // the end.
  const cuts = Array.from({ length: 17 }, (_, i) => whole.slice(0, (whole.length * (i + 1)) / 18));
  // Ends like a whole copy but has some seven million characters more, so it is the length that
  // rules it out.
  const endless = `ChatRecordData:a&${'1,true|'.repeat(1_000_000)}#;${whole}`;
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  User.setFirstStepIndex(GuideStage.Cleaning);
  for (const text of [...cuts, endless]) expect(take(text), text.slice(-40)).toBe(false);
  expect([take(whole), User.getCurUnLockMainTaskInfo().Id]).toEqual([true, LATE]);

  // A new player has nothing to lose.
  User.restartGame();
  // `restartGame` marks a reset, and after a reset no copy wins. Clearing the mark makes this an
  // ordinary new player.
  User.setIsRestarted(false);
  expect(take(endless)).toBe(false);
  // The first 13/18 of the text. It lacks its end, but the task is already in it, and for a new
  // player part of a copy is better than nothing.
  expect([take(cuts[12] as string), User.getCurUnLockMainTaskInfo().Id]).toEqual([true, LATE]);
  warn.mockRestore();
});

it('leaves nothing of the played record beside a copy that wins', () => {
  User.setFirstStepIndex(GuideStage.Cleaning);
  User.setCurUnLockMainTaskInfo({ Id: FIRST, StartDay: 1, EndDay: 10001, IsFinish: false });
  User.setChatRecordData('chat', 'DH_1', true);
  User.setUserId('me');
  // WX_2 starts no task, so the search goes on to DH_2 with 503 and places the copy just before
  // it, which is ahead of FIRST. The text has neither a task nor chats: both must end up empty and
  // not keep the old player's.
  expect(take(`day:9;firstStepIndex:3;curJuQingUnLockIndex:WX_2;${END}`)).toBe(true);
  expect([User.getCurUnLockMainTaskInfo(), User.getAllChatRecordData()]).toEqual([{}, {}]);
  // The user id is not progress and stays with the device.
  expect([User.getCurJuQingUnLockIndex(), User.getUserId()]).toEqual(['WX_2', 'me']);
});

it('gives up no player whom it has no place to keep', () => {
  User.setFirstStepIndex(GuideStage.Cleaning);
  vi.spyOn(store, 'write').mockImplementation(() => {
    throw new Error('full');
  });
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The copy would win, both being before the first task and day 9 beating day 1. But the backup
  // can't be written, so `receive` stops before it returns a replacement.
  expect(take(`day:9;money:5;${END}`)).toBe(false);
  // `firstIn` is still true, since a better copy that couldn't be used counts as no answer from
  // the server.
  expect([User.getMoney(), User.getFirstIn()]).toEqual([0, true]);
  warn.mockRestore();
});
