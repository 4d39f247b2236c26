import sharp from 'sharp';
import type { Plugin } from 'vite';
import type { Drawing } from '../../art/drawing';
import { DrawingRunner } from '../draw/drawing-runner.ts';
import { rasterise } from '../draw/raster.ts';

const SOURCE = 'art/page-icon.ts';
const FILE = 'icon.png';

async function draw(): Promise<Buffer> {
  const runner = new DrawingRunner();
  const { drawings } = await runner.read(SOURCE);
  await runner.close();
  const { pixels, w: width, h: height } = await rasterise(SOURCE, drawings.icon as Drawing);
  return sharp(pixels, { raw: { width, height, channels: 4 } })
    .png({ palette: true })
    .toBuffer();
}

/** Draws the page's icon, for a browser's tab and a phone's home screen. */
export const icon: Plugin = {
  name: 'icon',
  apply: (_, { mode }) => mode !== 'play',
  configureServer({ middlewares }) {
    middlewares.use(`/${FILE}`, (_, response, fail) => {
      draw().then((png) => response.end(png), fail);
    });
  },
  async generateBundle() {
    this.emitFile({ type: 'asset', fileName: FILE, source: await draw() });
  },
};
