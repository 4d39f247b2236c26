import { BrokenCode, type BundleSource } from '../engine';
import type { Reload } from './reload';

// The game's code as files of a page: they can hang, break off, or be gone after a new release. A
// browser asks only once for a module that hangs, and under another address it would be a second
// copy, with variables of its own. So what hangs can be had only by reloading the page.

/** What a page leaves for the one that follows it when it is reloaded. */
interface Note {
  screens?: string[];
}

declare global {
  // The functions of the script in index.html.
  function tell(text: string): void;
  function gameRuns(): void;
  function startAnew(note: Note): boolean;
}

/** After this a file is asked for a second time. */
const LATE_MS = 10_000;
/** Even on a slow network a file takes no longer. */
const LONGEST_MS = 60_000;
/** Code that has been downloaded runs within this time. */
const RUN_MS = 3000;
/** A player who has waited longer does something else by now, and isn't to be disturbed. */
const NEWS_MS = 3000;
/** After this time a reload is tried again. */
const SETTLED_MS = 5 * 60_000;

/** The browser won't run this code any more, although the server sends it. */
class StuckCode extends Error {}

/** The files that each import added to the page. */
const files = new WeakMap<BundleSource, string[]>();

/** Runs an `import()`; its files are downloaded anew when they don't arrive. */
export const fetchCode = (source: BundleSource): ReturnType<BundleSource> => {
  const before = preloads().length;
  const code = source();
  const added = preloads().slice(before);
  const known = files.get(source) ?? added;
  files.set(source, known);
  return withHelp(code, async (error) => {
    await Promise.all(known.map(downloadAgain));
    return within(RUN_MS, source()).catch((cause) => {
      // Code that throws runs only once: each import gets the same error. So it is with a file that
      // was cut short, but there a reload helps.
      if (cause === error && !(cause instanceof SyntaxError)) throw new BrokenCode(cause);
      // Without a file of its own it isn't for a reload to mend, either.
      if (known.length === 0) throw cause;
      throw new StuckCode('Code was downloaded and does not run', { cause });
    });
  });
};

/** The build adds a link for each file of code that it imports while the game runs. */
function preloads(): string[] {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
  return Array.from(links, ({ href }) => href);
}

export function fetchFile(address: string): Promise<Blob> {
  return withHelp(download(address), () => downloadAgain(address));
}

/** Past the cache, which may hold half a file, or wait for the first download. */
export const downloadAgain = (address: string): Promise<Blob> =>
  within(LONGEST_MS, download(address, { cache: 'reload' }));

async function download(address: string, options?: RequestInit): Promise<Blob> {
  if (address.startsWith('data:')) return contentOf(address);
  // Browsers refuse to fetch an address with the name and password that the page was opened with.
  const plain = Object.assign(new URL(address, location.href), { username: '', password: '' });
  const response = await fetch(plain, options);
  if (!response.ok) throw new Error(`${address} answers ${response.status}`);
  return response.blob();
}

/** The file that an address holds itself, in base64. Servers can forbid the page to fetch it. */
function contentOf(address: string): Blob {
  const [type, content] = address.slice('data:'.length).split(';base64,') as [string, string];
  const text = atob(content);
  const bytes = new Uint8Array(text.length);
  for (let i = 0; i < text.length; i++) bytes[i] = text.charCodeAt(i);
  return new Blob([bytes], { type });
}

/** When an answer fails or is late, help is called; whichever brings it first counts. */
function withHelp<T>(first: Promise<T>, help: (error: unknown) => Promise<T>): Promise<T> {
  const second = within(LATE_MS, first).catch(help);
  return Promise.race([first.catch(() => second), second]);
}

function within<T>(milliseconds: number, answer: Promise<T>): Promise<T> {
  return new Promise((done, fail) => {
    const late = () => fail(new Error(`No answer after ${milliseconds} ms`));
    const timer = setTimeout(late, milliseconds);
    answer.then(done, fail).finally(() => clearTimeout(timer));
  });
}

/** The address of the main script, which changes with every release. */
const mainScript = (page: Document) =>
  page.querySelector('script[type=module][crossorigin]')?.getAttribute('src');

async function isReplaced(): Promise<boolean> {
  const file = await within(NEWS_MS, download(location.href, { cache: 'no-store' }));
  const page = new DOMParser().parseFromString(await file.text(), 'text/html');
  // A network that asks for a login answers with a page of its own.
  const newest = mainScript(page);
  return newest !== undefined && newest !== mainScript(document);
}

export const reload: Reload = {
  get screens() {
    return (history.state as Note | null)?.screens ?? [];
  },
  isNeeded: async (error) => error instanceof StuckCode || isReplaced().catch(() => false),
  start: (screens) => startAnew({ screens }),
  settle() {
    history.replaceState({ ...history.state, screens: [] }, '');
    setTimeout(() => history.replaceState(null, ''), SETTLED_MS);
  },
};
