/*
 * Turns the command line into an order for the camera's page and saves the pictures that come
 * back. The first argument is resolved to one play-through file, inStudio loads that in a single
 * tab, and page.shoot plays it there and returns the steps, the problems and the pictures. A
 * missing name or an unreadable window size ends the command before a browser is launched.
 */
import { existsSync } from 'node:fs';
import { basename, join, normalize, resolve } from 'node:path';
import { PHONE } from '../../tests/player/driver';
import { playFiles } from '../../tests/player/play-files';
import { root } from '../bundle';
import { commandLine, stop } from '../command-line';
import type { Order } from './page';
import { inStudio, writePictures } from './studio';

const USAGE = `npm run shot -- <play-through file, or a part of its path> [options]

  --steps 1,4-7,last   the moments to draw (default: last). "all"; 0 is the beginning;
                       "12+0.5" is half a second after step 12; a text stands for the steps
                       that contain it, such as those of player.moment('text')
  --title <text>       the play-through whose title contains it (default: the first)
  --touch              outlines what listens to touches
  --large              a file for each picture, at twice the size
  --window 768x1024    another window than ${PHONE.width}x${PHONE.height}
  --out <name>         in place of build/shots/<file>`;

const { values, positionals } = commandLine(
  {
    allowPositionals: true,
    options: {
      steps: { type: 'string', default: 'last' },
      title: { type: 'string', default: '' },
      touch: { type: 'boolean', default: false },
      large: { type: 'boolean', default: false },
      window: { type: 'string', default: `${PHONE.width}x${PHONE.height}` },
      out: { type: 'string' },
    },
  },
  USAGE,
);

function fileCalled(name: string): string {
  if (name.endsWith('.ts') && existsSync(name)) return resolve(name);
  const alike = playFiles().filter((file) => file.slice(root.length).includes(normalize(name)));
  // A whole file name wins over a part of one: "shop" takes shop.play.ts even when
  // shop-tips.play.ts matches too. Two files of the same name in different folders still have to
  // be told apart by path.
  const exact = alike.filter((file) => basename(file, '.play.ts') === name);
  const [file, ...others] = exact.length > 0 ? exact : alike;
  if (others.length > 0) stop(`"${name}" can be any of these:\n${alike.join('\n')}`);
  return file ?? stop(`No play-through has "${name}" in its path`);
}

const file = fileCalled(positionals[0] ?? stop(USAGE));
const [width, height] = values.window.split('x').map(Number);
// Catches "768", which leaves the height undefined, as well as zeros and what isn't a number.
if (!width || !height) stop(USAGE);
const { steps, title, touch, large } = values;
const window = { width, height };
const order: Order = { steps, title, touch, window, single: large, scale: large ? 2 : 1 };

const result = await inStudio([file], ([tab]) =>
  tab.evaluate((page, order) => page.shoot(order), order),
).catch((error) => stop(error.message));

console.log(`${result.title}: ${result.steps.map((name, step) => `${step} ${name}`).join(' | ')}`);
if (result.otherTitles.length > 0) console.log(`With --title: ${result.otherTitles.join('; ')}`);
const name = values.out ?? join(root, 'build/shots', basename(file, '.play.ts'));
// The ending is cut off because writePictures adds its own. Writing comes before the checks below,
// so that a failing play-through still leaves its pictures, the failed step among them.
await writePictures(resolve(name.replace(/\.png$/, '')), result.files);
if (result.files.length === 0) stop(`There are no steps "${steps}"`);
if (result.problems.length > 0) stop(`\nThe play-through fails:\n${result.problems.join('\n')}`);
