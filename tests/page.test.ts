import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { afterEach, expect, it, vi } from 'vitest';

afterEach(() => vi.useRealTimers());

it("says when the game's code did not load, and reloads once the server answers", async () => {
  vi.useFakeTimers();
  const html = readFileSync(new URL('../index.html', import.meta.url), 'utf8');
  const caption = { textContent: '' };
  const page = {
    setTimeout,
    addEventListener: vi.fn(),
    document: { getElementById: (id: string) => html.includes(`id="${id}"`) && caption },
    fetch: vi.fn().mockRejectedValue(new Error('offline')),
    location: { reload: vi.fn() },
  };
  runInNewContext(/<script>(.*?)<\/script>/s.exec(html)?.[1] ?? '', page);
  const onError = page.addEventListener.mock.calls[0]?.[1];

  // An exception in the running game must not reload it.
  onError({ target: page });
  expect([caption.textContent, vi.getTimerCount()]).toEqual(['', 0]);

  onError({ target: { tagName: 'SCRIPT', src: 'game.js' } });
  await vi.advanceTimersByTimeAsync(10_000);
  expect(caption.textContent).toContain('正在重试');
  expect(page.location.reload).not.toHaveBeenCalled();
  page.fetch.mockResolvedValue({});
  await vi.advanceTimersByTimeAsync(10_000);
  expect(page.location.reload).toHaveBeenCalledOnce();
});
