/*
 * Runs several copies of the game over one shared storage and checks that money is neither lost
 * nor counted twice when play moves between them. The game is compiled once, and each Tab then
 * runs its own instance with its own memory, so the tabs can learn of each other only through the
 * storage and its window handles. A test earns money in one tab, lets time pass, shows, hides or
 * taps a tab, and then compares the amounts in memory with the stored record, which starts at 100.
 */
import { beforeAll, expect, it } from 'vitest';
import { Bundled, CompiledGame } from '../../tests/player/bundled';
import { Player } from '../../tests/player/player';
import { FIRST_DATE } from '../../tests/player/virtual';
import { SharedStorage } from '../../tests/stand-ins/shared-storage';
import { bundle } from '../../tools/bundle';
import { SAVE_KEY } from '../core/platform/app-config';

let compiled: CompiledGame;
beforeAll(async () => {
  compiled = new CompiledGame(await bundle('tests/player/game.ts'));
});

/** The game in one window of a browser. */
class Tab extends Bundled {
  readonly player = new Player(this);
  readonly #whenShown: (() => void)[] = [];
  readonly #whenHidden: (() => void)[] = [];

  constructor(storage: SharedStorage) {
    super(compiled);
    const store = storage.openWindow();
    this.game = compiled.run(this.errors);
    this.game.engine.setNow(FIRST_DATE);
    this.game.startGame({ store, onHide: (callback) => this.#whenHidden.push(callback) });
    this.game.shareWith(store.windows, (callback) => this.#whenShown.push(callback));
  }

  show(): void {
    for (const callback of this.#whenShown) callback();
  }

  hide(): void {
    for (const callback of this.#whenHidden) callback();
  }

  /**
   * Reads the amount in this tab's memory, which may differ from the stored one until the tab
   * saves or catches up.
   */
  get money(): number {
    return this.game.gameData.money;
  }

  /** Does something that the game saves with the next opportunity. */
  earn(money: number): void {
    this.game.gameData.money += money;
  }
}

/** Both windows can be seen. */
async function sideBySide(left: Tab, right: Tab, seconds: number): Promise<void> {
  // Both tabs advance in quarter seconds, so neither runs far ahead of the other and messages
  // between them can arrive in between: 3 seconds make 12 steps.
  for (let i = 0; i < seconds * 4; i++) await Promise.all([left.play(0.25), right.play(0.25)]);
}

const begin = () => new SharedStorage({ [SAVE_KEY]: '{"money":100,"firstStepIndex":3}' });
const stored = (storage: SharedStorage) => JSON.parse(storage.read(SAVE_KEY) ?? '').money;
const ELSEWHERE = '游戏在另一个窗口中进行';

it('lets only the window play that was touched last, if several can be seen', async () => {
  const storage = begin();
  const left = new Tab(storage);
  await left.play(3);
  const right = new Tab(storage);
  const both = (seconds: number) => sideBySide(left, right, seconds);
  await both(3);
  expect([await left.player.sees(ELSEWHERE), await right.player.sees(ELSEWHERE)]).toEqual([
    true,
    false,
  ]);
  right.earn(10);
  await both(8);
  expect(stored(storage)).toBe(110);

  // Nothing is lost that happened just before he turned to the other window.
  right.earn(10);
  await left.player.tap('确 定');
  await both(3);
  // The left tab had 110 at most when it was tapped, so 120 proves that it also took over the 10
  // earned on the right a moment earlier.
  expect([left.money, await right.player.sees(ELSEWHERE)]).toEqual([120, true]);
  left.earn(10);
  await both(8);
  right.hide();
  // The right tab is hidden while it rests with an older amount. That must not overwrite the 130
  // that the left tab has stored.
  expect(stored(storage)).toBe(130);
  expect([...left.errors, ...right.errors]).toEqual([]);
});

it('takes over what was done in the last moment before a change of tabs', async () => {
  const storage = begin();
  const [first, second] = [new Tab(storage), new Tab(storage)];
  await first.play(5);
  first.earn(10);
  await first.play(0.2);
  // The tab that appears can be faster than the one that disappears.
  second.show();
  await second.play(0.1);
  first.hide();
  await second.play(5);
  expect(second.money).toBe(110);
  expect(await second.player.sees('110')).toBe(true);
});

/** Puts a screen on the stage that books something as it closes. */
function openSigning({ game: { engine, gameData } }: Tab): void {
  class Signing extends engine.Component {
    override onDestroy() {
      gameData.money -= 50;
    }
  }
  // It hangs on the canvas, so replacing or destroying the canvas triggers the deduction.
  engine.stage.root.child('Canvas').add(Signing);
}

it('closes its screens before it takes over the newer game, which is none of their business', async () => {
  const storage = begin();
  const first = new Tab(storage);
  await first.play(5);
  openSigning(first);
  first.hide();
  const second = new Tab(storage);
  await second.play(5);
  second.earn(10);
  second.hide();
  first.show();
  // Closing first takes 50 off the old 100, and catching up then replaces that by the stored 110.
  // In the opposite order the 50 would come off the newer record and leave 60.
  expect(first.money).toBe(110);
});

it('loses no stake when it makes way for another window', async () => {
  const storage = begin();
  const first = new Tab(storage);
  await first.play(5);
  openSigning(first);
  first.earn(10);
  const second = new Tab(storage);
  await sideBySide(first, second, 5);
  expect([first.money, second.money, stored(storage)]).toEqual([110, 110, 110]);
});

it('loses nothing when a tab is closed that was never looked at', async () => {
  const storage = begin();
  const played = new Tab(storage);
  const unseen = new Tab(storage);
  played.earn(10);
  await played.play(5);
  unseen.hide();
  // The unseen tab still holds the 100 it started with, and writing that as it hides would undo
  // the 10 earned in the other.
  expect(stored(storage)).toBe(110);
});
