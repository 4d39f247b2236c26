/*
 * Plays the level from start to end in tests. Rod and car paint are tried in both orders and must
 * win; three incomplete or wrong builds must lose, each with the sound of its own ending.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { lost, won } from '../../shared/level.steps';
import { type Move, makeMoves } from '../shared/moves.steps';
import { buildJet, CAR_PAINT, LAUNCH, PLANE, PREPARE, ROD } from './village-industry.steps';

const START = { level: 'gongyedamodi' };

playThrough('with rod and car paint it flies', START, async (player) => {
  await buildJet(player);
  await player.wait(5.8);
  // Pins the timing: the success screen must still be absent after 5.8 and then appear within the
  // short limit passed to won.
  expect(await player.sees('闯关成功')).toBe(false);
  await won(player, 1);
});

playThrough('the rod may still follow the car paint', START, async (player) => {
  await makeMoves(player, [...PREPARE, ...CAR_PAINT, ROD, LAUNCH]);
  await won(player, 7);
});

/**
 * The baton is missing from these moves because the loop below adds it to each. The sound tells a
 * broken wing from a fire, which the lost screen alone would not.
 */
const MISTAKES: [title: string, moves: Move[], sound: string][] = [
  ['given away at once, the baton ends in a fire', PREPARE, '飞机爆炸'],
  ['without the rod a wing breaks', [...PREPARE, ...CAR_PAINT], '飞机断裂坠落'],
  ["with the shop's paint it explodes", [PLANE, ['油漆', '机身上']], '飞机爆炸'],
];

for (const [title, moves, sound] of MISTAKES) {
  playThrough(title, START, async (player) => {
    await makeMoves(player, [...moves, LAUNCH]);
    await lost(player, 8);
    expect(await player.sounds()).toContainEqual(expect.stringContaining(sound));
  });
}
