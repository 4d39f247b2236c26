import { beforeAll, expect, it } from 'vitest';
import { type Bundle, bundle } from '../../tools/bundle';
import { justStart } from '../player/beginning';
import { CompiledGame } from '../player/bundled';
import { visit } from './visit';

let sound: Bundle;
beforeAll(async () => {
  sound = await bundle('tests/player/game.ts');
});

/** Lets the robot visit a game in which something happens five seconds after the start. */
function visitWith(fault: string) {
  const planted = `{ const { engine, gameData } = bundled; engine.after(5, () => { ${fault} }); }`;
  const game = new CompiledGame({ ...sound, code: `${sound.code}\n${planted}` });
  return visit(game, { ...justStart({}), steps: 0, strokes: [] }, 1);
}

it.each([
  ['null.x', 'The console shows: TypeError'],
  ['gameData.yuanBao = 0 / 0', 'save.yuanBao is NaN'],
  // A field that no screen shows, wherever the robot goes.
  ['gameData.otherPlatformUserID = 7', 'The save did not come back: otherPlatformUserID was 7'],
  [
    'engine.stage.root.addChild(new engine.Node().set({ order: 9 }).with(engine.Blocker))',
    'Nothing to touch for a minute',
  ],
])('finds the fault in %s', async (planted, fault) => {
  expect((await visitWith(planted)).fault).toContain(fault);
});

it('goes the same way again with the same seed', async () => {
  const { way, fault } = await visitWith('');
  expect(fault).toBeUndefined();
  expect((await visitWith('')).way).toEqual(way);
});
