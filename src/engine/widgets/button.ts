import { Component } from '../component';
import { type Tween, tween } from '../tween';

/** Reacts to a tap: a sound, a press effect, then the handler. */
export class Button extends Component {
  /** Played when a finger comes down; the game sets the one for all buttons. */
  static playSound: (sound: string) => void = () => {};

  /** Given the button's `value` and the button itself. */
  handler?: (value: string, button: Button) => void;
  value = '';
  /** Name of the click sound; empty is silent. */
  sound = 'click';
  /** Scale while pressed, relative to the scale at rest. */
  pressedScale = 0.92;
  interactable = true;
  #restScale = { scaleX: 1, scaleY: 1 };
  #pressed = false;
  #effect: Tween | undefined;

  override onLoad(): void {
    this.node.onTouch('start', this.#press, this);
    this.node.onTouch('end', this.#click, this);
    this.node.onTouch('cancel', this.#release, this);
  }

  override onDisable(): void {
    this.#release();
  }

  #press = (): void => {
    if (!this.interactable || !this.enabled) return;
    if (this.sound) Button.playSound(this.sound);
    if (!this.#pressed) {
      const { scaleX, scaleY } = this.node;
      this.#restScale = { scaleX, scaleY };
    }
    this.#pressed = true;
    const { scaleX, scaleY } = this.#restScale;
    const pressed = { scaleX: scaleX * this.pressedScale, scaleY: scaleY * this.pressedScale };
    this.#turnTo(tween(this.node).to(0.06, pressed));
  };

  #release = (): void => {
    if (!this.#pressed) return;
    this.#pressed = false;
    this.#turnTo(tween(this.node).to(0.12, this.#restScale, 'backOut'));
  };

  #click = (): void => {
    if (!this.#pressed) return;
    this.#release();
    if (this.interactable) this.handler?.(this.value, this);
  };

  #turnTo(effect: Tween): void {
    this.#effect?.stop();
    this.#effect = effect.start();
  }
}
