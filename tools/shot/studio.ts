import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { chromium, type JSHandle } from 'playwright-core';
import { bundle, bundleWithPlayThroughs } from '../bundle';
import { findBrowser, NO_BROWSER } from '../find-browser';

/** No server is started: the browser's requests are answered from the disk. */
const ADDRESS = 'http://shot.test';
const PAGE = '<!doctype html><html lang="zh-CN"><meta charset="utf-8"><body>';

type Studio = JSHandle<typeof import('./page')>;

/** Opens a page that holds the game, the camera and the play-throughs of some files. */
export async function inStudio<T>(files: string[], work: (studio: Studio) => Promise<T>) {
  const executablePath = findBrowser();
  if (!executablePath) throw new Error(NO_BROWSER);
  const launch = chromium.launch({ executablePath, args: ['--disable-gpu-compositing'] });
  try {
    const [page, game, scripts] = await Promise.all([
      launch.then((browser) => browser.newPage({ deviceScaleFactor: 2 })),
      bundle('tools/shot/game.ts'),
      bundleWithPlayThroughs('tools/shot/page.ts', files),
    ]);
    await page.route(`${ADDRESS}/**`, (route) => {
      const path = decodeURIComponent(new URL(route.request().url()).pathname);
      if (!path.startsWith('/@fs/')) return route.fulfill({ contentType: 'text/html', body: PAGE });
      const file = path.replace(/^\/@fs(\/(?=\w:))?/, '');
      return route.fulfill({ path: file }).catch(() => route.fulfill({ status: 404 }));
    });
    await page.goto(ADDRESS);
    const studio: Studio = await page.evaluateHandle(`
      globalThis.newGame = (console) => { ${game.code}\n return bundled; };
      (() => { ${scripts.code}\n return bundled; })()`);
    return await work(studio);
  } finally {
    await (await launch).close();
  }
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
