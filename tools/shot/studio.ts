import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { chromium, type JSHandle, type Page } from 'playwright-core';
import { bundle, bundleWithPlayThroughs } from '../bundle';
import { stop } from '../command-line';
import { DRAFT_PATH, draftPage } from '../draw/draft';
import { DrawingRunner } from '../draw/drawing-runner';
import { findBrowser, NO_ADDRESS_BAR, NO_BROWSER } from '../find-browser';

/** No server is started: the browser's requests are answered by this process. */
const ADDRESS = 'http://shot.test';
const PAGE = '<!doctype html><html lang="zh-CN"><meta charset="utf-8"><body>';
/** The game gives up on downloads after 10 seconds and more. Here a late picture is still being drawn. */
const PATIENCE = `{
  const { setTimeout } = globalThis;
  globalThis.setTimeout = (call, ms = 0) => (ms < 10_000 ? setTimeout(call, ms) : 0);
}`;
/** Nobody looks at the browser's window. */
const LIGHT = ['--disable-gpu-compositing', NO_ADDRESS_BAR];

export type Tab = JSHandle<typeof import('./page')>;

/** Opens tabs that each hold the game, the camera and the play-throughs of some files. */
export async function inStudio<T>(
  files: string[],
  work: (tabs: [Tab, ...Tab[]]) => Promise<T>,
  tabCount = 1,
) {
  const executablePath = findBrowser();
  if (!executablePath) stop(NO_BROWSER);
  const drawings = new DrawingRunner();
  // A browser for each: the tabs of one would queue for its single drawing process.
  const launches = Array.from({ length: tabCount }, () =>
    chromium.launch({ executablePath, args: LIGHT }),
  );
  try {
    const [game, scripts, ...pages] = await Promise.all([
      bundle('tools/shot/game.ts'),
      bundleWithPlayThroughs('tools/shot/page.ts', files),
      ...launches.map(async (launch) => (await launch).newPage({ deviceScaleFactor: 2 })),
    ]);
    const code = `
      globalThis.newGame = (console) => { ${game.code}\n return bundled; };
      (() => { ${scripts.code}\n return bundled; })()`;
    const tabs = await Promise.all(pages.map((page) => openTab(page, code, drawings)));
    const result = await work(tabs as [Tab, ...Tab[]]);
    for (const page of pages) {
      const [uncaught] = await page.pageErrors();
      if (uncaught) throw uncaught;
    }
    return result;
  } finally {
    await Promise.all(launches.map(async (launch) => (await launch).close()));
    await drawings.close();
  }
}

async function openTab(page: Page, code: string, drawings: DrawingRunner): Promise<Tab> {
  // Several browsers start at once, beside other work.
  page.setDefaultTimeout(0);
  await page.addInitScript({ content: PATIENCE });
  await page.route(`${ADDRESS}/**`, async (route) => {
    const { pathname, searchParams } = new URL(route.request().url());
    if (pathname !== DRAFT_PATH) return route.fulfill({ contentType: 'text/html', body: PAGE });
    const body = await draftPage(searchParams, drawings).catch(console.error);
    return route.fulfill(body ? { contentType: 'image/png', body } : { status: 404 });
  });
  await page.goto(ADDRESS);
  return page.evaluateHandle(code);
}

/** Writes pictures as "<name>.png", "<name>-2.png" and so on, in place of earlier ones. */
export async function writePictures(name: string, pictures: string[]): Promise<void> {
  const folder = dirname(name);
  await mkdir(folder, { recursive: true });
  for (const file of await readdir(folder)) {
    if (file.replace(/(-\d+)?\.png$/, '') === basename(name)) await rm(join(folder, file));
  }
  for (const [index, picture] of pictures.entries()) {
    const file = `${name}${index > 0 ? `-${index + 1}` : ''}.png`;
    await writeFile(file, picture, 'base64');
    console.log(file);
  }
}
