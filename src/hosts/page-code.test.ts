import { afterEach, expect, it, vi } from 'vitest';
import { fetchFile } from './page-code';

afterEach(() => vi.unstubAllGlobals());

it('fetches files of a page that was opened with a name and password', async () => {
  vi.stubGlobal('location', new URL('https://game.test/'));
  // Like browsers, it refuses addresses that hold them.
  vi.stubGlobal('fetch', async (address: URL) => new Response(new Request(address).url));
  const file = await fetchFile('https://ann:secret@game.test/page.webp');
  expect(await file.text()).toBe('https://game.test/page.webp');
});
