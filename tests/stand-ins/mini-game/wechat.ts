import { FakeDevice, MENU, type Members } from './fake-device';
import { PausableLoudspeaker } from './loudspeaker';

/** A phone or a desktop with WeChat. */
export class WeChat extends FakeDevice {
  readonly loudspeaker = new PausableLoudspeaker((rate) => rate >= 8000 && rate <= 96_000);
  protected readonly vertexArrays = null;
  protected readonly ownMembers: Members = [
    'createWebAudioContext',
    'getMenuButtonBoundingClientRect',
    'onWheel',
    'reportEvent',
  ];

  protected placeOf(x: number, y: number) {
    return { clientX: x, clientY: y, pageX: x, pageY: y };
  }

  /** The canvas is as large as the window; the screen goes on beneath it. */
  getSystemInfoSync() {
    const { width, height, density } = this.options;
    const screen = { screenWidth: width, screenHeight: height + 48 };
    return { ...screen, windowWidth: width, windowHeight: height, pixelRatio: density };
  }

  getMenuButtonBoundingClientRect() {
    return MENU;
  }

  onWheel(handler: FakeDevice['turnWheel']): void {
    this.turnWheel = handler;
  }

  createWebAudioContext(): PausableLoudspeaker {
    return this.loudspeaker;
  }
}
