import type { Renderer } from '../../src/render/renderer';
import type { PlayThrough } from '../../tests/player/beginning';
import { Virtual } from '../../tests/player/virtual';
import { Glass } from './glass';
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

/** Until sizes that depend on each other have followed the window. */
const FRAMES_AFTER_TURN = 3;

/** Plays in a page in virtual time, and draws only when it is asked for a picture. */
export class Camera extends Virtual {
  /** Why the script failed, if it did. */
  failure: string | undefined;
  #screen: { glass: Glass; renderer: Renderer } | undefined;

  /** Without a view nothing can be drawn, and the play is faster. */
  constructor(
    window: View['window'],
    private readonly view?: View,
  ) {
    super();
    this.window = window;
    // Waiting for a picture shows what the test never sees.
    this.isJudged = !view;
  }

  /** A failure of the script is its last step, so that it can be looked at. */
  override async follow(play: PlayThrough, afterStep?: (step: number) => unknown) {
    try {
      await super.follow(play, afterStep);
    } catch (error) {
      // Without a game there is nothing to look at.
      if (!this.game) throw error;
      this.failure = error instanceof Error ? error.message : `${error}`;
      this.steps.push('FAILED');
      await afterStep?.(this.steps.length - 1);
    }
  }

  protected async load(): Promise<DrawnGame> {
    const error = (...values: unknown[]) => this.errors.push(values.join(' '));
    const game = newGame({ ...console, error, log() {}, warn() {} });
    if (!this.view) return game;
    const glass = Glass.take(game.BrowserHost, this.window);
    this.#screen = { glass, renderer: await game.openRenderer(glass.host) };
    // They would wait for frames, which are drawn only for a picture.
    game.engine.bundles.preparePictures = async () => {};
    return game;
  }

  /** Gives the window another shape, as when a phone is turned. No time passes meanwhile. */
  turn(window: View['window']): void {
    this.window = window;
    this.#screen?.glass.resize(window);
    const { stage } = this.game.engine;
    stage.resize(window.width, window.height);
    for (let frame = 0; frame < FRAMES_AFTER_TURN; frame++) stage.step(0);
  }

  /** The screen as it is now. */
  async picture(): Promise<HTMLCanvasElement> {
    if (!this.#screen || !this.view) throw new Error('This camera has no view');
    const { glass, renderer } = this.#screen;
    await glass.settle(() => {
      // Makes it draw also when nothing has changed.
      renderer.resize();
      renderer.draw(0);
    });
    const fault = glass.host.screen.context?.getError();
    if (fault) this.errors.push(`WebGL reports the error ${fault}`);
    const isEmpty = this.game.shownScreens().length === 0;
    if (renderer.counters.drawCalls === 0 && !isEmpty) this.errors.push('Nothing was drawn');
    const picture = document.createElement('canvas');
    picture.width = this.window.width * this.view.scale;
    picture.height = this.window.height * this.view.scale;
    const pen = picture.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(glass.host.screen.canvas, 0, 0, picture.width, picture.height);
    if (this.view.touch) markTouchAreas(pen, this.game);
    return picture;
  }
}
