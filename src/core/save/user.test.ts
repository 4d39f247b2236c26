/*
 * Checks how the save record takes up stored values and how the accessors of `User` change it. The
 * record starts each test as that of a new game on a fixed Monday; stored values go in through
 * `initiUser_custom`, and results are largely compared as parsed JSON, as a save would hold them.
 * Requests for a save are read from `stage.frameEnds`, which is emptied before each test.
 * `disturb` and `changedSince` work as a pair: one alters the fields, the other names those that
 * differ.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { setNow, stage } from '../../engine';
import { wires } from '../base/wires';
import { EventMgr, kpd_Event } from '../events';
import { User } from './user';
import { FIELDS, gameData } from './user-game-data';

const MONDAY = new Date(2024, 4, 6, 20).getTime();
const DAY = 86400000;

beforeEach(() => {
  stage.clear();
  setNow(MONDAY);
  User.initiUser_custom();
  stage.frameEnds.clear();
});

/** The record as plain data. */
const stored = () => JSON.parse(User.getSaveData_custom());

/** Has the identifying member of every kind of entry. */
const ENTRY = Object.fromEntries(
  'id Id goodId IndustryId heTongId titleStr dataCol stockName FangChanName changeDay curGuanQiaNum'
    .split(' ')
    .map((name) => [name, 9]),
);

/**
 * `JSON.parse` makes `__proto__` a member of its own, as a stored text would; in an object literal
 * it would set the prototype.
 */
const NEWER = JSON.parse('{"shoes":2,"__proto__":{"money":8}}');

/** Another value of the same kind in every field. */
function disturb(): Record<string, unknown> {
  const others = Object.entries(gameData).map(([name, value]) => {
    if (typeof value === 'number') return [name, value + 7];
    if (typeof value === 'boolean') return [name, !value];
    if (typeof value === 'string') return [name, 'x'];
    const field = FIELDS[name as keyof typeof FIELDS];
    // One bait for several kinds of record: the ids of `ENTRY` for a single record, and a number,
    // an entry and a list of entries for maps of these. `fit` makes of it what the field can hold.
    const members = { ...ENTRY, number: 9, entry: ENTRY, entries: [ENTRY] };
    return [name, field.fit(Array.isArray(value) ? [ENTRY, 9, true] : members)];
  });
  return Object.assign(gameData, Object.fromEntries(others), { wordGameAnswerUnlock: [] });
}

function changedSince(before: Record<string, unknown>): string[] {
  // Goes by the names in the record as it is now, and in its order, so callers must list the names
  // in that order.
  const after = stored();
  return Object.keys(after).filter((name) => {
    return JSON.stringify(after[name]) !== JSON.stringify(before[name]);
  });
}

it('takes up what it has stored', () => {
  disturb();
  const before = stored();
  User.restartGame();
  // Weekday 1 and a Monday stamp make this the same day; otherwise the daily fields would be reset
  // too.
  User.initiUser_custom({ ...before, lastOnlineTime: 1, lastOnlineTimestamp: MONDAY });
  expect(changedSince(before)).toEqual([
    'lastOnlineTime',
    'lastOnlineTimestamp',
    'isNewDay',
    'levelNum_Array',
  ]);
});

