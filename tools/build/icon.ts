import sharp from 'sharp';
import type { Plugin } from 'vite';
import type { Drawing } from '../../art/drawing';
import { DrawingRunner } from '../draw/drawing-runner.ts';
import { rasterise } from '../draw/raster.ts';

const SOURCE = 'art/page-icon.ts';
/** Their widths in pixels. Every browser fetches the first with the page, so it is small. */
const ICONS = [
  ['icon.png', 48],
  ['touch-icon.png', 180],
] as const;

async function draw(size: number): Promise<Buffer> {
  const runner = new DrawingRunner();
  const { drawings } = await runner.read(SOURCE);
  await runner.close();
  const { pixels, w: width, h: height } = await rasterise(SOURCE, drawings.icon as Drawing);
  const drawn = sharp(pixels, { raw: { width, height, channels: 4 } });
  return drawn.resize(size).png({ palette: true }).toBuffer();
}

/** Draws the page's icon, for a browser's tab and a phone's home screen. */
export const icon: Plugin = {
  name: 'icon',
  apply: (_, { mode }) => mode !== 'play',
  configureServer({ middlewares }) {
    for (const [file, size] of ICONS) {
      middlewares.use(`/${file}`, (_, response, fail) => {
        draw(size).then((png) => response.end(png), fail);
      });
    }
  },
  async generateBundle() {
    for (const [fileName, size] of ICONS) {
      this.emitFile({ type: 'asset', fileName, source: await draw(size) });
    }
  },
};
