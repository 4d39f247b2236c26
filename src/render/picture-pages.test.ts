/*
 * Drives `Pictures` through whole frames on a faked host and GPU, and checks what it loads, keeps
 * and frees. Each test gets its own harness from `open` and sets the time by passing seconds to
 * `frame`, which begins a frame, uploads, shows pictures and frees others. `complete` and
 * `prepare` repeat that until the pictures have arrived, since a page can't be shown in the frame
 * that first asks for it.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { drawnSet, now, type Picture, setNow } from '../engine';
import type { Host } from '../hosts/host';
import type { Gpu } from './gpu';
import { type Patch, Pictures } from './picture-pages';
import type { Placement } from './textures';

const MEGABYTE = 1024 * 1024;
const BACKDROP = [1000, 1334];
const SMALL = [300, 200];

/** A set with one picture on each page. The address of a page is its size. */
function setOf(sizes: number[][], onDemand = false): [Picture, ...Picture[]] {
  const pages = sizes.map(([width = 0, height = 0]) => ({
    address: `${width} ${height}`,
    width,
    height,
  }));
  const drawn = pages.map(({ width, height }, page) => [
    page,
    { width, height, tiles: [{ page, x: 0, y: 0, w: width, h: height, scale: 1 }] },
  ]);
  return Object.values(drawnSet('set', { pages, onDemand }, Object.fromEntries(drawn))) as never;
}

/** A platform that counts the bitmaps which it has handed out and which aren't closed yet. */
function open() {
  const bitmaps = new Set<object>();
  const loadImage = vi.fn(async (address: string) => {
    const [width, height] = address.split(' ').map(Number);
    const bitmap: object = { width, height, close: () => bitmaps.delete(bitmap) };
    bitmaps.add(bitmap);
    return bitmap;
  });
  const screen = { height: 667, density: 1 };
  const pictures = new Pictures({ loadImage, screen } as unknown as Host);
  // A slow phone.
  const bindSource = () => setNow(now() + 20);
  const gpu = { texture: { bindSource }, context: { webGLVersion: 2 } } as unknown as Gpu;
  /** What screens beneath another one show. */
  const covered = new Set<Picture>();
  pictures.keepCovered = () => {
    for (const picture of covered) pictures.keep(picture);
  };
  /** Draws a frame and lets the decoder finish; returns where the pictures lay. */
  const frame = async (time: number, ...shown: Picture[]) => {
    // Read first, because `beginFrame` resets it and `upload` takes whether the frame before
    // lacked a picture.
    const { isWaiting } = pictures;
    pictures.beginFrame(time);
    pictures.textures.upload(gpu, isWaiting);
    const places = shown.map((picture) => pictures.show(pictures.patchesOf(picture)[0] as Patch));
    pictures.free();
    // Lets the promises of the fake `loadImage` settle before the next frame begins.
    await new Promise((resume) => setImmediate(resume));
    return places;
  };
  /** Draws frames until one lacks nothing; answers where the pictures lay. */
  const complete = async (time: number, ...shown: Picture[]) => {
    let places: unknown[];
    // Time stands still over the repeats, so nothing grows old meanwhile. Pages on demand don't
    // set `isWaiting`, so this wouldn't wait for them.
    do places = await frame(time, ...shown);
    while (pictures.isWaiting);
    return places as Placement[];
  };
  /** Plays frames until a set is ready; answers how many it took. */
  const prepare = async (time: number, { atlas }: Picture) => {
    let frames = 0;
    let isReady = false;
    // Not awaited, as the loop below has to play frames meanwhile.
    pictures.prepare(atlas).then(() => (isReady = true));
    for (; !isReady; frames++) await frame(time);
    return frames;
  };
  return { pictures, frame, complete, prepare, covered, loadImage, bitmaps };
}

afterEach(() => {
  setNow();
  vi.restoreAllMocks();
});

it('has a set ready for its first frame, and keeps it while any of it is shown', async () => {
  const { frame, prepare, loadImage } = open();
  const [day, night] = setOf([BACKDROP, BACKDROP]) as [Picture, Picture];
  expect(await prepare(100, day), 'frames that share the upload').toBeGreaterThan(4);
  // Showing one page renews its whole family. Otherwise `night`, last needed at 100, would be too
  // old at 108, since 100 < 108 - 5.
  for (const time of [100, 104, 108]) expect(await frame(time, day)).not.toContain(undefined);
  expect(await frame(109, night)).not.toContain(undefined);
  expect(loadImage).toHaveBeenCalledTimes(2);
});

