import type { LocalStore, Windows } from '../engine';

/** Under this key stands the window that leads. */
const LEADER = 'window';
const THIS_WINDOW = `${Math.random()}`;

const windows: Windows = {
  lead() {
    try {
      localStorage.setItem(LEADER, THIS_WINDOW);
    } catch {
      // Nothing can be stored, so there is nothing to share.
    }
  },
  isLeading: () => [THIS_WINDOW, null].includes(localStorage.getItem(LEADER)),
  onChange: (callback) => window.addEventListener('storage', callback),
};

/** What the browser keeps for the game; all windows share it. */
export const browserStore = { ...storeIn(() => localStorage), windows };

/**
 * A copy of that for this tab alone, so that what developers try out leaves the player's save as it
 * is. A reload of the page goes on with it.
 */
export function copyForTab(): LocalStore {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (visit?.type !== 'reload') {
    sessionStorage.clear();
    for (const [key, text] of Object.entries(localStorage)) sessionStorage.setItem(key, text);
  }
  return storeIn(() => sessionStorage);
}

/** The storage is asked for on each use: where it is blocked, its mere name throws. */
function storeIn(storage: () => Storage): LocalStore {
  return {
    read: (key) => storage().getItem(key),
    write: (key, text) => storage().setItem(key, text),
    remove: (key) => storage().removeItem(key),
  };
}