// The last column names just what differs from a new record. In the first row 'five' becomes NaN
// and '' is not converted at all, so both fall back to their defaults, while '5' becomes 5.
it.each([
  ['texts for numbers', { money: '5', day: 'five', userIQ: '' }, { money: 5 }],
  ['null for a list', { headImgUnlock: null }, { headImgUnlock: ['headImg1'] }],
  ['a record for a list', { bagGoodsList: { goodId: 1 } }, { bagGoodsList: [] }],
  ['a list for a map', { myStockData: [1] }, { myStockData: {} }],
  ['a number for a flag', { isChongFanHaoMen: 1 }, { isChongFanHaoMen: false }],
  ['a list for a record that may be absent', { saveGameProgressData_nls: [] }, {}],
  [
    'wrong members',
    { taofenArray: { tanhuang: true, xichen: 3 } },
    { taofenArray: { tanhuang: 0, xichen: 3 } },
  ],
  ['an empty record for one that may be absent', { saveGameProgressData_nls: {} }, {}],
  [
    'wrong members of entries',
    {
      bagGoodsList: [
        { goodId: 1, goodNum: '2' },
        { goodNum: 2 },
        { goodId: 3, goodNum: null, x: 9 },
      ],
    },
    {
      bagGoodsList: [
        { goodId: 1, goodNum: 2 },
        { goodId: 3, goodNum: 1, x: 9 },
      ],
    },
  ],
  [
    'wrong values in maps',
    {
      shouYiMoneyCount: { a: '2', b: {}, c: 0 },
      chatRecordData: { a: 1, b: [{ indexStr: 'WX_1' }] },
    },
    {
      shouYiMoneyCount: { a: 2, c: 0 },
      chatRecordData: { b: [{ indexStr: 'WX_1', isFinish: false }] },
    },
  ],
  [
    'a gap where the index has a meaning',
    { meiNvZhaoMuData: [null, { unLockTab: 2, zhaoMuTime: 5 }] },
    {
      meiNvZhaoMuData: [
        { unLockTab: [], zhaoMuTime: 0, zhaoMuBeiShu: 1 },
        { unLockTab: [], zhaoMuTime: 5, zhaoMuBeiShu: 1 },
      ],
    },
  ],
  [
    'empty values',
    { userIQ: 0, headImg: '', firstIn: false },
    { userIQ: 0, headImg: '', firstIn: false },
  ],
  [
    'gaps among records',
    { bagGoodsList: [null, { goodId: 1, goodNum: 2 }, 7] },
    { bagGoodsList: [{ goodId: 1, goodNum: 2 }] },
  ],
  [
    'a name that leads to what all records share',
    JSON.parse('{"taofenArray":{"__proto__":{"shoes":2},"xichen":3}}'),
    { taofenArray: { tanhuang: 0, xichen: 3 } },
  ],
  ['fields of a newer version', NEWER, NEWER],
])('restores from %s', (_, values, expected) => {
  const before = stored();
  User.initiUser_custom(values);
  const { levelNum_Array, ...after } = stored();
  expect(after).toEqual({ ...before, levelNum_Array: undefined, ...expected });
  expect(levelNum_Array).toHaveLength(62);
  expect('shoes' in {}).toBe(false);
});

// The index is the level. Only the number 1 unlocks, so 2, null and the text '1' give 0; slots
// past the 62 levels are cut off. Without a list, `levelNum` 3 unlocks levels 0 to 3.
it.each([
  [
    [1, 2, null, 0, 1, '1'],
    [1, 0, 0, 0, 1],
  ],
  [Array(70).fill(1), Array(62).fill(1)],
  [undefined, [1, 1, 1, 1]],
])('gives each level one slot: %j', (levelNum_Array, first) => {
  User.initiUser_custom({ levelNum: 3, ...(levelNum_Array && { levelNum_Array }) });
  const slots = [...first, ...Array(62 - first.length).fill(0)];
  expect(gameData.levelNum_Array).toEqual(slots);
});

it('keeps the first helps of each level', () => {
  const helps = [{ level: 3, flag: [1] }, null, { level: 3, flag: [2] }, { level: 4, flag: [2] }];
  User.initiUser_custom({ wordGameAnswerUnlock: helps });
  // Of the two entries for level 3 the first wins, and the null is dropped, which leaves levels 3
  // and 4.
  expect(User.getUnlockWordgameAnswer(3)).toEqual([1]);
  expect(gameData.wordGameAnswerUnlock).toHaveLength(2);
  expect(User.getUnlockWordgameAnswer(5)).toBe(0);
});