it('lets go of what nothing shows, and has the frame wait until it is back', async () => {
  const { pictures, frame, prepare, bitmaps } = open();
  const [hall] = setOf([BACKDROP, SMALL]);
  await prepare(1, hall);
  await frame(1, hall);
  // Both pages were last needed at 1, which is too old by now, as 1 < 7 - 5.
  await frame(7);
  expect([pictures.bytes, bitmaps.size]).toEqual([0, 0]);

  expect([await frame(8, hall), pictures.isWaiting]).toEqual([[undefined], true]);
  expect([await frame(9, hall), pictures.isWaiting]).toEqual([[expect.anything()], false]);
});

it('loads only the shown page of a set on demand, and no frame waits for it', async () => {
  const { pictures, frame, loadImage } = open();
  // On demand, each page is a family of its own, so showing one doesn't request the two others.
  const [icon] = setOf([SMALL, SMALL, SMALL], true);
  expect([await frame(0, icon), pictures.isWaiting]).toEqual([[undefined], false]);
  expect(await frame(1, icon)).not.toContain(undefined);
  expect(loadImage).toHaveBeenCalledOnce();
});

it('puts many small sets side by side on one texture, and uses freed places again', async () => {
  const { pictures, frame, complete } = open();
  const [stays] = setOf([SMALL]);
  for (let time = 0; time < 120; time += 20) {
    // From 90 * 330 to 363 * 135 pixels, in new sets each round, which share no pages with the
    // former ones.
    const props = Array.from({ length: 40 }, (_, i) => setOf([[90 + i * 7, 330 - i * 5]])[0]);
    const places = await complete(time, stays, ...props);
    const overlapping = places.filter((a) =>
      places.some(
        (b) =>
          a !== b &&
          a.u < b.u + b.width &&
          b.u < a.u + a.width &&
          a.v < b.v + b.height &&
          b.v < a.v + a.height,
      ),
    );
    expect([pictures.textures.all.size, overlapping]).toEqual([1, []]);
    // As long as their places aren't wanted, they stay.
    await frame(time + 6, stays);
    // The props were already too old at `time + 6`, but `free` passes over pages on a texture that
    // a shown page needs.
    expect(await frame(time + 7, ...props)).toEqual(places.slice(1));
  }
});

it('stays below 150 MB through a tour of 200 screens, however fast', async () => {
  const { pictures, complete, prepare } = open();
  const [bar] = setOf([SMALL]);
  let most = 0;
  // At ten screens a second, about fifty fall within the five seconds that pages are kept. With
  // some 15 MB each, that would be over 700 MB, so age alone can't hold the limit: the budget has
  // to.
  for (let screen = 0; screen < 200; screen++) {
    const shown = [bar, ...setOf([BACKDROP, BACKDROP, [900, 900], [600, 600], SMALL])];
    await prepare(screen / 10, shown[1] as Picture);
    most = Math.max(most, pictures.bytes);
    await complete(screen / 10, ...shown);
    most = Math.max(most, pictures.bytes);
  }
  expect(most / MEGABYTE).toBeLessThan(150);
});

it('keeps the pages of a covered screen, and frees only others when memory runs short', async () => {
  const { pictures, frame, complete, covered, loadImage } = open();
  const [room] = setOf([BACKDROP]);
  const shop = setOf(Array(20).fill(BACKDROP));
  const street = setOf(Array(10).fill(BACKDROP));
  await complete(0, room);
  covered.add(room);
  await complete(1, ...shop);
  // Room, shop and street have 31 pages of 5.1 MB, about 158 MB. The shop's are only a second old,
  // yet they may go because memory is short. `keepCovered` marks the room's page as shown before
  // anything is freed.
  await complete(2, ...street);
  expect(pictures.bytes / MEGABYTE).toBeLessThan(110);
  const loads = loadImage.mock.calls.length;
  expect(await frame(20, room)).not.toContain(undefined);
  expect(loadImage).toHaveBeenCalledTimes(loads);
});

it('fails a fetch with its page, and does not ask for a failing page in every frame', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const { pictures, frame, loadImage } = open();
  const [coin] = setOf([SMALL]);
  // The first failure reaches the caller of `prepare`; the second meets a shown picture and is
  // logged.
  loadImage.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('again'));
  await expect(pictures.prepare(coin.atlas)).rejects.toThrow('offline');
  // The failure at 10 sets `retryAt` to 15, so 11 and 12 request nothing, and 16 tries again.
  for (const time of [10, 11, 12]) await frame(time, coin);
  expect([loadImage.mock.calls.length, error.mock.calls.length]).toEqual([2, 1]);
  expect(pictures.isWaiting).toBe(false);
  await frame(16, coin);
  expect(await frame(17, coin)).not.toContain(undefined);
});
