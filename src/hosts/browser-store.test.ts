import { expect, it, vi } from 'vitest';
import { copyForTab } from './browser-store';

/** As in a browser, the stored texts are the members of the storage. */
function storage(texts: Record<string, string>): Storage {
  return Object.setPrototypeOf(texts, {
    getItem: (key: string) => texts[key] ?? null,
    setItem: (key: string, text: string) => Object.assign(texts, { [key]: text }),
    clear() {
      for (const key in texts) if (Object.hasOwn(texts, key)) delete texts[key];
    },
  });
}

it("lets developers try things on a copy of the player's save, over reloads too", () => {
  vi.stubGlobal('localStorage', storage({ data: 'the save' }));
  vi.stubGlobal('sessionStorage', storage({ data: 'of an earlier try' }));
  const visit = vi.spyOn(performance, 'getEntriesByType');
  const open = (type: string) => {
    visit.mockReturnValue([{ type } as never]);
    return copyForTab();
  };
  const copy = open('navigate');
  expect(copy.read('data')).toBe('the save');
  copy.write('data', 'tried');
  expect([open('reload').read('data'), localStorage.getItem('data')]).toEqual([
    'tried',
    'the save',
  ]);
  expect(open('navigate').read('data')).toBe('the save');
});
