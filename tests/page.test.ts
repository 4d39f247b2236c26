import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { newerSyntaxIn } from '../tools/build/package/es2017';

const html = readFileSync(new URL('../index.html', import.meta.url), 'utf8');
const script = /<script>(.*?)<\/script>/s.exec(html)?.[1] ?? '';
const ADDRESS = 'https://game.test/index.html?gm';
const GAME = 'https://game.test/assets/game.js';
const FOREIGN = 'https://browser.test/reader.js';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

/** A page whose game has not arrived, and which has been reloaded so often. */
function openPage(reloads: number, game = GAME) {
  const news = { innerHTML: '' };
  const page = {
    setTimeout,
    addEventListener: vi.fn(),
    document: {
      addEventListener: vi.fn(),
      getElementById: (id: string) => html.includes(`id="${id}"`) && news,
      querySelector: () => ({ src: game }),
      querySelectorAll: () => [{ src: game }, { src: FOREIGN }],
    },
    history: { state: { reloads, screens: ['CityPrefab'] }, replaceState: vi.fn() },
    fetch: vi.fn().mockRejectedValue(new Error('offline')),
    location: { href: ADDRESS, protocol: 'https:', reload: vi.fn() },
    URL,
    gameRuns() {},
  };
  runInNewContext(script, page);
  const onError = page.addEventListener.mock.calls[0]?.[1];
  const onLoad = page.document.addEventListener.mock.calls[0]?.[1];
  return { ...page, news, onError, onLoad, fail: () => onError({ target: { src: game } }), page };
}

it("says when the game's code did not load, and reloads once the server sends it", async () => {
  const { news, fail, fetch, location, history } = openPage(0);
  fail();
  await vi.advanceTimersByTimeAsync(15_000);
  expect(news.innerHTML).toContain('正在重试');
  expect(location.reload).not.toHaveBeenCalled();
  fetch.mockResolvedValue({ blob: async () => {} });
  await vi.advanceTimersByTimeAsync(5_000);
  expect(location.reload).toHaveBeenCalledOnce();
  const note = { reloads: 1, screens: ['CityPrefab'] };
  expect(history.replaceState).toHaveBeenCalledExactlyOnceWith(note, '');
});

it('asks for a web server when it was opened from a disk', () => {
  const { news, fail, fetch, location } = openPage(0);
  location.protocol = 'file:';
  fail();
  expect(news.innerHTML).toContain('服务器');
  expect(fetch).not.toHaveBeenCalled();
});

it.each([
  ['in a game that runs', 0, true],
  ['after three reloads in a row', 3, false],
])('does not reload %s', async (_, reloads, runs) => {
  const { page, fail, fetch, location } = openPage(reloads);
  fetch.mockResolvedValue({ blob: async () => {} });
  if (runs) page.gameRuns();
  fail();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(location.reload).not.toHaveBeenCalled();
});

it.each([
  ['beside the page', GAME, GAME],
  ['behind another address', 'https://files.test/7/game.js', 'https://files.test/7/game.js'],
  ['behind a password', 'https://ann:secret@game.test/assets/game.js', GAME],
])('tells its code %s from what a browser itself runs there', (_, game, fetched) => {
  const { news, onError, onLoad, fetch, fail } = openPage(0, game);
  onError({ target: { src: FOREIGN } });
  onLoad({ target: { src: FOREIGN } });
  for (const filename of ['', ADDRESS, FOREIGN])
    onError({ target: {}, filename, error: new Error('not ours') });
  expect(news.innerHTML).toBe('');
  fail();
  expect(fetch.mock.calls.map(([address]) => address)).toEqual([fetched]);
});

it('can be read by browsers that are too old for the game', () => {
  expect(newerSyntaxIn(script)).toBeUndefined();
});
