import { afterEach, describe, expect, it, vi } from 'vitest';
import { drawnSet, type Picture } from '../engine';
import type { Host } from '../hosts/host';
import type { Gpu } from './gpu';
import { type Patch, Pictures } from './picture-pages';

const tile = { page: 0, x: 0, y: 0, w: 8, h: 8, scale: 2 };
const atlas = { pages: [{ address: 'things.png', width: 16, height: 16 }] };
const things = drawnSet('things', atlas, { coin: { width: 4, height: 4, tiles: [tile] } });

/** A platform that hands out bitmaps, until it is told to fail. */
function open() {
  const close = vi.fn();
  const loadImage = vi.fn(async () => ({ width: 16, height: 16, close }) as unknown as ImageBitmap);
  const bindSource = vi.fn();
  const pictures = new Pictures({ loadImage, screen: {} } as unknown as Host);
  const gpu = { texture: { bindSource } } as unknown as Gpu;
  /** Draws a frame that shows the picture; answers whether it could be seen. */
  const show = (picture: Patch, time: number) => {
    pictures.beginFrame(time);
    const texture = pictures.show(picture);
    pictures.upload(gpu);
    return texture !== undefined;
  };
  return { pictures, show, loadImage, bindSource, close };
}

const coin = ({ pictures }: { pictures: Pictures }) =>
  pictures.patchesOf(things.coin as Picture)[0] as Patch;

afterEach(() => vi.restoreAllMocks());

describe('pictures', () => {
  it('go to the GPU once, when they are first shown', async () => {
    const game = open();
    game.show(coin(game), 0);
    await vi.waitFor(() => expect(game.pictures.isWaiting).toBe(false));
    expect(game.bindSource).not.toHaveBeenCalled();
    expect(game.show(coin(game), 1)).toBe(true);
    expect(game.show(coin(game), 2)).toBe(true);
    expect(game.bindSource).toHaveBeenCalledOnce();
    expect(game.close).toHaveBeenCalledOnce();
  });

  it('come back after they left', async () => {
    const game = open();
    game.show(coin(game), 0);
    await vi.waitFor(() => expect(game.pictures.isWaiting).toBe(false));
    game.show(coin(game), 1);
    game.pictures.release(coin(game).page);
    expect(game.show(coin(game), 9)).toBe(false);
    expect(game.pictures.isWaiting).toBe(true);
    await vi.waitFor(() => expect(game.pictures.isWaiting).toBe(false));
    expect(game.show(coin(game), 10)).toBe(true);
    expect(game.loadImage).toHaveBeenCalledTimes(2);
  });

  it('that leave unseen leave no pixels behind', async () => {
    const game = open();
    game.show(coin(game), 0);
    await vi.waitFor(() => expect(game.pictures.isWaiting).toBe(false));
    game.pictures.release(coin(game).page);
    expect(game.close).toHaveBeenCalledOnce();
  });

  it('are not asked for in every frame while they fail', async () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    const game = open();
    game.show(coin(game), 0);
    await vi.waitFor(() => expect(game.pictures.isWaiting).toBe(false));
    game.pictures.release(coin(game).page);
    game.loadImage.mockRejectedValueOnce(new Error('no memory'));
    game.show(coin(game), 10);
    await vi.waitFor(() => expect(error).toHaveBeenCalledOnce());
    game.show(coin(game), 11);
    expect(game.pictures.isWaiting).toBe(false);
    game.show(coin(game), 16);
    await vi.waitFor(() => expect(game.pictures.isWaiting).toBe(false));
    expect(game.show(coin(game), 17)).toBe(true);
  });
});