it('begins daily things anew on another date only', () => {
  const daily = {
    isFinishCeBianLanAward: false,
    nixiHetongNum: [],
    kuaiDiList: [],
    chaChangList: [],
    baiCaoJiList: [],
    guShuList: [],
    todayAntiqueIdList: [],
    appraisalIndex: 5,
    kaiKuangFreeNum: 5,
    curDayMountingArr: [],
    laJiFreeNum: 3,
    FanLajiTimeStamp: 0,
    bingHuFreeNum: 5,
    BingHuTimeStamp: 0,
    saiCheFreeNum: 3,
    isKuaiDiKaiQi: [],
    kuaiDiMangHeNum: 4,
    sanXianGuiDongFreeNum: 5,
    sanXianGuiDongVDTime: 0,
    jiaLiGongFreeNum: 1,
    qingQangLingFreeNum: 4,
  };
  disturb();
  User.initiUser_custom({ ...stored(), lastOnlineTime: 1, lastOnlineTimestamp: MONDAY });
  const monday = stored();

  setNow(MONDAY + 3600000);
  User.initiUser_custom(monday);
  expect(changedSince(monday)).toEqual(['lastOnlineTimestamp']);

  // A week later the weekday is the same.
  for (const days of [1, 7]) {
    // After 1 day the weekday differs; after 7 it is Monday again, and only the date from
    // `lastOnlineTimestamp` gives the new day away.
    setNow(MONDAY + days * DAY);
    User.initiUser_custom(monday);
    expect(stored()).toMatchObject(daily);
    const clock = days === 1 ? ['lastOnlineTime', 'lastOnlineTimestamp'] : ['lastOnlineTimestamp'];
    // Exact in both directions: when a field becomes daily, or stops being so, `daily` has to
    // follow, with the name at its place in the record's order.
    expect(changedSince(monday)).toEqual([...clock, ...Object.keys(daily)]);
  }
});

it('counts a start without a known weekday as a new day', () => {
  // A missing `lastOnlineTime` never equals today's weekday, which is enough for a reset: the
  // stored 0 becomes the daily 5.
  User.initiUser_custom({ appraisalIndex: 0 });
  expect(User.getAppraisalIndex()).toBe(5);
});

it('begins a new game in the same record', () => {
  const fresh = stored();
  disturb();
  const { userId, otherPlatformUserID, lastOnlineTime, lastOnlineTimestamp } = gameData;
  const kept = { userId, otherPlatformUserID, lastOnlineTime, lastOnlineTimestamp };
  User.restartGame();
  expect(stored()).toEqual({
    ...fresh,
    ...kept,
    isRestarted: true,
    firstInNew: false,
  });
  // Other modules hold on to the `gameData` object, so a restart has to refill it instead of
  // replacing it.
  expect(User._gameData_custom).toBe(gameData);
  expect(stage.frameEnds.size).toBe(1);
});

it('reports first entries once for each run', () => {
  User.setDadianListGame('地摊-玩家', true);
  expect(User.getDadianListGame()['地摊-玩家']).toBe(true);
  // `toText` puts an empty list in place of the marks, so no stored record brings them back.
  expect(stored().dadianListGame).toEqual([]);
});

it('keeps the counters of the level pass until a new game begins', () => {
  const { dayUnlock } = stored();
  User.initiUser_custom({ dayUnlock: { DayUnlockAllNum: 2 } });
  expect(stored().dayUnlock).toEqual({ ...dayUnlock, DayUnlockAllNum: 2 });
  User.restartGame();
  expect(stored().dayUnlock).toEqual(dayUnlock);
});

it('asks for a save as each accessor promises', () => {
  const asks = (change: () => void): boolean => {
    stage.frameEnds.clear();
    change();
    return stage.frameEnds.size > 0;
  };
  expect(asks(() => User.setDay(2))).toBe(true);
  expect(asks(() => User.setDay(3, false))).toBe(false);
  expect(asks(() => User.setCurSaveStockDay(3))).toBe(false);
  // A text or NaN is refused and asks for nothing, whereas 0 is a proper amount.
  expect(asks(() => User.setMoney('5' as never))).toBe(false);
  expect(asks(() => User.setMoney(Number.NaN))).toBe(false);
  expect(asks(() => User.setMoney(0))).toBe(true);
  expect(asks(() => User.subBagGoodsList(4))).toBe(true);
  expect(asks(() => User.setSuccessLevels(4))).toBe(true);
  expect(asks(() => User.setSuccessLevels(4))).toBe(false);
  expect(User.getDay()).toBe(3);
  expect(User.getMoney()).toBe(0);
});

