import { expect, playThrough } from '../../../../../tests/player';
import { searchForVillageHead } from './village-head-search.steps';

const CASES: [answers: string[], before: number, after: number][] = [
  [['从长计议'], 250_000, 250_000],
  [['立即探查', '休养生息'], 250_000, 150_000],
  [['立即探查', '休养生息'], 40_000, 0],
  [['立即探查', '挽回损失'], 250_000, 250_000],
];

for (const [answers, before, after] of CASES) {
  const start = { task: 'SearchForVillageHead' as const, save: { yuanBao: before } };
  playThrough(`${answers.join(', ')} leaves ${after} of ${before}`, start, async (player) => {
    await searchForVillageHead(player, answers);
    expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_8', yuanBao: after });
  });
}
