import { TextureSource } from 'pixi.js';

/**
 * Textures as large as the screen, in which what fades as one picture is put together. Layers within
 * layers need one each; those side by side take turns.
 */
export class Layers {
  readonly #textures: TextureSource[] = [];

  /** The texture for layers that lie in `depth - 1` others. */
  take(depth: number, width: number, height: number): TextureSource {
    let texture = this.#textures[depth - 1];
    if (texture?.width !== width || texture.height !== height) {
      texture?.destroy();
      texture = new TextureSource({ width, height });
      this.#textures[depth - 1] = texture;
    }
    return texture;
  }

  free(): void {
    for (const texture of this.#textures.splice(0)) texture.destroy();
  }

  get bytes(): number {
    return this.#textures.reduce((sum, { width, height }) => sum + width * height * 4, 0);
  }
}
