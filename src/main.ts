import './bundles';
import { bundles, stage } from './engine';
import { BrowserHost } from './hosts/browser';
import { run } from './run';

const host = new BrowserHost(document.querySelector('canvas') as HTMLCanvasElement);
await run(host);

const scene = new URLSearchParams(location.search).get('scene');

bundles.load('CommonRes', async () => {
  if (scene === 'gallery') {
    const { gallery } = await import('./render/gallery');
    stage.root.addChild(gallery());
    document.querySelector('h1')?.remove();
    return;
  }
  bundles.load('LinJiaDaYuan', (_error, content) => {
    const build = content?.scenes?.['prefab/LinJiaDaYuan'];
    if (build) stage.root.addChild(build());
    document.querySelector('h1')?.remove();
  });
});
