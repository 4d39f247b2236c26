import { type DeviceOptions, FakeDevice, MENU, type Members } from './fake-device';
import { PausableLoudspeaker } from './loudspeaker';

/** For so many frames the window's size is wrong, and the menu button has no place yet. */
const WRONG_FRAMES = 8;
/** One in so many letters can't be measured, as on iPhones during a call. */
const UNMEASURED = 7;

/** A phone or a desktop with WeChat. */
export class WeChat extends FakeDevice {
  #frames = 0;
  #letters = 0;
  readonly loudspeaker = new PausableLoudspeaker((rate) => rate >= 8000 && rate <= 96_000);
  protected readonly vertexArrays = null;
  protected readonly ownMembers: Members = [
    'createWebAudioContext',
    'getMenuButtonBoundingClientRect',
    'onWheel',
    'reportEvent',
  ];

  constructor(options: DeviceOptions) {
    super(options);
    const count = () => {
      if (++this.#frames < WRONG_FRAMES) requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
  }

  get #isWrong(): boolean {
    return this.#frames < WRONG_FRAMES;
  }

  protected placeOf(x: number, y: number) {
    return { clientX: x, clientY: y, pageX: x, pageY: y };
  }

  /** Some models count microseconds. */
  protected override get timeStamp() {
    return Date.now() * 1000;
  }

  protected override measured(letter: TextMetrics): TextMetrics | null {
    return ++this.#letters % UNMEASURED ? letter : null;
  }

  /** Without this, some phones lose letters while the game is in the background. */
  protected override limit(context: WebGLRenderingContext): void {
    super.limit(context);
    Object.assign(context, { submit: () => this.ask('submit') });
  }

  /** The canvas is as large as the window; the screen goes on beneath it. */
  getSystemInfoSync() {
    const { width, density } = this.options;
    const height = this.#isWrong ? width : this.options.height;
    const screen = { screenWidth: width, screenHeight: height + 48 };
    return { ...screen, windowWidth: width, windowHeight: height, pixelRatio: density };
  }

  getMenuButtonBoundingClientRect() {
    if (this.#isWrong) throw new Error('getMenuButtonBoundingClientRect:fail');
    return MENU;
  }

  onWheel(handler: FakeDevice['turnWheel']): void {
    this.turnWheel = handler;
  }

  createWebAudioContext(): PausableLoudspeaker {
    return this.loudspeaker;
  }
}
