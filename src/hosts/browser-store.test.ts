import { expect, it, vi } from 'vitest';
import { copyForTab } from './browser-store';

/** As in a browser, the stored texts are the members of the storage. */
function storage(texts: Record<string, string>): Storage {
  return Object.setPrototypeOf(texts, {
    getItem: (key: string) => texts[key] ?? null,
    setItem: (key: string, text: string) => Object.assign(texts, { [key]: text }),
    removeItem: (key: string) => delete texts[key],
  });
}

it("lets developers try things on a copy of the player's save, over reloads too", () => {
  vi.stubGlobal('localStorage', storage({ data: 'the save', other: "another page's" }));
  vi.stubGlobal('sessionStorage', storage({ data: 'of an earlier try', tab: "another page's" }));
  const visit = vi.spyOn(performance, 'getEntriesByType');
  const open = (type: string) => {
    visit.mockReturnValue([{ type } as never]);
    return copyForTab('data');
  };
  const copy = open('navigate');
  expect(copy.read('data')).toBe('the save');
  copy.write('data', 'tried');
  expect([open('reload').read('data'), localStorage.getItem('data')]).toEqual([
    'tried',
    'the save',
  ]);
  expect(open('navigate').read('data')).toBe('the save');
  localStorage.removeItem('data');
  expect(open('navigate').read('data')).toBeNull();
  expect({ ...sessionStorage }).toEqual({ tab: "another page's" });
});
