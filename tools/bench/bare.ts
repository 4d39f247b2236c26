import { Application, Assets, Rectangle, Sprite, Text, Texture } from 'pixi.js';
import common from '../../build/art/CommonRes/atlas.json';
import scene from '../../build/art/LinJiaDaYuan/atlas.json';

/**
 * What the game is measured against: PixiJS used as its manual shows, with as many pictures and
 * texts as the game has on its screen. The address says how many: "?still=40&moving=90&texts=8".
 */
const asked = new URLSearchParams(location.search);
const count = (name: string) => Number(asked.get(name));

const files: Record<string, string> = import.meta.glob('../../build/art/*/*.png', {
  query: '?url',
  import: 'default',
  eager: true,
});

const app = new Application();
await app.init({
  resizeTo: window,
  resolution: devicePixelRatio,
  autoDensity: true,
  preference: 'webgl',
});

const textures: Texture[] = [];
for (const { pages, frames } of [common, scene]) {
  const sources = await Promise.all(
    pages.map((page) => Assets.load<Texture>(files[`../../build/art/${page}`] as string)),
  );
  for (const { page, x, y, w, h } of Object.values(frames)) {
    const { source } = sources[page] as Texture;
    textures.push(new Texture({ source, frame: new Rectangle(x, y, w, h) }));
  }
}

const place = () => ({ x: Math.random() * innerWidth, y: Math.random() * innerHeight });
const sprites = Array.from({ length: count('still') + count('moving') }, (_, index) => {
  const texture = textures[index % textures.length] as Texture;
  const sprite = new Sprite({ texture, anchor: 0.5, ...place() });
  // Most of a game's pictures are small; a few fill the screen.
  sprite.height = index < 3 ? innerHeight : 60;
  sprite.width = index < 3 ? innerWidth : 60;
  return sprite;
});
const texts = Array.from({ length: count('texts') }, (_, index) => {
  const style = { fontSize: 18, fontWeight: 'bold', fill: 'white', stroke: { width: 3 } } as const;
  return new Text({ text: `第${index}句：你给我滚出林家`, style, ...place() });
});
app.stage.addChild(...sprites, ...texts);

const moving = sprites.slice(count('still'));
app.ticker.add(({ lastTime }) => {
  for (const [index, sprite] of moving.entries()) {
    sprite.rotation = Math.sin(lastTime / 500 + index);
    sprite.alpha = 1;
  }
});
app.ticker.addOnce(() => performance.mark('open'));
document.body.append(app.canvas);
