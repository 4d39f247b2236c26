import type { GameRecorder } from '../../../src/hosts/platform-api';
import { FakeDevice, MENU, type Members } from './fake-device';
import { Loudspeaker } from './loudspeaker';

/** A phone with Douyin. */
export class Douyin extends FakeDevice {
  readonly loudspeaker = new Loudspeaker((rate) => rate === 44_100 || rate === 22_050);
  protected readonly vertexArrays = {};
  protected readonly ownMembers: Members = [
    'getAudioContext',
    'getGameRecorderManager',
    'getMenuButtonLayout',
    'navigateToScene',
    'reportAnalytics',
  ];

  protected placeOf(screenX: number, screenY: number) {
    return { screenX, screenY };
  }

  /** HarmonyOS has none: Douyin answers with an error, and shows the player a message. */
  override getGameRecorderManager(): GameRecorder {
    if (this.options.isHarmony) throw { errNo: 10302 };
    return super.getGameRecorderManager();
  }

  /** The canvas is as large as the screen; the window ends above the system's own buttons. */
  getSystemInfoSync() {
    const { width, height, density, isHarmony } = this.options;
    const screen = { screenWidth: width, screenHeight: height };
    const window = { windowWidth: width, windowHeight: height - 48, pixelRatio: density };
    return { ...screen, ...window, platform: isHarmony ? 'openHarmony' : 'android' };
  }

  getMenuButtonLayout() {
    return MENU;
  }

  getAudioContext(): Loudspeaker {
    return this.loudspeaker;
  }

  /** iPhones report the game as hidden and shown again. */
  override playVideo(result: { isEnded: boolean }): void {
    this.hide();
    super.playVideo(result);
    this.show();
  }
}
