import type { Renderer } from '../../src/render/renderer';
import type { PlayThrough } from '../../tests/player/beginning';
import { Virtual } from '../../tests/player/virtual';
import { markTouchAreas } from './touch-areas';

type DrawnGame = typeof import('./game');

/** Runs the bundled game anew, with a console of its own. */
declare function newGame(console: Console): DrawnGame;

export interface View {
  /** Size of the window in points. */
  window: { width: number; height: number };
  /** Pixels per point of the pictures. */
  scale: number;
  /** Whether what listens to touches is outlined. */
  touch: boolean;
}

/** Plays in a page in virtual time, and draws only when it is asked for a picture. */
export class Camera extends Virtual {
  /** Why the script failed, if it did. */
  failure: string | undefined;
  #screen: { canvas: HTMLCanvasElement; renderer: Renderer; release(): void } | undefined;
  readonly #images = new Set<Promise<unknown>>();

  /** Without a view nothing can be drawn, and the play is faster. */
  constructor(
    window: View['window'],
    private readonly view?: View,
  ) {
    super();
    this.window = window;
  }

  /** A failure of the script is its last step, so that it can be looked at. */
  override async follow(play: PlayThrough, afterStep?: (step: number) => unknown) {
    try {
      await super.follow(play, afterStep);
    } catch (error) {
      this.failure = error instanceof Error ? error.message : `${error}`;
      this.steps.push('FAILED');
      await afterStep?.(this.steps.length - 1);
    }
  }

  protected async load(): Promise<DrawnGame> {
    await this.close();
    const error = (...values: unknown[]) => this.errors.push(values.join(' '));
    const game = newGame({ ...console, error, log() {}, warn() {} });
    if (!this.view) return game;
    const canvas = document.body.appendChild(document.createElement('canvas'));
    canvas.style.cssText = `width: ${this.window.width}px; height: ${this.window.height}px`;
    const host = new game.BrowserHost(canvas);
    const loadImage = host.loadImage.bind(host);
    host.loadImage = (...details) => {
      const image = loadImage(...details);
      this.#images.add(image);
      return image;
    };
    const release = () => host.screen.context?.getExtension('WEBGL_lose_context')?.loseContext();
    this.#screen = { canvas, renderer: await game.openRenderer(host), release };
    // The page never shows it: that would cost as much again as drawing it.
    canvas.style.visibility = 'hidden';
    return game;
  }

  /** The screen as it is now. */
  async picture(): Promise<HTMLCanvasElement> {
    if (!this.#screen || !this.view) throw new Error('This camera has no view');
    const { canvas, renderer } = this.#screen;
    // Drawing asks for the pictures that are missing, and is repeated when they have come.
    do {
      await Promise.allSettled(this.#images);
      this.#images.clear();
      await new Promise((resume) => setTimeout(resume));
      renderer.resize();
      renderer.draw(0);
    } while (this.#images.size > 0);
    const picture = document.createElement('canvas');
    picture.width = this.window.width * this.view.scale;
    picture.height = this.window.height * this.view.scale;
    const pen = picture.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(canvas, 0, 0, picture.width, picture.height);
    if (this.view.touch) markTouchAreas(pen, this.game);
    return picture;
  }

  override async close() {
    this.#screen?.release();
    this.#screen?.canvas.remove();
    this.#screen = undefined;
  }
}
