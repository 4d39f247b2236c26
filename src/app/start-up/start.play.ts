/*
 * Plays the game in a real player session, restarts it and compares the save from before with the
 * one from after. The first test starts from a given save and restarts after several waits; the
 * second starts with none and restarts during the opening scene. Fields that change with time are
 * compared by direction, not for equality.
 */
import { expect, playThrough } from '../../../tests/player';
import { GuideStage } from '../../core/save';

type Save = Record<string, unknown>;

/** The save without what changes with time, which goes on in a browser during the test. */
const withoutTime = ({
  timeHour,
  timeMin,
  lastOnlineTimestamp,
  ChongFanHaoMenTimes,
  ...rest
}: Save) => rest;
const minutes = ({ timeHour, timeMin }: Save) => Number(timeHour) * 60 + Number(timeMin);

const save = { firstStepIndex: GuideStage.Coat, money: 1234 };

playThrough('closed at any moment', { save }, async (player) => {
  await player.see('1234');
  // The clock's first tick fills in the businesses' records.
  await player.until(async () => minutes(await player.save()) > 0);
  // Each wait begins after the previous restart, so the game is closed at different points of its
  // start-up.
  for (const seconds of [0, 0.3, 1.4, 3.2]) {
    await player.wait(seconds);
    const before = await player.save();
    await player.restart();
    const after = await player.save();
    expect(withoutTime(after)).toEqual(withoutTime(before));
    expect(minutes(after)).toBeGreaterThanOrEqual(minutes(before));
    expect(after.ChongFanHaoMenTimes).toBeLessThanOrEqual(Number(before.ChongFanHaoMenTimes));
  }
  await player.see('1234');
});

playThrough('a new player comes back before he has done anything', {}, async (player) => {
  await player.see('找出豪门赘婿被羞辱的过程');
  await player.wait(3);
  await player.restart();
  await player.see('找出豪门赘婿被羞辱的过程');
  const left = await player.save();
  expect(left).toMatchObject({ firstStepIndex: GuideStage.FirstScene, firstInNew: false });
  // The clock moves five minutes a second, so the three seconds waited make 15.
  expect(minutes(left)).toBeGreaterThanOrEqual(15);
});