it('fills the bag and empties it', () => {
  const table = { goodId: 7, goodNum: 2 };
  User.addBagGoodsList(table);
  User.addBagGoodsList({ goodId: 7, goodNum: 1 });
  expect(User.getBagGoodsList()).toEqual([{ goodId: 7, goodNum: 3 }]);
  // The bag holds its own copy: that one went from 2 to 3, the caller's object did not.
  expect(table.goodNum).toBe(2);
  User.subBagGoodsList(7, 5);
  expect(User.getBagGoodsList()).toEqual([]);
});

it('remembers the last main task that was one', () => {
  const task = { Id: 501, StartDay: 1, EndDay: 10001, IsFinish: false };
  User.setCurUnLockMainTaskInfo(task);
  User.setCurUnLockMainTaskInfo({ Id: 0, StartDay: 0, EndDay: 0, IsFinish: true });
  // Id 0 stands for no task, so 501 stays the remembered one, now marked as finished.
  expect(User.getRecodeMainTaskInfo()).toEqual({ ...task, IsFinish: true });
});

it('rewards the first win of a level only', () => {
  const changes: number[] = [];
  EventMgr.onEvent_custom(kpd_Event.updatePeopleIQ, (change = 0) => changes.push(change), {});
  wires.iqRaised = vi.fn();
  expect(User.setUserIQAdd(1, 4)).toBe(true);
  expect(wires.iqRaised).toHaveBeenCalledWith(User.getUserIQ());
  // `setUserIQAdd` does not note the win itself. Once level 4 is noted here, the second call
  // changes nothing and the IQ stays at 50 + 1.
  User.setSuccessLevels(4);
  expect(User.setUserIQAdd(1, 4)).toBe(false);
  expect(User.getUserIQ()).toBe(51);
  expect(changes).toEqual([1]);
});

it('lets recruits go after their time', () => {
  User.setMeiNvZhaoMuData(3, 1, [0, 2], 1, 4);
  // The last second runs out, yet the recruits stay listed at 0; the next update clears them and
  // sets the multiplier back to 1.
  User.updateZhaoMuTime(3);
  expect(User.getMeiNvZhaoMuData(3)[1]).toEqual({
    unLockTab: [0, 2],
    zhaoMuTime: 0,
    zhaoMuBeiShu: 4,
  });
  User.updateZhaoMuTime(3);
  const nobody = { unLockTab: [], zhaoMuTime: 0, zhaoMuBeiShu: 1 };
  expect(User.getMeiNvZhaoMuData(3)).toEqual([nobody, nobody, nobody]);
});

it('fills lists of flags up to their count', () => {
  User.setIsKuaiDiKaiQi(3, 5, true);
  // Places 0 to 2 are filled with false. Setting place 5 leaves 3 and 4 empty, which JSON writes
  // as null.
  expect(stored().isKuaiDiKaiQi).toEqual([false, false, false, null, null, true]);
});

it('tells the maps about new places', () => {
  const refresh = vi.fn();
  EventMgr.onEvent_custom(kpd_Event.RefreshUnLockGame, refresh, {});
  User.addUnLockGameNameTab('ditan');
  User.addUnLockGameNameTab('ditan');
  expect(User.getUnLockGameNameTab()).toEqual(['ditan']);
  User.subUnLockGameNameTab('ditan');
  User.subUnLockGameNameTab('ditan');
  expect(User.getUnLockGameNameTab()).toEqual([]);
  // The repeated calls change nothing in the list but still send the event: two adds and two
  // removals make 4.
  expect(refresh).toHaveBeenCalledTimes(4);
});
