/*
 * Plays the haunted room: a full win, the key and the chest when two finds come close together,
 * and the hints.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { ready, won } from '../../shared/level.steps';
import { findAll, findsNothing, readHints, tapArea } from '../shared/map.steps';
import { HIDING_PLACES, openChest, winHauntedRoom } from './haunted-room.steps';
import { RECORD } from './record';

const START = { level: '526' };

playThrough('the haunted room: the singer gets her wedding', START, winHauntedRoom);

playThrough('the haunted room: locks, and one key for two quick finds', START, async (player) => {
  await ready(player);
  for (const [item, area] of Object.entries(HIDING_PLACES)) {
    await tapArea(player, area);
    await findsNothing(player, item);
  }
  await findAll(player, RECORD, 'PiPa', 'FaZan', 'JiaZhuang');
  await player.tap('chaDianNode/PiPa');
  // With seven found before, these two taps make the eighth and ninth, and only the ninth may send
  // for the scholar.
  await player.tap('chaDianNode/FaZan');
  await player.wait(3);
  expect(await player.isSeen('yaoshi')).toBe(false);
  await player.wait(0.8);
  // One door sound means that the call ran once.
  expect((await player.sounds()).filter((sound) => sound.endsWith('kaimen1'))).toHaveLength(1);

  // Dropped away from the chest, the key must open nothing.
  await player.swipe('yaoshi', 0, 200, 0.4);
  await findsNothing(player, 'JiaZhuang');
  await openChest(player);
  await won(player, 3.3);
});

playThrough('the haunted room: its hints', START, (player) =>
  readHints(player, '衣柜里有动静', 'JiaZhuang'),
);
