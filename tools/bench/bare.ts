import { Application, Assets, Rectangle, Sprite, Text, Texture } from 'pixi.js';
import { soft, things, ui } from '../../src/core/pictures';
import type { Picture } from '../../src/engine/picture';
import scene from '../../src/features/story/scenes/mansion/pictures';
import people from '../../src/people/wardrobe/doll.pictures';

/**
 * What the game is measured against: PixiJS used as its manual shows, with as many pictures and
 * texts as the game has on its screen. The address says how many: "?still=40&moving=90&texts=8".
 */
const asked = new URLSearchParams(location.search);
const count = (name: string) => Number(asked.get(name));

const app = new Application();
await app.init({
  resizeTo: window,
  resolution: devicePixelRatio,
  autoDensity: true,
  preference: 'webgl',
});

const pictures = [ui, soft, things, people, scene].flatMap((set) => Object.values<Picture>(set));
const textures = await Promise.all(
  pictures.flatMap(({ atlas, tiles }) =>
    tiles.map(async ({ page, x, y, w, h }) => {
      const { source } = await Assets.load<Texture>(atlas.pages[page]?.address as string);
      return new Texture({ source, frame: new Rectangle(x, y, w, h) });
    }),
  ),
);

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
