import type { LocalStore, Windows } from '../engine';

// Other pages of the same address share the browser's storage, so the game touches no names but its own.

const THIS_WINDOW = `${Math.random()}`;

/** Under `leaderKey` stands the window that leads. */
const windowsOf = (saveKey: string, leaderKey = `${saveKey}.window`): Windows => ({
  lead() {
    try {
      localStorage.setItem(leaderKey, THIS_WINDOW);
    } catch {
      // Nothing can be stored, so there is nothing to share.
    }
  },
  isLeading: () => [THIS_WINDOW, null].includes(localStorage.getItem(leaderKey)),
  onChange(callback) {
    window.addEventListener('storage', ({ key }) => {
      // Without a key, everything was removed.
      if (key === null || [saveKey, leaderKey].includes(key)) callback();
    });
  },
});

/** What the browser keeps for the game; all windows share it. */
export const browserStore = (saveKey: string) => ({
  ...storeIn(() => localStorage),
  windows: windowsOf(saveKey),
});

/**
 * A copy of the save for this tab alone, so that what developers try out leaves the player's as it is.
 * A reload of the page goes on with it.
 */
export function copyForTab(saveKey: string): LocalStore {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (visit?.type !== 'reload') {
    const save = localStorage.getItem(saveKey);
    if (save === null) sessionStorage.removeItem(saveKey);
    else sessionStorage.setItem(saveKey, save);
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
